import { fireEvent, screen } from '@testing-library/react-native';

import { openScreen } from '../../../../tests/support/openScreen';

async function open(given: object = {}) {
  const mainActionTextOnPress = jest.fn();
  await openScreen('EditFinancialValidationField', {
    title: 'Investment',
    mainActionText: 'Save',
    mainActionTextOnPress,
    currency: 'EUR',
    organizationCurrency: 'USD',
    exchangeRateFromGlobal: 2,
    ...given,
  });
  return mainActionTextOnPress;
}

const field = () => screen.getByLabelText('Investment');

it.each([
  [undefined, '0', undefined, '$0.00'],
  [undefined, '', 0, '$0.00'],
  [100, '100.0', 100, '$50.00'],
  [12.5, '12.5', undefined, '$6.25'],
  [0, ' -20 ', -20, '-$10.00'],
  [0, '12,5', undefined, '$0.00'],
  [0, '1e999', undefined, '$0.00'],
  [0, '0x10', undefined, '$0.00'],
])('%s changed to "%s" gives %s, worth %s', async (initialValue, typed, result, worth) => {
  const saved = await open({ initialValue });
  expect(field().props.value).toBe(String(initialValue ?? 0));
  fireEvent.changeText(field(), typed);
  screen.getByText(`${worth} / Month`);
  fireEvent.press(screen.getByText('Save'));
  expect(saved.mock.calls).toEqual(result === undefined ? [] : [[result]]);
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
