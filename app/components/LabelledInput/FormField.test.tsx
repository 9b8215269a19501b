import { render, screen } from '@testing-library/react-native';

import { messageScope } from 'app/utils/messages';

import { inEnglish } from '../../../tests/support/inEnglish';
import { FormField } from './FormField';

const messages = messageScope('form', { required: 'This field is required' });

it.each([
  ['nothing before it was touched', { touched: false, error: 'required' }, false],
  ['the text of the error once touched', { touched: true, error: 'required' }, true],
  ['nothing without an error', { touched: true }, false],
])('shows %s', (_, state, isShown) => {
  const meta = { active: false, ...state };
  render(
    inEnglish(<FormField label="Email" input={{ value: '' }} meta={meta} messages={messages} />),
  );
  expect(screen.queryByText('This field is required') !== null).toBe(isShown);
});
