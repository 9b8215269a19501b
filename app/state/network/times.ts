/** The times in an answer that are in another form than the app's own. A quotation mark in a text has a slash before it. */
const STRANGE_TIME =
  /((?:At|Date)"\s*:\s*")(?!.{23}Z")(\d{4}-\d\d-\d\dT\d\d:\d\d(?::\d\d)?)(\.\d{1,3})?\d*(?:Z|([+-]\d\d):?(\d\d))?(?=")/g;

/**
 * An answer with its times in the one form in which they can be compared as texts. Back ends tell them in the
 * zone where they stand, and with as many digits as they like; without a zone they mean UTC.
 */
export const withOwnTimes = (answer: string): string =>
  answer.replace(
    STRANGE_TIME,
    (all, name: string, time: string, fraction = '', hours = '+00', minutes = '00') => {
      const at = new Date(`${time}${fraction}${hours}:${minutes}`);
      return Number.isNaN(at.getTime()) ? all : name + at.toISOString();
    },
  );
