import { FlatList, StyleSheet, View } from 'react-native';

import { accountsSelector } from 'app/data/accounts/selectors';
import type { Stored } from 'app/data/framework';
import type { StreamItem } from 'app/data/streamItems/types';
import { teskKinds, type TeskKind } from 'app/data/teskKinds';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { Layout } from 'app/utils/layout';

import { ItemCard } from './ItemCard';
import { SectionFrame } from './SectionFrame';

interface Props {
  title: string;
  tesks: Stored<StreamItem>[];
  buttonText?: string;
  /** Leads to all of them: without it all are here. */
  onButtonPress?: () => void;
}

const SHOWN_BEFORE_BUTTON = 10;

/** Items beside one another. */
export function ItemCarouselSection({ title, tesks, buttonText, onButtonPress }: Props) {
  return (
    <SectionFrame title={title} buttonText={buttonText} onButtonPress={onButtonPress}>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={onButtonPress ? tesks.slice(0, SHOWN_BEFORE_BUTTON) : tesks}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <EntryCard entry={item} />}
        initialNumToRender={5}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.row}
      />
    </SectionFrame>
  );
}

/** An entry may be older than its item: a new name or picture reaches only that. */
function EntryCard({ entry }: { entry: Stored<StreamItem> }) {
  const kind: TeskKind | undefined = teskKinds[entry.type];
  const { item, owner } = useShallowEqualSelector({
    item: (state: RootState) => kind?.byId(state, entry.id),
    owner: (state: RootState) => accountsSelector(state)[entry.owner],
  });
  return (
    <ItemCard
      id={entry.id}
      type={entry.type}
      name={item?.name ?? entry.name}
      image={item ? kind?.pictureOf(item) : entry.image}
      updatedAt={entry.updatedAt}
      ownerPhoto={owner?.photo}
      ownerFullName={`${owner?.displayname || owner?.email || ''} ${owner?.familyname ?? ''}`}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  // Room for the shadows of the cards.
  row: { paddingHorizontal: Layout.scalableHeight(12), paddingVertical: 2 },
  gap: { width: Layout.scalableHeight(8) },
});
