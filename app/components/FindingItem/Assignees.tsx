/*
 * Draws the people assigned to a finding as chips: as many as the caller allows, then a `+n` chip
 * for the rest, or a single chip when there is nobody. The caller hands in the two texts. Who is
 * signed in comes from the app state, and both the order and the colours of the chips follow from
 * it.
 */
import { View } from 'react-native';
import { useIntl } from 'react-intl';

import { Chip } from 'app/components/Chip/Chip';
import type { Account } from 'app/data/accounts/types';
import { idOf, recordOf, type Related } from 'app/data/framework';
import { currentAccountId } from 'app/state/appState/selectors';
import { useShallowEqualSelector } from 'app/state/hooks';
import { getUserFullName } from 'app/utils/getUserFullName';
import type { MessageDescriptor } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

import { findingItemStyles as styles } from './findingItemStyles';

interface Props {
  assignees: Related<Account>[] | undefined;
  texts: Record<'notAssigned' | 'assignedToYou', MessageDescriptor>;
  /** How many are named. */
  most?: number;
}

const { teal, ui, white } = Theming.color;
/**
 * A missing list counts as an empty one and so ends in the `notAssigned` chip.
 */
const NOBODY: Related<Account>[] = [];

/** Whom a finding waits for, as chips; the signed-in person comes first. */
export function Assignees({ assignees = NOBODY, texts, most = Infinity }: Props) {
  const { formatMessage } = useIntl();
  const me = useShallowEqualSelector(currentAccountId);
  const isMe = (person: Related<Account>) => idOf(person) === me;
  // Filtering twice keeps the given order among the others. The signed-in person must move to the
  // front before the cut, or `most` could hide them: Carla, me, Anna becomes me, Carla, Anna, and
  // with `most` 2 the chips are me, Carla and +1.
  const people = [...assignees.filter(isMe), ...assignees.filter((person) => !isMe(person))];
  const shown = people.slice(0, most);
  // With the default of Infinity the slice keeps everybody, so this is 0 and no `+n` chip appears.
  const more = people.length - shown.length;
  return (
    <>
      {shown.map((person) => (
        <View key={idOf(person)} style={styles.chip}>
          <Chip
            type="user"
            pushRight={8}
            image={recordOf(person)?.photo}
            {...(isMe(person)
              ? {
                  value: formatMessage(texts.assignedToYou),
                  textColor: teal[400],
                  backgroundColor: teal[100],
                  borderColor: teal[100],
                }
              : {
                  value: getUserFullName(person),
                  textColor: ui[800],
                  backgroundColor: white,
                  borderColor: ui[300],
                })}
          />
        </View>
      ))}
      {people.length === 0 && <Note text={formatMessage(texts.notAssigned)} />}
      {more > 0 && <Note text={`+${more}`} />}
    </>
  );
}

const Note = ({ text }: { text: string }) => (
  <View style={styles.chip}>
    <Chip value={text} backgroundColor={white} borderColor={ui[300]} />
  </View>
);
