/*
 * Shows a finding in three settings, all made from one sample: inside the card's margin, completed
 * with a long text and nobody assigned, and as a row of a list without its status.
 */
import { View } from 'react-native';

import type { Account } from 'app/data/accounts/types';
import type { Read } from 'app/data/framework';

import { FindingItem, type FindingItemProps } from './FindingItem';
import { findingItemStyles } from './findingItemStyles';
import { FindingListItem } from './FindingListItem';

/**
 * The name is the id as well, so names must differ, or two chips would share a React key. The cast
 * covers the account fields left out here.
 */
const person = (name: string) => ({ _id: name, displayname: name }) as Read<Account>;

/**
 * Four assignees exceed the two that an item names, so a +2 chip follows the first two.
 */
const finding: FindingItemProps['finding'] = {
  id: 'exit',
  situation: 'The emergency exit is blocked by a pallet',
  status: 'inProgress',
  dueDate: '2027-02-04T12:00:00Z',
  assignees: ['Anna', 'Bernd', 'Carla', 'Dmytro'].map(person),
  media: [],
  routine: 'walk',
  teskType: 'QuickAction',
  siteAttributes: [],
};

export const gallery = {
  'In progress, due': (
    <View style={findingItemStyles.cardContainer}>
      <FindingItem finding={finding} />
    </View>
  ),
  'Completed, long, nobody assigned': (
    <FindingItem
      finding={{
        ...finding,
        status: 'completed',
        dueDate: null,
        assignees: [],
        situation:
          'Zwei Paletten mit Teilen des alten Getriebes stehen seit dem Frühjahr hinter der Lackiererei, und niemand weiß, ob sie noch jemand braucht oder ob sie verschrottet werden können',
      }}
    />
  ),
  'A row of a list': <FindingListItem finding={finding} showStatus={false} />,
};
