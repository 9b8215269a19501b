/*
 * Runs tables of input and expected output through the time unit conversions, the money text
 * cleaner and the screen layout. The rows don't depend on each other, and many of them hold edge
 * cases such as null, empty texts and unknown units.
 */
import { createLayout } from './layout';
import { Regex } from './regex';
import { TimeImpact } from './timeImpact';

describe('time units', () => {
  // A unit has to divide the time evenly: 691,200,000 ms are 8 days but no whole number of weeks,
  // so "days", and 90,000 ms are a minute and a half, so null.
  it.each([
    [7_200_000, 'hours'],
    [1_209_600_000, 'weeks'],
    [691_200_000, 'days'],
    ['60000', 'minutes'],
    [90_000, null],
    [0, null],
    [-3_600_000, null],
    [null, null],
  ])('%s ms read as %s', (ms, unit) => {
    expect(TimeImpact.getBiggestUnitFromMilliseconds(ms)).toBe(unit);
  });

  // 5,400,000 ms are 1.5 hours and give "1", cut and not rounded. "toString" is a name that plain
  // objects inherit, and it must not pass as a unit.
  it.each([
    [5_400_000, 'hours', '1'],
    [0, 'days', '0'],
    [5_400_000, 'years', null],
    [5_400_000, 'toString', null],
    [undefined, 'hours', null],
  ])('%s ms are %s: %s', (ms, unit, count) => {
    expect(TimeImpact.convertMillisecondsToUnit(ms, unit)).toBe(count);
  });

  it.each([
    ['3', 'days', 259_200_000],
    ['', 'weeks', 0],
    [5, 'years', 5],
    ['five', 'days', Number.NaN],
  ])('"%s" %s are %s ms', (count, unit, ms) => {
    expect(TimeImpact.convertUnitToMilliseconds(count, unit)).toBe(ms);
  });

  it('offers the units with and without "per month"', () => {
    expect(TimeImpact.getPickerOptionsFotTimeReduction()).toEqual([
      { value: 'minutes', label: 'minutes/month' },
      { value: 'hours', label: 'hours/month' },
      { value: 'days', label: 'days/month' },
      { value: 'weeks', label: 'weeks/month' },
    ]);
    expect(TimeImpact.getPickerOptionsFotTimeInvested()[0]?.label).toBe('minutes');
  });
});

// The last separator goes with what follows it, so "1,234" gives "1". "USD 100" without its
// letters is " 100", where the blank is that separator, and nothing is left.
it.each([
  ['$1,234.56', '1,234'],
  ['$1,234,567.00', '1,234,567'],
  ['1.234,56 €', '1.234'],
  ['1,234', '1'],
  ['1234', '1234'],
  ['12.', '12.'],
  ['USD 100', ''],
  ['1 234,56 грн', '1 234'],
  [undefined, ''],
])('the amount in "%s" is "%s"', (text, amount) => {
  expect(Regex.cleanCurrency(text)).toBe(amount);
});

// For 400 by 800 below a bar of 20, 780 are left, the rem is 400 / 360 = 1.1111, the content is
// 640 * 1.1111 = 711.11 high, and the margin above it is 20 + (780 - 711.11) / 2 = 54.44.
it.each([
  [{ width: 360, height: 640 }, 0, [640, 1, 360, 640, 0, 0]],
  [{ width: 400, height: 800 }, 20, [780, 1.1111, 400, 711.11, 0, 54.44]],
  [{ width: 320, height: 568 }, 20, [548, 1, 308.25, 548, 5.875, 20]],
  [{ width: 768, height: 1024 }, 24, [1000, 1.5625, 562.5, 1000, 102.75, 24]],
  [{ width: 360, height: 600 }, 20, [580, 0.90625, 295.66, 525.63, 32.17, 47.19]],
])('lays out %o below a status bar of %d', (window, statusBar, expected) => {
  const layout = createLayout(window, statusBar);
  const { screenHeight, rem, contentWidth, contentHeight } = layout;
  const { horizontalCenterMargin, verticalCenterMargin } = layout;
  [
    screenHeight,
    rem,
    contentWidth,
    contentHeight,
    horizontalCenterMargin,
    verticalCenterMargin,
  ].forEach((value, i) => expect(value).toBeCloseTo(expected[i]!, 1));
});
