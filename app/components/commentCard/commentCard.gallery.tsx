import type { ComponentProps } from 'react';
import { View } from 'react-native';

import type { Navigation } from 'app/services/navigation/types';
import { NavigationContext } from 'app/services/navigation/useNavigation';

import { picture } from '../../../tests/gallery/picture';
import { CommentCard } from './CommentCard';

const anna = 'a'.repeat(24);
const navigation = { navigate: () => {} } as unknown as Navigation;
const organization = { featuresEnabled__translation: true };

const Card = (given: Partial<ComponentProps<typeof CommentCard>>) => (
  <View style={{ padding: 12 }}>
    <NavigationContext value={navigation}>
      <CommentCard
        commentId="1"
        comment={`Beside the gate. @${anna}, shall we measure? Here is one: www.example.com/corner`}
        commenter={{ id: '2', name: 'Bernd Becker', photo: null }}
        commentedAt="7 days ago"
        photo={picture('teal')}
        accounts={[{ _id: anna, displayname: 'Anna', familyname: 'Albers', email: '' }]}
        currentAccount={{ language: 'en', organization } as never}
        canShowOptions={false}
        onReply={() => {}}
        {...given}
      />
    </NavigationContext>
  </View>
);

export const gallery = {
  'With a mention and a link': <Card />,
  'Own, in another language, highlighted': (
    <Card
      isHighlighted
      canShowOptions
      lang="de"
      photo={null}
      comment="Die Instandhaltungsverantwortlichen müssen das Werkzeugausgabeberechtigungsformular unterschreiben."
      commenter={{
        id: '3',
        name: 'Maximiliane-Charlotte von Hohenstein-Waldenburg zu Schillingsfürst',
        photo: null,
      }}
    />
  ),
};
