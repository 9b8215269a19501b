// What people type. Each text has a mark of its own, by which it is known whatever a back end makes of the rest.

/** As keyboards leave it, with a blank behind the last word. */
export const typed = (mark: string) => `${mark} it’s é & 👍  so `;

export const markOf = (text: string): string => /\d+-\d+/.exec(text)?.[0] ?? text;
