interface Person {
  displayname?: string | null;
  familyname?: string | null;
  email?: string | null;
}

/** First and family name; the e-mail address stands in for them unless the options say otherwise. */
export function getUserFullName(
  person: Person | null | undefined,
  options: { fallbackToEmail?: boolean } = { fallbackToEmail: true },
): string {
  const name = `${person?.displayname ?? ''} ${person?.familyname ?? ''}`.trim();
  return name || (options.fallbackToEmail && person?.email) || '';
}
