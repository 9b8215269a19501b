import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import { EditorPage } from 'app/components/EditorPage/EditorPage';
import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import { TextField } from 'app/components/TextField/TextField';
import { currentAccountSelector } from 'app/data/accounts/selectors';
import type { CurrentChallenge } from 'app/data/challenges/selectors';
import type { ChallengePayload } from 'app/data/challenges/types';
import type { Tag } from 'app/data/siteAttributes/tags';
import { runIfOnline } from 'app/services/guards';
import { useDraft } from 'app/services/navigation/useDraft';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { Survicate } from 'app/services/survicate';
import { useShallowEqualSelector } from 'app/state/hooks';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { isSame } from 'app/utils/isSame';
import { Layout } from 'app/utils/layout';
import type { MessageDescriptor } from 'app/utils/messages';
import type { Id } from 'app/utils/types';

import { CategoriesField } from './CategoriesField';
import {
  changesIn,
  formOf,
  isComplete,
  joinChallenges,
  payloadOf,
  type ChallengeForm,
} from './challengeForm';
import { messages } from './messages';
import { ObjectivesField } from './ObjectivesField';
import { PeriodFields } from './PeriodFields';
import { PlaceAndTagsRows } from './PlaceAndTagsRows';
import { requiredLabel } from './requiredLabel';
import { trackForm } from './trackForm';

interface Props {
  title: string;
  mainActionText: string;
  /** Absent for a new challenge. */
  currentChallenge?: Partial<CurrentChallenge> | null;
  challengeId?: Id;
  tags?: Tag[];
  /** Calls `onEnd` with whether the back end has the challenge. */
  saveChallenge: (
    payload: Partial<ChallengePayload>,
    onEnd: (isSaved: boolean) => void,
    versions: Partial<ChallengePayload>[],
  ) => void;
}

const SURVEY_AFTER_MS = 1000;

/**
 * All that can be said of a challenge. Nothing of it is lost while it is on its way: the form stays
 * until the back end has it.
 */
export function ChallengeFormScreen({
  title,
  mainActionText,
  currentChallenge = null,
  challengeId = '',
  tags = [],
  saveChallenge,
}: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const account = useShallowEqualSelector(currentAccountSelector);
  // A colleague's change takes away nothing that is being written.
  const [challenge] = useState(currentChallenge);
  const [form, setForm, first, forget] = useDraft(
    'challenge',
    challengeId,
    () => formOf(challenge, tags, account),
    { join: joinChallenges },
  );
  /** Any of them may have arrived without an answer. */
  const [tries, setTries] = useState<Partial<ChallengePayload>[]>([]);
  /** True from the press until `onEnd`, also between two requests: text written meanwhile would be lost. */
  const [isLoading, setLoading] = useState(false);
  const [hasRewards, setHasRewards] = useState(form.rewards !== '');
  const change = (changes: Partial<ChallengeForm>) => setForm((last) => ({ ...last, ...changes }));
  const siteIds = form.attributes.selectedSites.map(({ id }) => id);

  const save = () =>
    runIfOnline(() => {
      trackForm('submitChallenge');
      const payload = payloadOf(form, challenge, account);
      const versions = [payloadOf(first, challenge, account), ...tries];
      setTries([...tries, payload]);
      setLoading(true);
      const onEnd = (isSaved: boolean) => {
        setLoading(false);
        if (!isSaved) return;
        forget();
        setTimeout(askAboutChallenges, SURVEY_AFTER_MS);
      };
      saveChallenge(challenge ? changesIn(payload, versions) : payload, onEnd, versions);
    });

  function cancel() {
    trackForm('cancel');
    navigation.pop();
  }

  const text = (field: TextName) => {
    const { label, process, isRequired, isTextarea } = TEXTS[field];
    const character = invalidCharacter(form[field]);
    return (
      <TextField
        label={isRequired ? requiredLabel(formatMessage(label)) : formatMessage(label)}
        value={form[field]}
        isTextarea={isTextarea}
        passwordError={character !== undefined}
        errorLabel={
          character &&
          formatMessage(messages.invalidCharacterError, { invalidCharacter: character })
        }
        onChangeText={(value) => change({ [field]: value })}
        onBlur={() => trackForm(process)}
      />
    );
  };

  return (
    <EditorPage
      title={title}
      leftIconName="close"
      mainActionText={mainActionText}
      canSave={isComplete(form) && !isLoading}
      asksFirst={false}
      hasDraft={!isSame(form, first)}
      onSave={save}
      onClose={cancel}
    >
      <LoadingOverlay
        visible={isLoading}
        text={formatMessage(challenge ? messages.updatingChallenge : messages.creatingChallenge)}
      />
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
        <PlaceAndTagsRows attributes={form.attributes} tags={form.tags} onChange={change} />
        <View style={styles.fields}>
          {text('name')}
          <CategoriesField siteIds={siteIds} value={form.categories} onChange={change} />
          <ObjectivesField siteIds={siteIds} value={form.objectives} onChange={change} />
          {text('kpi')}
          <PeriodFields startDate={form.startDate} finishDate={form.finishDate} onChange={change} />
          {text('description')}
          {hasRewards ? (
            text('rewards')
          ) : (
            <Button
              fluid
              dotted
              title={formatMessage(messages.addRewards)}
              onPress={() => setHasRewards(true)}
            />
          )}
        </View>
      </ScrollView>
    </EditorPage>
  );
}

const askAboutChallenges = () => Survicate.triggerSurvey(Survicate.EVENTS.CREATE_CHALLENGE);

type TextName = 'name' | 'kpi' | 'description' | 'rewards';

interface Text {
  label: MessageDescriptor;
  /** Its name in analytics. */
  process: string;
  isRequired?: boolean;
  isTextarea?: boolean;
}

const TEXTS: Record<TextName, Text> = {
  name: { label: messages.challengeName, process: 'addName', isRequired: true },
  kpi: { label: messages.kpi, process: 'addKPI' },
  description: {
    label: messages.description,
    process: 'addDescription',
    isRequired: true,
    isTextarea: true,
  },
  rewards: { label: messages.rewards, process: 'addReward', isTextarea: true },
};

const styles = StyleSheet.create({
  fields: { gap: Layout.scalableHeight(16), padding: Layout.scalableHeight(16) },
});
