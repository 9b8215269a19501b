import { View } from 'react-native';

import { UserListItem } from 'app/components/UserListItem/UserListItem';

import { List } from './List';

const COUNT = 2000;

const people = Array.from({ length: COUNT }, (_, i) => ({
  id: `${i + 1}`,
  name: `Person ${i + 1}`,
  photo: portrait(i),
}));

/** A picture of its own for each, as big as the photos that lists show. */
function portrait(i: number) {
  const color = (shift: number) => `hsl(${(i * 47 + shift) % 360} 60% 60%)`;
  return `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="160" height="160"><rect width="160" height="160" fill="${color(0)}"/><circle cx="80" cy="64" r="32" fill="${color(180)}"/></svg>`,
  )}`;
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
