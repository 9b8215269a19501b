// Texts that people type. Each has a mark of its own, which stays the same however a back end tidies up the rest.

/** A text as people leave it, with a blank behind the last word. */
export const typed = (mark: string) => `${mark} it’s é & 👍  so `;

export const markOf = (text: string): string => /\d+-\d+/.exec(text)?.[0] ?? text;
