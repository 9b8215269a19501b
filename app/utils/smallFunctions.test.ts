/*
 * Covers a handful of small helpers, mostly by tables: names, error texts, challenge states, dates
 * in words, changed fields, tab focus and capitals. The clock stands still at `NOW`, so that ages
 * and limits can be given to the millisecond. The date language is shared between tests and goes
 * back to English after each.
 */
import { capitalized } from './capitalized';
import { setDateLanguage } from './dates';
import { getChallengeStatus } from './getChallengeStatus';
import { getErrorDetails } from './getErrorDetails';
import { getHumanizedDate } from './getHumanizedDate';
import { getListOfDiffFields } from './getListOfDiffFields';
import { getUserFullName } from './getUserFullName';
import { IntlService } from './intlService';
import { runIfValidBlur, runIfValidFocus } from './validFocus';

/** On the same day from Hawaii to Auckland. */
const NOW = '2024-10-20T10:30:00.000Z';
const HOUR = 3_600_000;

beforeEach(() => jest.useFakeTimers({ now: new Date(NOW) }));
afterEach(() => {
  jest.useRealTimers();
  setDateLanguage('en');
});

// The email stands in for a missing name only if no options are given; even an empty options
// object turns that off.
it.each([
  [{ displayname: 'Ann' }, undefined, 'Ann'],
  [{ displayname: 'Ann', familyname: 'Lee', email: 'a@b.c' }, undefined, 'Ann Lee'],
  [{ displayname: '', email: 'a@b.c' }, undefined, 'a@b.c'],
  [{ email: 'a@b.c' }, { fallbackToEmail: false }, ''],
  [{ email: 'a@b.c' }, {}, ''],
  [null, undefined, ''],
])('%o with %o is called "%s"', (person, options, name) => {
  expect(getUserFullName(person, options)).toBe(name);
});

// The answer of the server goes before the error's own message, even if its message is empty: the
// third row gives "" and not "x".
it.each([
  [{ response: { data: { message: 'No', logId: '7' } }, message: 'x' }, 'No \n\nLog id: 7'],
  [{ response: { data: { logId: '7' } } }, 'Log id: 7'],
  [{ response: { data: { message: '' } }, message: 'x' }, ''],
  [new Error('Broken'), 'Broken'],
  [{ type: 'X_FAILURE', payload: { message: 'No', logId: null } }, 'No'],
  [undefined, ''],
])('%o reads as "%s"', (failure, details) => {
  expect(getErrorDetails(failure)).toBe(details);
});

// The rows sit right at the limits: a start one millisecond ahead is "soon", an end at this very
// moment is still "active", and one a millisecond ago is "completed".
it.each([
  ['2024-10-20T10:30:00.001Z', '2024-10-21T00:00:00.000Z', 'soon'],
  ['2024-10-01T00:00:00.000Z', NOW, 'active'],
  ['2024-10-01T00:00:00.000Z', '2024-10-20T10:29:59.999Z', 'completed'],
  ['2024-10-01T00:00:00.000Z', undefined, ''],
  ['2024-10-01T00:00:00.000Z', 'some day', ''],
])('a challenge from %s to %s is "%s"', (startAt, endAt, status) => {
  expect(getChallengeStatus({ startAt, endAt })).toBe(status);
});

// A negative number is a date to come: -HOUR / 12 is five minutes ahead, and one millisecond less
// reads as "a few seconds ago". Words are used up to eight days back; at exactly eight days the
// date takes over, with the year if it is another one.
it.each([
  ['en', 8 * 24 * HOUR - HOUR, '8 days ago'],
  ['en', -30 * 24 * HOUR, 'in a month'],
  ['en', -HOUR / 12, 'in 5 minutes'],
  ['en', -HOUR / 12 + 1, 'a few seconds ago'],
  ['de', -1000, 'vor ein paar Sekunden'],
  ['en', 8 * 24 * HOUR, 'Oct 12'],
  ['en', 300 * 24 * HOUR, 'Dec 25, 2023'],
  ['de', 3 * HOUR, 'vor 3 Stunden'],
  ['zu', 3 * HOUR, 'emahoreni angu-3 edlule'],
  ['zu', -24 * HOUR, 'osukwini olungu-1 oluzayo'],
  ['zu', 300 * 24 * HOUR, 'Dis 25, 2023'],
  ['uk', -3 * HOUR, 'через 3 години'],
  ['nl', 3 * HOUR, '3 hours ago'],
])('in %s a date %d ms ago reads "%s"', (language, ago, text) => {
  // Dutch dates are expected in English. Starting from Japanese shows that this doesn't depend on
  // the language set before.
  setDateLanguage('ja'); // whatever was spoken before
  setDateLanguage(language);
  expect(getHumanizedDate(Date.now() - ago)).toBe(text);
});

it.each(['not a date', null, undefined])('%s is no date', (date) => {
  expect(getHumanizedDate(date)).toBe('');
});

it('lists the fields that changed, however deep', () => {
  const finding = { id: '1', media: [{ id: 'a' }, { id: 'b' }], site: { _id: 's' }, notes: null };
  // `site` is a new object with equal content and must not be listed, nor must `added`, which the
  // first record lacks. The media differ in their order alone, and that counts.
  const changed = { ...finding, media: [{ id: 'b' }, { id: 'a' }], site: { _id: 's' }, added: 1 };
  expect(getListOfDiffFields(finding, changed)).toEqual(['media']);
  // Null and undefined count as different values.
  expect(getListOfDiffFields(finding, { ...finding, notes: undefined })).toEqual(['notes']);
});

it('tells a return to a tab from a menu that opened above it', () => {
  const handler = jest.fn();
  // The two calls that must do nothing come first, so that the count of 2 at the end belongs to
  // the other two.
  runIfValidFocus({ action: { type: 'back', key: 'Create' } }, handler);
  runIfValidBlur({ action: { type: 'jump', routeName: 'Menu' } }, handler);
  expect(handler).not.toHaveBeenCalled();
  runIfValidFocus({}, handler);
  // "Menu" is only the key here and the route is another one, so the handler runs.
  runIfValidBlur({ action: { type: 'jump', routeName: 'Home', key: 'Menu' } }, handler);
  expect(handler).toHaveBeenCalledTimes(2);
});

// Turkish has a dotted capital for "i", so the same name begins differently there.
it.each([
  ['en', 'Ibrahim'],
  ['tr', 'İbrahim'],
])('a name begins with the capital that it has in %s', (locale, name) => {
  IntlService.init({ locale });
  expect(capitalized('ibrahim')).toBe(name);
});
