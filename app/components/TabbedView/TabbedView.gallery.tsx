import { useState, type ComponentProps } from 'react';
import { ScrollView, View } from 'react-native';

import { Chip } from 'app/components/Chip/Chip';
import { List } from 'app/components/List/List';
import { Typography } from 'app/components/Typography/Typography';
import { UserListItem } from 'app/components/UserListItem/UserListItem';
import { Theming } from 'app/utils/theming';

import { TabbedView } from './TabbedView';

interface Props extends Partial<ComponentProps<typeof TabbedView>> {
  titles: string[];
}

function Tabs({ titles, ...view }: Props) {
  const [index, setIndex] = useState(0);
  const routes = titles.map((title) => ({ key: title, title }));
  return (
    <TabbedView
      renderScene={({ route }) => (
        <View style={{ padding: 16, height: 60 + 40 * titles.indexOf(route.key) }}>
          <Typography>{route.title}</Typography>
        </View>
      )}
      {...view}
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
    />
  );
}

const { blue, orange, ui, white } = Theming.color;
const stages = ['Planen', 'Durchführen', 'Überprüfen', 'Anpassen', 'Abschlussbewertung'];
const names = Array.from({ length: 50 }, (_, i) => `Person ${i + 1}`);

const people = (
  <>
    <ScrollView horizontal style={{ flexGrow: 0 }} contentContainerStyle={{ padding: 8, gap: 8 }}>
      {names.slice(0, 9).map((name) => (
        <Chip key={name} type="user" value={name} showClose />
      ))}
    </ScrollView>
    <List data={names} renderItem={({ item }) => <UserListItem name={item} />} />
  </>
);

export const gallery = {
  'As high as its page': <Tabs titles={['Tesks', 'Challenges', 'Users']} />,
  'In a given height, with lists': (
    <View style={{ height: 300 }}>
      <Tabs
        activeTabColor={blue[300]}
        titles={['Ihnen zugewiesen', 'In Bearbeitung']}
        renderScene={() => people}
      />
    </View>
  ),
  'Long titles': (
    <Tabs titles={['Zuständigkeitsbereiche', 'Verbesserungsvorschläge', '改善提案']} />
  ),
  'Scrolls, dark': (
    <Tabs
      scrollEnabled
      titles={stages}
      activeTabColor={white}
      inactiveTabColor={ui[600]}
      styles={{
        container: { backgroundColor: ui[900] },
        indicator: { backgroundColor: orange[300] },
      }}
    />
  ),
  'Bar only': <Tabs titles={['One', 'Two']} renderScene={undefined} />,
};
