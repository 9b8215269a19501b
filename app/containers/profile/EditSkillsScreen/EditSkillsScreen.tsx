import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInput } from 'react-native';
import { useIntl } from 'react-intl';

import { Chip } from 'app/components/Chip/Chip';
import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { InputBar } from 'app/components/InputBar/InputBar';
import { Touchable } from 'app/components/Touchable/Touchable';
import { KeyboardAvoidingScreen } from 'app/containers/frame/ConnectivityIndicator/KeyboardAvoidingScreen';
import { saveSingle, update } from 'app/data/accounts/actions';
import { profileAccountSelector } from 'app/data/accounts/selectors';
import type { Account } from 'app/data/accounts/types';
import { applyListChange, findListChange, type ListChange } from 'app/queue/listChanges';
import { runIfOnline } from 'app/services/guards';
import type { Navigation } from 'app/services/navigation/types';
import { useActions, useShallowEqualSelector } from 'app/state/hooks';
import { capitalized } from 'app/utils/capitalized';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { isSame } from 'app/utils/isSame';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.Profile.EditSkills', {
  editSkills: 'Edit Skills',
  save: 'Save',
  addANewSkill: 'Add a new skill',
  addButton: 'Add',
  skillAlreadyExists: 'Skill already exists',
  invalidCharacterError: "Remove the '{invalidCharacter}' character to continue",
});

const NONE: string[] = [];

export function EditSkillsScreen({ navigation }: { navigation: Navigation<'EditSkillsScreen'> }) {
  const { formatMessage } = useIntl();
  const account = useShallowEqualSelector(profileAccountSelector);
  const actions = useActions({ updateAccount: update, updateAccountLocal: saveSingle });
  const stored = account?.skills ?? NONE;
  const [change, setChange] = useState<ListChange<string>>();
  const skills = change ? applyListChange(stored, change) : stored;
  const setSkills = (left: string[]) => setChange(findListChange(stored, left));
  const [text, setText] = useState('');
  const input = useRef<TextInput>(null);

  const skill = text.trim();
  const isThere = skills.some((one) => one.toLowerCase() === skill.toLowerCase());
  const canAdd = skill !== '' && !isThere && !invalidCharacter(text);
  // Whoever saves without pressing "Add" first means the typed skill too.
  const wanted = canAdd ? [...skills, capitalized(skill)] : skills;

  useEffect(() => {
    const focus = navigation.addListener('didFocus', () => input.current?.focus());
    return focus.remove;
  }, [navigation]);

  function add() {
    setSkills(wanted);
    setText('');
    input.current?.focus();
  }

  const save = () =>
    runIfOnline(() => {
      const id = account!._id;
      const own = findListChange(stored, wanted);
      // The account may have other skills by now than this device knows of.
      const over = ({ skills: present }: Pick<Account, 'skills'>) => ({
        skills: applyListChange(present, own),
      });
      actions.updateAccount(id, { skills: wanted }, { over });
      actions.updateAccountLocal({ payload: { _id: id, skills: wanted } });
      navigation.pop();
    });

  return (
    <EditorPage
      title={formatMessage(messages.editSkills)}
      mainActionText={formatMessage(messages.save)}
      canSave
      asksFirst={!isSame(wanted, stored)}
      onSave={save}
      onClose={() => navigation.popToTop()}
    >
      <KeyboardAvoidingScreen>
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.skills}
        >
          {[...new Set(skills)].map((one) => {
            const remove = () => setSkills(skills.filter((other) => other !== one));
            return (
              // The close button is the one that screen readers and the keyboard reach.
              <Touchable
                key={one}
                deed="remove"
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
        <InputBar
          ref={input}
          placeholder={formatMessage(messages.addANewSkill)}
          text={text}
          onChangeText={setText}
          problem={isThere && formatMessage(messages.skillAlreadyExists)}
          invalidCharacterError={messages.invalidCharacterError}
          buttonTitle={formatMessage(messages.addButton)}
          canPress={canAdd}
          onPress={add}
          returnKeyType="done"
        />
      </KeyboardAvoidingScreen>
    </EditorPage>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  skills: { flexDirection: 'row', flexWrap: 'wrap', gap, padding: 2 * gap },
  skill: { maxWidth: '100%' },
});
