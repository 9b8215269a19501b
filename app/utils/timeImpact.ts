import type { IntlShape } from 'react-intl';

import { IntlService } from './intlService';
import { sharedMessages } from './sharedMessages';

const UNITS = { MINUTES: 'minutes', HOURS: 'hours', DAYS: 'days', WEEKS: 'weeks' } as const;

export type TimeUnit = (typeof UNITS)[keyof typeof UNITS];

const MILLISECONDS: Record<TimeUnit, number> = {
  minutes: 60_000,
  hours: 3_600_000,
  days: 86_400_000,
  weeks: 604_800_000,
};

const BIGGEST_FIRST: TimeUnit[] = [UNITS.WEEKS, UNITS.DAYS, UNITS.HOURS, UNITS.MINUTES];

type Duration = number | string | null | undefined;

/** The biggest unit of which the duration is a whole number, if there is one. */
function getBiggestUnitFromMilliseconds(duration: Duration): TimeUnit | null {
  const ms = Number(duration ?? 0);
  return (
    BIGGEST_FIRST.find((unit) => ms >= MILLISECONDS[unit] && ms % MILLISECONDS[unit] === 0) ?? null
  );
}

function convertMillisecondsToUnit(duration: Duration, unit: string): string | null {
  const factor = millisecondsOf(unit);
  if (duration === null || duration === undefined || factor === undefined) return null;
  return String(Math.floor(Number(duration) / factor));
}

function convertUnitToMilliseconds(count: number | string, unit: string): number {
  return Number(count) * (millisecondsOf(unit) ?? 1);
}

function millisecondsOf(unit: string): number | undefined {
  return Object.hasOwn(MILLISECONDS, unit) ? MILLISECONDS[unit as TimeUnit] : undefined;
}

/** Labels follow the language at the time of the call. */
function pickerOptions(isMonthly: boolean): { label: string; value: TimeUnit }[] {
  return Object.values(UNITS).map((unit) => ({
    label: IntlService.getIntl().formatMessage(sharedMessages.timeUnits[unit], {
      value: null,
      isMonthly,
    }),
    value: unit,
  }));
}

/** Durations are stored in milliseconds; people type and read a count of one unit. */
export const TimeImpact = {
  UNITS,
  DEFAULT_TIME_UNIT: UNITS.HOURS,
  getBiggestUnitFromMilliseconds,
  convertMillisecondsToUnit,
  convertUnitToMilliseconds,
  getPickerOptionsFotTimeInvested: () => pickerOptions(false),
  getPickerOptionsFotTimeReduction: () => pickerOptions(true),
};

/** The unit in which people read and edit a duration. */
const unitOf = (duration: Duration) =>
  getBiggestUnitFromMilliseconds(duration) ?? TimeImpact.DEFAULT_TIME_UNIT;

/** "90 minutes", or "2 hours/month" of what comes back each month. */
export function durationText(
  { formatMessage }: Pick<IntlShape, 'formatMessage'>,
  duration: number | string,
  isMonthly: boolean,
): string {
  const unit = unitOf(duration);
  const value = Number(convertMillisecondsToUnit(duration, unit));
  return formatMessage(sharedMessages.timeUnits[unit], { value, isMonthly });
}

/** How the time editor shows a duration. */
export const editedDuration = (duration: Duration) => ({
  initialUnit: unitOf(duration),
  initialValue: convertMillisecondsToUnit(duration, unitOf(duration)),
});

/** The milliseconds of what the time editor hands back. */
export const enteredDuration = ({ value, timeUnit }: { value: string; timeUnit: string | null }) =>
  convertUnitToMilliseconds(value, timeUnit ?? '');
