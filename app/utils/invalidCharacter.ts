/** The first character that no text of a person may hold. */
export const invalidCharacter = (text: string): string | undefined => /[<>]/.exec(text)?.[0];
