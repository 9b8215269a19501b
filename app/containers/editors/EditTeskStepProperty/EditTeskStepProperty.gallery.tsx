import type { ComponentProps } from 'react';
import { View } from 'react-native';

import type { Navigation } from 'app/services/navigation/types';
import { NavigationContext } from 'app/services/navigation/useNavigation';

import { EditTeskStepProperty } from './EditTeskStepProperty';

const navigation = {
  isFocused: () => true,
  addListener: () => ({ remove: () => {} }),
} as unknown as Navigation;

const picture = (color: string) =>
  `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><circle fill="${color}" cx="4" cy="4" r="9"/></svg>`;

/** Out of reach: each would take the focus, and the gallery would scroll there. */
const Page = (props: Partial<ComponentProps<typeof EditTeskStepProperty>>) => (
  <View {...{ inert: true }} style={{ height: 600 }}>
    <NavigationContext value={navigation}>
      <EditTeskStepProperty
        title="New idea"
        mainActionText="Create"
        placeholder="What could be better?"
        maxLength={90}
        onChangeText={() => {}}
        onLeftPress={() => {}}
        onRightPress={() => {}}
        {...props}
      />
    </NavigationContext>
  </View>
);

export const gallery = {
  'A text': <Page icon="arrow-back" maxLength={null} />,
  'A new item': (
    <Page
      canAddMedia
      value="Die Presse verliert > 3 Liter Öl am Tag"
      userImage={picture('teal')}
      images={[picture('teal'), picture('orange')]}
      totalMatches={12}
    />
  ),
  'One picture, looking for similar items': (
    <Page canAddMedia isLoadingMatches images={[picture('violet')]} />
  ),
};
