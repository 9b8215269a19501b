import { useState } from 'react';
import { View } from 'react-native';

import { picture } from '../../../../tests/gallery/picture';
import { ImagePager } from './ImagePager';

function Pager({ uris }: { uris: (string | null | undefined)[] }) {
  const [index, setIndex] = useState(0);
  return (
    <View style={{ height: 240, backgroundColor: 'black' }}>
      <ImagePager
        pages={uris.map((uri, at) => ({ key: String(at), uri }))}
        index={index}
        onIndexChange={setIndex}
      />
    </View>
  );
}

export const gallery = {
  'Turned by a finger': <Pager uris={[picture(), picture('tomato'), picture('olive')]} />,
  'On its way': <Pager uris={[undefined]} />,
  "Can't be had": <Pager uris={[null]} />,
};
