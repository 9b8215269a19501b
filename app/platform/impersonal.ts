/**
 * A text without what may be somebody's own: the keys that addresses of files and sign-in pages carry in
 * their query, the e-mail address that a provider refuses, and what a browser quotes when it can't read it.
 */
export function impersonal(text: string): string {
  return text
    .replace(/(:\/\/[^\s?#"']*)[?#][^\s"')]*/g, '$1')
    .replace(/[^\s"'<>()@]{1,64}@[\w-]+(\.[\w-]+)+/g, '[e-mail]')
    .replace(/^([^"]*)"[^]*"(?=\.* is not valid JSON)/, '$1"…"');
}
