const languages = new Set(['ar', 'ckb', 'dv', 'fa', 'he', 'iw', 'ps', 'sd', 'ug', 'ur', 'yi']);

/** Whether the language of a code such as "ar" or "ar-EG" is written right to left. */
export function isRightToLeft(code: string): boolean {
  return languages.has(code.split(/[_-]/)[0]!.toLowerCase());
}
