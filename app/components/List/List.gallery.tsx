import { View } from 'react-native';

import { UserListItem } from 'app/components/UserListItem/UserListItem';

import { List } from './List';

const COUNT = 2000;
const FACES = 24;
const faces: string[] = [];

const people = Array.from({ length: COUNT }, (_, i) => ({
  id: `${i + 1}`,
  name: `Person ${i + 1}`,
  photo: portrait(i),
}));

/** As big as the photos that lists show; the fragment makes the browser read each one anew. */
function portrait(i: number) {
  const place = i % FACES;
  faces[place] ??= drawFace((360 / FACES) * place);
  return `${faces[place]}#${i}`;
}

function drawFace(hue: number) {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 160;
  const context = canvas.getContext('2d')!;
  context.fillStyle = `hsl(${hue} 60% 75%)`;
  context.fillRect(0, 0, 160, 160);
  context.fillStyle = `hsl(${hue} 60% 35%)`;
  context.arc(80, 64, 32, 0, 7);
  context.arc(80, 170, 64, 0, 7);
  context.fill();
  return canvas.toDataURL('image/jpeg');
}

export const gallery = {
  '2,000 rows with pictures': (
    <View style={{ height: 600 }}>
      <List
        testID="list"
        data={people}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <UserListItem {...item} position="Maintenance" />}
        onRefresh={() => {}}
      />
    </View>
  ),
};
