import type { Id } from './types';

interface Person {
  displayname?: string | null;
  familyname?: string | null;
  email?: string | null;
}

/**
 * First and family name; the e-mail address stands in for them unless the options say otherwise.
 * Somebody who is only known by the id has neither.
 */
export function getUserFullName(
  person: Person | Id | null | undefined,
  options: { fallbackToEmail?: boolean } = { fallbackToEmail: true },
): string {
  if (!person || typeof person === 'string') return '';
  const name = `${person.displayname ?? ''} ${person.familyname ?? ''}`.trim();
  return name || (options.fallbackToEmail && person.email) || '';
}
