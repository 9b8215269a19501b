import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';

import { AlertModal } from 'app/components/AlertModal/AlertModal';
import { Button } from 'app/components/Button/Button';
import { InfoBanner } from 'app/components/InfoBanner/InfoBanner';
import { StageItemList } from 'app/containers/items/StageItemList/StageItemList';
import type { TeskUpdatePatch } from 'app/data/tesks/actions';
import { CheckStageIllustration } from 'app/illustrations/CheckStageIllustration';
import { showAlert } from 'app/platform/alert';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { trackIdeaUpdate } from 'app/services/trackTeskUpdate';
import { updateIdea } from 'app/services/updateIdea';

import {
  isCheckComplete,
  isReadyForCheckStage,
  isRelateStepCompleted,
  isVerifyAnswered,
} from '../stages';
import type { StageTabProps } from '../types';
import { useTextQuestion } from '../useTextQuestion';
import { withIdea, type Idea } from '../withIdea';
import { hasLaterAnswers, withoutLaterAnswers } from './laterAnswers';
import { messages } from './messages';
import { newestIdea } from './newestIdea';

/** Whether the experiment worked, and what was learned when it didn't. */
export const CheckTeskScreen = withIdea<StageTabProps>(function CheckTeskScreen({
  idea,
  readOnly,
  changeTab,
}) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const openQuestion = useTextQuestion();
  const [isFinishing, setFinishing] = useState(false);
  const [isDenied, setDenied] = useState(false);
  const answers = useRef(0);
  const { expandLearn, verify } = idea.cycle;
  const isAnswered = isVerifyAnswered(idea);
  const isReady = isReadyForCheckStage(idea);
  const isLocked = readOnly || !isReady || !isRelateStepCompleted(idea);
  const isComplete = isCheckComplete(idea);

  /** All changes of this stage count as one to analytics. */
  const write = (patch: TeskUpdatePatch, seen = idea) =>
    updateIdea(seen, patch, {
      cycle: 'validate',
      change: 'verify',
      isNewCycleStep: !isAnswered,
      isFirstInput: !isAnswered,
    });

  function markAsLearned(seen: Idea) {
    write({ cycle: withoutLaterAnswers(seen.cycle) }, seen);
    trackIdeaUpdate({
      cycle: 'validate',
      change: 'experimentFailed',
      isNewCycleStep: true,
      isFirstInput: true,
    });
  }

  /** A colleague may have gone on with the later stages meanwhile. */
  async function deny() {
    const count = answers.current;
    const newest = await newestIdea(idea);
    if (count < answers.current) return;
    setDenied(false);
    if (!newest) return;
    if (!hasLaterAnswers(newest.cycle)) {
      markAsLearned(newest);
      return;
    }
    showAlert(formatMessage(messages.alertTitle), formatMessage(messages.alertMessage), [
      { text: formatMessage(messages.alertCancel), style: 'cancel' },
      { text: formatMessage(messages.alertProceed), onPress: () => markAsLearned(newest) },
    ]);
  }

  function answer(key: string) {
    answers.current += 1;
    setDenied(key !== 'yes');
    if (key === 'yes') write({ cycle: { verify: true } });
    else void deny();
  }

  const learned = {
    key: 'item2',
    title: formatMessage(messages.learnQuestion),
    text: expandLearn ?? '',
    disabled: isLocked,
    onPress: () =>
      openQuestion({
        title: formatMessage(messages.learnQuestion),
        placeholder: formatMessage(messages.placeholder),
        mainActionText: formatMessage(messages.saveAction),
        answer: expandLearn,
        save: (text) => write({ cycle: { expandLearn: text } }),
      }),
  };

  function finish() {
    write({ finishedAt: new Date().toISOString() });
    setFinishing(true);
  }

  function startAnother() {
    setFinishing(false);
    navigation.goBack();
    navigation.navigate('CreateTesk');
  }

  function goHome() {
    setFinishing(false);
    navigation.navigate('Home');
  }

  return (
    <>
      {!readOnly && !isReady && (
        <InfoBanner
          icon="error-outline"
          message={formatMessage(messages.missingFieldsMessage)}
          actions={[
            { text: formatMessage(messages.missingFieldsAction), onPress: () => changeTab(1) },
          ]}
        />
      )}
      <StageItemList
        items={[
          {
            key: 'item1',
            label: formatMessage(isComplete ? messages.complete : messages.inProgress),
            stageComplete: isComplete,
            title: formatMessage(messages.experimentQuestion),
            radioGroup: [
              { key: 'yes', title: formatMessage(messages.yes) },
              { key: 'no', title: formatMessage(messages.no) },
            ],
            checkValue: isDenied || isAnswered ? (verify && !isDenied ? 'yes' : 'no') : undefined,
            disabled: isLocked,
            onPress: answer,
          },
          ...(isAnswered && !verify ? [learned] : []),
        ]}
      />
      {!verify && !!expandLearn && (
        <Button
          fluid
          title={formatMessage(messages.finishAction)}
          disabled={readOnly}
          onPress={finish}
        />
      )}
      <AlertModal
        visible={isFinishing}
        centerContent
        svgImage={<CheckStageIllustration />}
        title={formatMessage(messages.modalTitle)}
        message={formatMessage(messages.modalMessage)}
        buttons={[
          { text: formatMessage(messages.no), isCancel: true, onPress: goHome },
          { text: formatMessage(messages.yes), onPress: startAnother },
        ]}
      />
    </>
  );
});
