import { memo } from 'react';
import { useIntl } from 'react-intl';

import { LabelledInput, type LabelledInputProps } from 'app/components/LabelledInput/LabelledInput';
import type { MessageDescriptor } from 'app/utils/messages';

interface Props extends Omit<LabelledInputProps, 'errorMessage'> {
  /** The value and the handlers that a form library gives to a field. */
  input: Partial<LabelledInputProps>;
  meta: { touched: boolean; error?: string; active: boolean };
  /** The texts of all errors that the form can find. */
  messages: Record<string, MessageDescriptor>;
}

/** A field of a form that a form library keeps. */
export const FormField = memo(
  function FormField({ input, meta, messages, ...rest }: Props) {
    const { formatMessage } = useIntl();
    const message = meta.touched && meta.error ? messages[meta.error] : undefined;
    return (
      <LabelledInput {...rest} {...input} errorMessage={message ? formatMessage(message) : ''} />
    );
  },
  (before, after) =>
    before.input.value === after.input.value &&
    before.meta.error === after.meta.error &&
    before.meta.touched === after.meta.touched &&
    before.meta.active === after.meta.active,
);
