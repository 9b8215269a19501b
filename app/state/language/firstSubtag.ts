/** "pt" of "pt_BR" and of "pt-BR". */
export const firstSubtag = (code: unknown) => String(code ?? '').split(/[_-]/, 1)[0]!;
