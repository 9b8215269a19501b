import { useState } from 'react';

import { LabelledInput, type LabelledInputProps } from 'app/components/LabelledInput/LabelledInput';

interface Props extends Omit<LabelledInputProps, 'errorMessage' | 'onBlur'> {
  error?: string;
  onBlur?: () => void;
}

/** Keeps what is wrong to itself until the user has left the field once. */
export function BlurValidatedInput({ error = '', onBlur, ...input }: Props) {
  const [wasLeft, setLeft] = useState(false);
  return (
    <LabelledInput
      {...input}
      errorMessage={wasLeft ? error : ''}
      onBlur={() => {
        setLeft(true);
        onBlur?.();
      }}
    />
  );
}
