/* eslint-disable @typescript-eslint/no-require-imports -- languages load when first needed, at once */
import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';

dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);

/** The date library with the formats that the app uses. It speaks the language of the app. */
export { dayjs };

/** Each registers itself when it is first needed. */
const languages: Record<string, () => unknown> = {
  de: () => require('dayjs/locale/de'),
  es: () => require('dayjs/locale/es'),
  fr: () => require('dayjs/locale/fr'),
  it: () => require('dayjs/locale/it'),
  ja: () => require('dayjs/locale/ja'),
  ko: () => require('dayjs/locale/ko'),
  pt: () => require('dayjs/locale/pt'),
  ru: () => require('dayjs/locale/ru'),
  tr: () => require('dayjs/locale/tr'),
  uk: () => {
    const { relativeTime } = require('dayjs/locale/uk') as Required<ILocale>;
    // Its own "за 3 дні" says how long something takes, not when it comes.
    relativeTime.future = 'через %s';
  },
  zu: () => dayjs.locale(require('./zuluDates').zuluDates, undefined, true),
};

/** Dates read in English, as the texts do, where the language is none of the app's. */
export function setDateLanguage(locale: string): void {
  const load = Object.hasOwn(languages, locale) ? languages[locale] : undefined;
  load?.();
  dayjs.locale(load ? locale : 'en');
}

export const MINUTE = 60_000;

const CLOCKS_DIFFER_MS = 5 * MINUTE;

/**
 * How long ago something happened, in words. A date a little ahead of this device's clock comes from another
 * clock, and counts as now.
 */
export function timeSince(date: string | number | Date | dayjs.Dayjs, now: number): string {
  const then = dayjs(date);
  const ahead = then.diff(now);
  return (ahead > 0 && ahead < CLOCKS_DIFFER_MS ? dayjs(now) : then).from(now);
}

/** The last full minute: exact enough for texts that say how long ago something was. */
export const thisMinute = () => Math.floor(Date.now() / MINUTE) * MINUTE;

/** How `formatDate` shows the day of something. */
export const DAY_FORMAT = { year: 'numeric', month: 'short', day: '2-digit' } as const;
