import { useState, type ComponentProps } from 'react';

import { UserPicture } from 'app/components/UserPicture/UserPicture';

import { TextArea } from './TextArea';

function Typed({ value = '', ...props }: Partial<ComponentProps<typeof TextArea>>) {
  const [text, setText] = useState(value);
  return <TextArea {...props} value={text} onChangeText={setText} />;
}

const long =
  'Die Presse verliert seit gestern Öl. Wir haben die Dichtung schon zweimal getauscht, aber es tropft weiter, und der Boden ist rutschig.';

export const gallery = {
  Empty: <Typed placeholder="What is the problem?" />,
  'Long, beside a picture': <Typed value={long} leftImage={<UserPicture size={24} />} />,
  'Read only': <Typed value={long} editable={false} />,
};
