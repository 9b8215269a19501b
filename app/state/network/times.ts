/** Finds times in an answer whose form isn't the app's own. Not in texts, which have a \ before each ". */
const STRANGE_TIME =
  /((?:At|Date)"\s*:\s*")(?!.{23}Z")(\d{4}-\d\d-\d\dT\d\d:\d\d(?::\d\d)?)(\.\d{1,3})?\d*(?:Z|([+-]\d\d):?(\d\d))?(?=")/g;

/**
 * Brings the times in an answer into one form, in which they can be compared as texts. Back ends give them in
 * their own time zone and with any number of digits; a time without a zone is in UTC.
 */
export const withOwnTimes = (answer: string): string =>
  answer.replace(
    STRANGE_TIME,
    (all, name: string, time: string, fraction = '', hours = '+00', minutes = '00') => {
      const at = new Date(`${time}${fraction}${hours}:${minutes}`);
      return Number.isNaN(at.getTime()) ? all : name + at.toISOString();
    },
  );
