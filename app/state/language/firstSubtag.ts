/** "pt" of "pt_BR" and of "pt-BR". */
export const firstSubtag = (code = '') => code.split(/[_-]/, 1)[0]!;
