import { useState } from 'react';
import { useIntl } from 'react-intl';

import { AlertModal } from 'app/components/AlertModal/AlertModal';
import { Button } from 'app/components/Button/Button';
import { InfoBanner } from 'app/components/InfoBanner/InfoBanner';
import { StageItemList } from 'app/containers/items/StageItemList/StageItemList';
import type { TeskUpdatePatch } from 'app/data/tesks/actions';
import { CheckStageIllustration } from 'app/illustrations/CheckStageIllustration';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { updateIdea } from 'app/services/updateIdea';

import {
  isCheckComplete,
  isReadyForCheckStage,
  isRelateStepCompleted,
  isVerifyAnswered,
} from '../stages';
import type { StageTabProps } from '../types';
import { useTextQuestion } from '../useTextQuestion';
import { withIdea } from '../withIdea';
import { messages } from './messages';
import { useVerdict } from './useVerdict';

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

  const { verdict, answer } = useVerdict(idea, write);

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
            checkValue: verdict,
            disabled: isLocked,
            onPress: (key: string) => answer(key === 'yes' ? 'yes' : 'no'),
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
