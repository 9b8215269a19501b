/*
 * Checks that times in an answer become UTC with three digits: 03:00 at -05:00 reads 08:00Z. A
 * bare date and an impossible one stay as they are.
 */
import { withOwnTimes } from './times';

test.each([
  ['2026-03-02T03:00:00.000-05:00', '2026-03-02T08:00:00.000Z'],
  ['2026-03-02T13:30:00+0530', '2026-03-02T08:00:00.000Z'],
  ['2026-03-02T08:00:00.123456Z', '2026-03-02T08:00:00.123Z'],
  ['2026-03-02T08:00:00.5', '2026-03-02T08:00:00.500Z'],
  ['2026-03-02T08:00Z', '2026-03-02T08:00:00.000Z'],
  ['2026-03-02T08:00:00.000Z', '2026-03-02T08:00:00.000Z'],
  ['2026-03-02', '2026-03-02'],
  ['2026-99-99T08:00:00Z', '2026-99-99T08:00:00Z'],
])('the time %s of an answer reads %s', (time, own) => {
  // In `notes` the quotes are escaped, and `name` doesn't end in At or Date, so both keep their
  // time.
  const answer = (createdAt: string, dueDate: string) =>
    JSON.stringify(
      [{ createdAt, notes: `"createdAt":"${time}"`, name: time }, { dueDate }],
      null,
      1,
    );
  expect(withOwnTimes(answer(time, time))).toBe(answer(own, own));
});
