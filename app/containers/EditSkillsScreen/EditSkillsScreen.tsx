/*
 * Edits the skills of the profile's account as a local list, which reaches the account only on
 * saving. Typed text is trimmed and checked on each render, and the outcome decides about the
 * messages, the Add button and add() alike. Chips remove entries from the same list. Saving passes
 * the whole list to two actions and leaves the screen, while closing drops the edits, with a
 * question first if the list differs from the stored one.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Chip } from 'app/components/Chip/Chip';
import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { KeyboardAvoidingScreen } from 'app/containers/ConnectivityIndicator/KeyboardAvoidingScreen';
import { saveSingle, update } from 'app/data/accounts/actions';
import { profileAccountSelector } from 'app/data/accounts/selectors';
import { runIfOnline } from 'app/services/guards';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { capitalized } from 'app/utils/capitalized';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { isSame } from 'app/utils/isSame';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.Profile.EditSkills', {
  editSkills: 'Edit Skills',
  save: 'Save',
  addANewSkill: 'Add a new skill',
  addButton: 'Add',
  skillAlreadyExists: 'Skill already exists',
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
});

/**
 * One shared array, so that an account without skills does not yield a new list on each render.
 */
const NONE: string[] = [];
const { blue, red, ui, white } = Theming.color;

export function EditSkillsScreen({ navigation }: { navigation: Navigation<'EditSkillsScreen'> }) {
  const { formatMessage } = useIntl();
  const account = useShallowEqualSelector(profileAccountSelector);
  const actions = useActions({ updateAccount: update, updateAccountLocal: saveSingle });
  const stored = account?.skills ?? NONE;
  // Only the first render takes the stored skills over. If the account changes later, the edits
  // here stay, but the comparison for asksFirst uses the newer stored list.
  const [skills, setSkills] = useState(stored);
  const [text, setText] = useState('');
  const input = useRef<TextInput>(null);

  const skill = text.trim();
  // Letter case makes no difference: with 'Welding' in the list, ' welding ' counts as there
  // already, because the text has been trimmed before.
  const isThere = skills.some((one) => one.toLowerCase() === skill.toLowerCase());
  const character = invalidCharacter(text);
  // Add() and the button both go by this, so the keyboard's submit key follows the same rules as a
  // press.
  const canAdd = skill !== '' && !isThere && !character;

  // The field is focused each time the screen reports focus, not just on mounting. The returned
  // function takes the listener away on unmounting or when the navigation object changes.
  useEffect(() => {
    const focus = navigation.addListener('didFocus', () => input.current?.focus());
    return focus.remove;
  }, [navigation]);

  function add() {
    // The submit key calls this directly, past the button's disabled state, so the check is needed
    // here too.
    if (!canAdd) return;
    // A new array rather than a push: React sees a change of state by identity, and the first list
    // is the very array from the store, which must not be altered.
    setSkills([...skills, capitalized(skill)]);
    setText('');
  }

  // The actions and the pop sit in one callback, so that when runIfOnline does not run it, the
  // screen stays open and the edits are kept.
  const save = () =>
    runIfOnline(() => {
      const id = account!._id;
      // The list replaces the former one as a whole, hence removals need no request of their own.
      // Neither action is awaited: the screen closes without knowing how the update ends.
      actions.updateAccount(id, { skills });
      actions.updateAccountLocal({ payload: { _id: id, skills } });
      navigation.pop();
    });

  return (
    <EditorPage
      title={formatMessage(messages.editSkills)}
      mainActionText={formatMessage(messages.save)}
      canSave
      asksFirst={!isSame(skills, stored)}
      onSave={save}
      onClose={() => navigation.popToTop()}
    >
      <KeyboardAvoidingScreen>
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.skills}
        >
          {skills.map((one, i) => {
            // Removes by exact value, not by position. Should the stored list hold the same text
            // twice, both go at once; add() itself lets no duplicate in.
            const remove = () => setSkills(skills.filter((other) => other !== one));
            return (
              // The close button is the one that screen readers and the keyboard reach.
              <Touchable
                key={i}
                withFeedback
                accessible={false}
                tabIndex={-1}
                style={styles.skill}
                onPress={remove}
              >
                <Chip type="tag" value={one} onCloseIconPress={remove} />
              </Touchable>
            );
          })}
        </ScrollView>
        <View style={styles.bar}>
          {isThere && <Problem text={formatMessage(messages.skillAlreadyExists)} />}
          {character && (
            <Problem
              text={formatMessage(messages.invalidCharacterError, { invalidCharacter: character })}
            />
          )}
          <View style={styles.row}>
            <TextInput
              ref={input}
              value={text}
              aria-label={formatMessage(messages.addANewSkill)}
              placeholder={formatMessage(messages.addANewSkill)}
              placeholderTextColor={ui[500]}
              returnKeyType="done"
              submitBehavior="submit"
              onChangeText={setText}
              onSubmitEditing={add}
              style={styles.input}
            />
            <Touchable
              withFeedback
              disabled={!canAdd}
              style={[styles.add, { backgroundColor: blue[canAdd ? 300 : 200] }]}
              onPress={() => {
                // Pressing the button can take the focus from the field; giving it back lets the
                // user type the next skill straight away.
                add();
                input.current?.focus();
              }}
            >
              <Typography scale={SCALES.BUTTON} color={white}>
                {formatMessage(messages.addButton)}
              </Typography>
            </Touchable>
          </View>
        </View>
      </KeyboardAvoidingScreen>
    </EditorPage>
  );
}

/**
 * The alert role lets screen readers announce the problem when it appears, without the focus
 * leaving the field.
 */
const Problem = ({ text }: { text: string }) => (
  <Typography role="alert" scale={SCALES.LABEL} color={red[300]}>
    {text}
  </Typography>
);

/**
 * The unit for the spacing below, which uses it halved, whole and doubled, so that one change
 * keeps the proportions.
 */
const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  skills: { flexDirection: 'row', flexWrap: 'wrap', gap, padding: 2 * gap },
  skill: { maxWidth: '100%' },
  bar: {
    gap: gap / 2,
    paddingHorizontal: 2 * gap,
    paddingVertical: gap,
    borderTopWidth: 1,
    borderTopColor: ui[300],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: Layout.scalableHeight(40),
    fontFamily: 'Inter-Regular',
    fontSize: Layout.scalableHeight(14),
    color: ui[800],
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  add: {
    minHeight: Layout.scalableHeight(36),
    justifyContent: 'center',
    paddingHorizontal: 2 * gap,
    borderRadius: Layout.scalableHeight(4),
  },
});
