import { render } from '@testing-library/react-native';

import { DateTimePicker } from 'app/platform/dateTimePicker';

import { inEnglish } from '../../../tests/support/inEnglish';
import { DatePicker } from './DatePicker';

jest.mock('app/platform/device', () => ({
  ...jest.requireActual('app/platform/device'),
  isAndroid: true,
}));
jest.mock('app/platform/dateTimePicker', () => ({ DateTimePicker: jest.fn(() => null) }));

it('closes before it reports what the dialog gave', () => {
  const calls: unknown[] = [];
  render(
    inEnglish(
      <DatePicker
        visible
        date={new Date()}
        onChange={(event, date) => calls.push([event, date])}
        onClose={() => calls.push('closed')}
      />,
    ),
  );
  const dialog = jest.mocked(DateTimePicker).mock.lastCall![0];
  dialog.onChange({ type: 'dismissed' });
  expect(calls).toEqual(['closed', [{ type: 'dismissed' }, undefined]]);
});
