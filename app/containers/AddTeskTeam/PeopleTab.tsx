/*
 * Filters the people by the typed terms and lists them below a row that holds the chosen as chips
 * and the search field. It keeps no state of its own: terms and choice come in as props, and
 * typing, pressing a person or closing a chip goes back out through callbacks. What is on screen
 * therefore changes once the parent passes new props.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Chip } from 'app/components/Chip/Chip';
import { List } from 'app/components/List/List';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UserListItem } from 'app/components/UserListItem/UserListItem';
import type { TeamCandidate } from 'app/data/teams/teamCandidates';
import { NoUserFoundIllustration } from 'app/illustrations/NoUserFoundIllustration';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { isInactive } from './isInactive';
import { messages } from './messages';

interface Props {
  /**
   * The whole set to search in. The filter on `terms` runs in here, so the caller need not narrow
   * it first.
   */
  people: TeamCandidate[];
  /** Those of the chosen who are known here. */
  chosen: TeamCandidate[];
  /**
   * Decides which rows are marked. It may hold ids without a chip, because `chosen` has just those
   * who are known here.
   */
  chosenIds: Id[];
  /** Says how much each coach has to do already. */
  showsLoad?: boolean;
  /**
   * Drawn between the search row and the list, so it does not scroll away with the people.
   */
  notices: ReactNode;
  terms: string;
  onChangeTerms: (terms: string) => void;
  /**
   * The row gets the same callback whether or not its person is selected, so telling adding from
   * removing is up to the parent.
   */
  onPress: (id: Id) => void;
  onRemove: (id: Id) => void;
}

/** Who was chosen, a search, and whom else one may choose. */
export function PeopleTab({
  people,
  chosen,
  chosenIds,
  showsLoad = false,
  notices,
  terms,
  onChangeTerms,
  onPress,
  onRemove,
}: Props) {
  const { formatMessage } = useIntl();
  const placeholder = formatMessage(messages.searchInputPlaceholder);
  // Empty terms let everybody through, as each string includes ''. The chosen stay in the list
  // too, marked as selected.
  const found = people.filter((person) => matches(person, terms));

  // A missing or negative number counts as 0: a `currentLoad` of -2 without a `maxLoad` reads as 0
  // of 0.
  const loadOf = ({ currentLoad = 0, maxLoad = 0 }: TeamCandidate['loadBalance']) =>
    formatMessage(messages.coachLoadBalance, {
      currentLoad: Math.max(currentLoad, 0),
      maxLoad: Math.max(maxLoad, 0),
    });

  // Chips and field share one horizontal scroller, and 'handled' lets a chip's close icon react to
  // the first tap while the keyboard is open. An empty list without terms stays blank, for
  // instance before any people are there, since nothing was searched for yet.
  return (
    <View style={styles.tab}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.search}
        contentContainerStyle={styles.searchContent}
      >
        {chosen.map((person, i) => (
          <View key={person.id} style={[styles.chip, i === 0 && styles.firstChip]}>
            <Chip
              type="user"
              showClose
              value={person.name || person.email}
              image={person.photo}
              inactive={isInactive(person)}
              onCloseIconPress={() => onRemove(person.id)}
            />
          </View>
        ))}
        <TextInput
          testID="addTeamSearchField"
          role="searchbox"
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor={Theming.color.ui[500]}
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={64}
          value={terms}
          onChangeText={onChangeTerms}
          style={styles.input}
        />
      </ScrollView>
      {notices}
      <List
        data={found}
        keyExtractor={({ id }) => id}
        extraData={chosenIds}
        bounces={false}
        automaticallyAdjustKeyboardInsets
        ListEmptyComponent={terms === '' ? null : <NobodyFound terms={terms} />}
        renderItem={({ item: person }) => (
          <UserListItem
            id={person.id}
            name={person.name}
            email={person.email}
            photo={person.photo}
            position={person.position}
            isCoach={person.isCoach}
            loadBalance={person.loadBalance}
            coachLoadBalanceText={showsLoad ? loadOf(person.loadBalance) : ''}
            disableCoachLoadBalance={!showsLoad}
            selected={chosenIds.includes(person.id)}
            inactive={isInactive(person)}
            onPress={onPress}
          />
        )}
      />
    </View>
  );
}

function NobodyFound({ terms }: { terms: string }) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.nobody}>
      <NoUserFoundIllustration width={pictureSize} height={pictureSize} />
      <Typography scale={SCALES.SUBTITLE1} textAlign="center">
        {formatMessage(messages.noResults)}
      </Typography>
      <Typography scale={SCALES.BODY2} color={Theming.color.ui[600]} textAlign="center">
        {formatMessage(messages.searchTermNoResult, { searchTerm: terms })}
      </Typography>
    </View>
  );
}

/**
 * One matching field is enough, and a missing one counts as ''. The terms are compared as one
 * piece, spaces included: "ann lee" finds "Ann Lee" but not "Lee, Ann".
 */
function matches({ name, email, position }: TeamCandidate, terms: string): boolean {
  const wanted = terms.toLowerCase();
  return [name, email, position].some((text) => (text ?? '').toLowerCase().includes(wanted));
}

/**
 * These constants may stand below the components because they are read at render time, when the
 * module has been evaluated to its end.
 */
const gap = Layout.scalableHeight(8);
const pictureSize = Layout.scalableHeight(157);

/**
 * The field is as wide as the screen, so with any chip before it the row is wider than the screen
 * and has to scroll. `firstChip` comes later in the style array and so overrides the margin of
 * `chip`: 2 * gap instead of gap, the same inset as the field's own padding.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  search: {
    flexGrow: 0,
    borderBottomWidth: 1,
    borderBottomColor: Theming.color.ui[300],
  },
  searchContent: { alignItems: 'center' },
  chip: { maxWidth: Layout.vw(80), marginLeft: gap },
  firstChip: { marginLeft: 2 * gap },
  input: {
    width: Layout.screenWidth,
    height: Layout.scalableHeight(56),
    paddingVertical: 0,
    paddingHorizontal: 2 * gap,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: 'Inter-Regular',
    fontSize: Layout.scalableHeight(14),
    color: Theming.color.ui[800],
  },
  nobody: { alignItems: 'center', gap, padding: 3 * gap },
});
