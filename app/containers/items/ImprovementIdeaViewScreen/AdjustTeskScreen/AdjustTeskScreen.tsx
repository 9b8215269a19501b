import { useState } from 'react';
import { useIntl } from 'react-intl';

import { AlertModal } from 'app/components/AlertModal/AlertModal';
import { Chips } from 'app/components/Chips/Chips';
import { InfoBanner } from 'app/components/InfoBanner/InfoBanner';
import { SwitchRow } from 'app/components/SwitchRow/SwitchRow';
import { StageItemList } from 'app/containers/items/StageItemList/StageItemList';
import { CompletedCelebrationIllustration } from 'app/illustrations/CompletedCelebrationIllustration';
import { updateIdea } from 'app/services/updateIdea';

import { IdeaPhotos } from '../IdeaPhotos';
import { isAdjustComplete, isReadyForAdjustStage, isVerifyAnswered } from '../stages';
import type { StageTabProps } from '../types';
import { useTextQuestion } from '../useTextQuestion';
import { withIdea } from '../withIdea';
import { messages } from './messages';
import { useSuggestions } from './useSuggestions';

const REVIEW_TAB = 4;
const COMPLETED = 2;

/** How the solution is made to last and where else it may help, until the idea is carried out. */
export const AdjustTeskScreen = withIdea<StageTabProps>(function AdjustTeskScreen({
  idea,
  readOnly,
  changeTab,
}) {
  const { formatMessage } = useIntl();
  const openQuestion = useTextQuestion();
  const suggestions = useSuggestions(idea, formatMessage(messages.tagsScreenTitle));
  const [isCelebrating, setCelebrating] = useState(false);
  const { cycle } = idea;
  const isComplete = isAdjustComplete(idea);
  const disabled = readOnly || !isReadyForAdjustStage(idea);
  const report = {
    cycle: 'expand',
    isNewCycleStep: !cycle.expandSustain && !cycle.expandPhoto && !cycle.reviewImplemented,
  };

  const editSolution = () =>
    openQuestion({
      title: formatMessage(messages.solution_question),
      placeholder: formatMessage(messages.solution_question_placeholder),
      mainActionText: formatMessage(messages.save_action),
      answer: cycle.expandSustain,
      save: (text) =>
        updateIdea(
          idea,
          { cycle: { expandSustain: text } },
          { ...report, change: 'expandSustain', isFirstInput: !cycle.expandSustain },
        ),
    });

  const editReasonToNotImplement = () =>
    openQuestion({
      title: formatMessage(messages.reviewNotImplementedExplanationLabel),
      placeholder: formatMessage(messages.reviewNotImplementedExplanationPlaceholder),
      mainActionText: formatMessage(messages.save_action),
      answer: cycle.reviewNotImplementedExplanation,
      save: (text) => updateIdea(idea, { cycle: { reviewNotImplementedExplanation: text } }),
    });

  const isCompleted = cycle.reviewImplemented === COMPLETED;

  function toggleCompleted() {
    updateIdea(idea, { cycle: { reviewImplemented: isCompleted ? null : COMPLETED } });
    setCelebrating(!isCompleted);
  }

  function goToReview() {
    setCelebrating(false);
    changeTab(REVIEW_TAB);
  }

  return (
    <>
      {!readOnly && !isVerifyAnswered(idea) && (
        <InfoBanner
          icon="error-outline"
          message={formatMessage(messages.missing_fields_validation)}
          actions={[
            {
              text: formatMessage(messages.missingFieldsActionValidation),
              onPress: () => changeTab(2),
            },
          ]}
        />
      )}
      <StageItemList
        items={[
          {
            key: 'solution',
            label: formatMessage(isComplete ? messages.complete : messages.in_progress),
            stageComplete: isComplete,
            title: formatMessage(messages.solution_question),
            text: cycle.expandSustain ?? '',
            disabled,
            onPress: editSolution,
          },
          {
            key: 'reviewNotImplementedExplanation',
            title: formatMessage(messages.reviewNotImplementedExplanationLabel),
            text: cycle.reviewNotImplementedExplanation ?? '',
            disabled,
            onPress: editReasonToNotImplement,
          },
          {
            key: 'suggestion',
            title: formatMessage(messages.suggestTitle),
            renderValue: suggestions.names.length > 0 && <Chips values={suggestions.names} />,
            disabled,
            onPress: suggestions.edit,
          },
          {
            key: 'completed',
            renderValue: (
              <SwitchRow
                title={formatMessage(messages.completeTeskLabel)}
                value={isCompleted}
                disabled={disabled}
                onValueChange={toggleCompleted}
              />
            ),
            disabled,
          },
        ]}
      />
      <IdeaPhotos
        idea={idea}
        field="expandPhotos"
        readOnly={disabled}
        report={{ ...report, isFirstInput: !cycle.expandPhotos }}
      />
      <AlertModal
        visible={isCelebrating}
        centerContent
        svgImage={<CompletedCelebrationIllustration />}
        title={formatMessage(messages.completedTeskDialogTitle)}
        message={formatMessage(messages.completedTeskDialogMessage)}
        buttons={[
          {
            text: formatMessage(messages.completedTeskDialogCloseButton),
            isCancel: true,
            onPress: () => setCelebrating(false),
          },
          { text: formatMessage(messages.completedTeskDialogOkButton), onPress: goToReview },
        ]}
      />
    </>
  );
});
