/*
 * Lists the people who match what is typed after "@", with a link to a help article below them. It
 * neither searches nor edits: the people come in ready, and a press hands the id and name to
 * `onChoose`, with which the composer puts the mention into its text.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useIntl } from 'react-intl';

import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UserListItem } from 'app/components/UserListItem/UserListItem';
import type { Account } from 'app/data/accounts/types';
import type { Stored } from 'app/data/framework';
import { AppConfig } from 'app/utils/config';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Layout } from 'app/utils/layout';
import { openURL } from 'app/utils/openURL';
import { Theming } from 'app/utils/theming';

import type { Person } from './mentionText';
import { messages } from './messages';

interface Props {
  people: Stored<Account>[];
  /** What has been typed of the name. */
  keyword: string;
  onChoose: (person: Person) => void;
}

/** Floats above the field while somebody is being mentioned in it. */
export function Suggestions({ people, keyword, onChoose }: Props) {
  const { formatMessage } = useIntl();
  // With `always`, a tap reaches a row while the keyboard is open and does not close it, so
  // writing can go on at once.
  return (
    <ScrollView keyboardShouldPersistTaps="always" style={styles.panel}>
      {people.map((person) => {
        const { _id: id, email, photo, position } = person;
        // Shown and handed on alike, so the name in the text is the one that was pressed.
        const name = getUserFullName(person);
        return (
          <UserListItem
            key={id}
            id={id}
            name={name}
            email={email}
            photo={photo}
            position={position}
            disableCoachLoadBalance
            onPress={() => onChoose({ id, name })}
          />
        );
      })}
      {keyword !== '' && (
        <Touchable
          withFeedback
          style={styles.help}
          onPress={() => void openURL(AppConfig.mentionsHelpArticleURL)}
        >
          <Typography scale={SCALES.SUBTITLE1} color={Theming.color.blue[300]}>
            {formatMessage(messages.missingAccountOption)}
          </Typography>
        </Touchable>
      )}
    </ScrollView>
  );
}

/**
 * The panel is as high as its rows up to a third of the screen, then it scrolls: on a height of
 * 900 it stops at 300.
 */
const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    maxHeight: Layout.screenHeight / 3,
    borderWidth: 1,
    borderColor: Theming.color.ui[300],
    backgroundColor: Theming.color.white,
  },
  help: { padding: Layout.scalableHeight(16) },
});
