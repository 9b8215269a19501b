import { useIntl } from 'react-intl';

import { InfoBanner } from 'app/components/InfoBanner/InfoBanner';
import { StageItemList } from 'app/containers/items/StageItemList/StageItemList';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { updateIdea } from 'app/services/updateIdea';
import { messageScope } from 'app/utils/messages';

import { IdeaPhotos } from '../IdeaPhotos';
import { hasCoach, isPlanComplete, isReadyForCheckStage } from '../stages';
import type { StageTabProps } from '../types';
import { useTextQuestion } from '../useTextQuestion';
import { withIdea } from '../withIdea';

const messages = messageScope('tovima.containers.DoTeskScreen', {
  labelInProgress: 'In Progress',
  labelComplete: 'Stage complete',
  title: 'What did you do?',
  missingFieldsMessage: 'To begin this stage of the Tesk you need to add a Coach.',
  missingFieldsAction: 'Add Coach',
  missingFieldsActionValidation: 'Review',
  save: 'Save',
  placeholder:
    'Run a small experiment to validate your idea or part of it. Can you make a ridiculously simple prototype or simulation? Trying is cheaper than analyzing!',
  missingFieldsMessageValidation: {
    id: 'missing_fields_validation',
    text: 'Missing Fields: To continue with this stage fill the incomplete fields in the last stage.',
  },
});

interface Props extends StageTabProps {
  canSkipCoachValidation: boolean;
}

/** How the idea was tried out. */
export const DoTeskScreen = withIdea<Props>(function DoTeskScreen({
  idea,
  readOnly,
  changeTab,
  canSkipCoachValidation,
}) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const openQuestion = useTextQuestion();
  const needsCoach = !canSkipCoachValidation && !hasCoach(idea);
  const needsPlan = !isPlanComplete(idea);
  const isLocked = readOnly || needsCoach || needsPlan;
  const isComplete = isReadyForCheckStage(idea);
  const { experimentDone, experimentPhotos } = idea.cycle;
  const report = {
    cycle: 'experiment',
    isNewCycleStep: (experimentDone ?? null) === null && !experimentPhotos?.length,
  };

  const editExperiment = () =>
    openQuestion({
      title: formatMessage(messages.title),
      placeholder: formatMessage(messages.placeholder),
      mainActionText: formatMessage(messages.save),
      answer: experimentDone,
      save: (text) =>
        updateIdea(
          idea,
          { cycle: { experimentDone: text } },
          { ...report, change: 'experimentDone', isFirstInput: !experimentDone },
        ),
    });

  return (
    <>
      {!readOnly && needsCoach && (
        <InfoBanner
          icon="person-add"
          message={formatMessage(messages.missingFieldsMessage)}
          actions={[
            {
              text: formatMessage(messages.missingFieldsAction),
              onPress: () => navigation.navigate('AddImprovementIdeaTeam', { tabIndex: 0 }),
            },
          ]}
        />
      )}
      {!readOnly && needsPlan && (
        <InfoBanner
          icon="error-outline"
          message={formatMessage(messages.missingFieldsMessageValidation)}
          actions={[
            {
              text: formatMessage(messages.missingFieldsActionValidation),
              onPress: () => changeTab(0),
            },
          ]}
        />
      )}
      <StageItemList
        items={[
          {
            key: '1',
            label: formatMessage(isComplete ? messages.labelComplete : messages.labelInProgress),
            stageComplete: isComplete,
            title: formatMessage(messages.title),
            text: experimentDone,
            disabled: isLocked,
            onPress: editExperiment,
          },
        ]}
      />
      <IdeaPhotos
        idea={idea}
        field="experimentPhotos"
        readOnly={isLocked}
        report={{ ...report, isFirstInput: false }}
      />
    </>
  );
});
