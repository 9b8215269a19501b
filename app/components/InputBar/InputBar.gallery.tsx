import { useState } from 'react';

import { InputBar } from './InputBar';

function Example({ isBusy = false, start = '' }) {
  const [text, setText] = useState(start);
  return (
    <InputBar
      placeholder="Add comment"
      text={text}
      onChangeText={setText}
      invalidCharacterError={{
        id: 'invalidCharacterError',
        defaultMessage: "Remove the '{invalidCharacter}' character to continue",
      }}
      buttonTitle="Send"
      canPress={text !== ''}
      isBusy={isBusy}
      onPress={() => setText('')}
    />
  );
}

export const gallery = {
  Default: <Example />,
  'With a wrong character': <Example start="pressure > 4 bar" />,
  Sending: <Example start="Have a look" isBusy />,
};
