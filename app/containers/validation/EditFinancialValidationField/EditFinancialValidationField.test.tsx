import { fireEvent, screen } from '@testing-library/react-native';

import { openScreen } from '../../../../tests/support/openScreen';

async function open(given: object = {}, as?: string) {
  const mainActionTextOnPress = jest.fn();
  const params = {
    title: 'Investment',
    mainActionText: 'Save',
    mainActionTextOnPress,
    currency: 'EUR',
    organizationCurrency: 'USD',
    exchangeRateFromGlobal: 2,
    ...given,
  };
  await openScreen('EditFinancialValidationField', params, { as });
  return mainActionTextOnPress;
}

const field = () => screen.getByLabelText('Investment');

it.each([
  ['anna', undefined, '0', '0', undefined, '$0.00'],
  ['anna', undefined, '0', '', 0, '$0.00'],
  ['anna', 100, '100', '100.0', 100, '$50.00'],
  ['anna', 12.5, '12.5', '12.5', undefined, '$6.25'],
  ['anna', 0, '0', ' -20 ', -20, '-$10.00'],
  ['anna', 0, '0', '12,5', undefined, '$0.00'],
  ['anna', 0, '0', '1,500', undefined, '$0.00'],
  ['anna', 0, '0', '1e999', undefined, '$0.00'],
  ['anna', 0, '0', '0x10', undefined, '$0.00'],
  ['bernd', 12.5, '12,5', '1.500', 1500, '750,00 $'],
  ['bernd', 1500, '1500', '12,5', 12.5, '6,25 $'],
  ['bernd', 0, '0', '12.5', 12.5, '6,25 $'],
  ['bernd', 0, '0', '1.5.0', undefined, '0,00 $'],
  ['yuki', 0, '0', '１，５００', 1500, '$750.00'],
])('for %s %s is "%s"; changed to "%s" it is %s, worth %s', async (name, ...row) => {
  const [initialValue, shown, typed, result, worth] = row;
  const saved = await open({ initialValue }, `${name}@example.com`);
  expect(field().props.value).toBe(shown);
  fireEvent.changeText(field(), typed);
  screen.getByText(`${worth} /`, { exact: false });
  fireEvent.press(screen.getByText('Save'));
  expect(saved.mock.calls).toEqual(result === undefined ? [] : [[result]]);
});

it('forgets the 0 with which it opens', async () => {
  await open();
  fireEvent.changeText(field(), '0-');
  expect(field().props.value).toBe('-');
  fireEvent.changeText(field(), '01');
  expect(field().props.value).toBe('1');
  fireEvent.changeText(field(), '0１５');
  expect(field().props.value).toBe('１５');
  fireEvent.changeText(field(), '1000');
  fireEvent.changeText(field(), '000'); // another first digit is about to come
  expect(field().props.value).toBe('000');
});

it('marks what stands for no amount', async () => {
  await open();
  const isMarked = () => field().props['aria-invalid'];
  expect(isMarked()).toBe(false);
  fireEvent.changeText(field(), '12,5');
  expect(isMarked()).toBe(true);
});

it.each([
  ['that is paid once', { isMonthly: false }, ['EUR', '$50.00']],
  ['in the currency of the organisation', { currency: 'USD' }, ['USD / Month']],
  ['without a rate', { exchangeRateFromGlobal: 0 }, ['EUR / Month']],
  [
    'in a currency that nobody knows',
    { organizationCurrency: '?' },
    ['EUR / Month', '50.00 ? / Month'],
  ],
])('shows an amount %s', async (_, given, texts) => {
  await open({ initialValue: 100, ...given });
  const shown = screen.getAllByText(/EUR|USD|50/).flatMap((one) => one.props.children as unknown);
  expect(shown.filter(Boolean)).toEqual(texts);
});
