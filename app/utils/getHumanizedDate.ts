import { dayjs, timeSince } from './dates';
import { IntlService } from './intlService';

/** "3 days ago", then "Sep 04", then "Sep 4, 1986": the longer ago, the less exact and the more complete. */
export function getHumanizedDate(
  date: string | number | Date | null | undefined,
  now = Date.now(),
): string {
  const day = dayjs(date ?? Number.NaN);
  if (!day.isValid()) return '';
  if (dayjs(now).diff(day, 'day') < 8) return timeSince(day, now);
  if (!day.isSame(now, 'year')) return day.format('ll');
  return IntlService.getIntl().formatDate(day.toDate(), { month: 'short', day: '2-digit' });
}
