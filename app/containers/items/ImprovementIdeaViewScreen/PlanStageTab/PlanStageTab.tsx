import { useIntl } from 'react-intl';

import { CategoryChips } from 'app/components/Chips/CategoryChips';
import { StageItemList } from 'app/containers/items/StageItemList/StageItemList';
import { idOf } from 'app/data/framework';
import { currentTeskSelector } from 'app/data/tesks/selectors';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { updateIdea } from 'app/services/updateIdea';
import { getStore } from 'app/state/store';
import { messageScope } from 'app/utils/messages';
import type { Category } from 'app/utils/types';

import { IdeaPhotos } from '../IdeaPhotos';
import { isPlanComplete } from '../stages';
import type { StageTabProps } from '../types';
import { useTextQuestion } from '../useTextQuestion';
import { withIdea, type Idea } from '../withIdea';

const messages = messageScope('tovima.containers.TezkViewScreen.plan', {
  problem: 'What’s the problem?',
  problemPlaceholder:
    'This is a clear concise description of the issue(s) that need(s) to be addressed by a problem solving team. A problem well stated is half solved',
  idea: 'What’s the idea?',
  ideaPlaceholder:
    'How can you reduce, eliminate or prevent the problem? Can you tackle the root cause? What can be a good first step to making progress?',
  result: 'What’s the expected result?',
  resultPlaceholder:
    'What do you expect will happen if you implement your idea? Describe the benefit or improvement you could achieve. Can you try to quantify it?',
  inProgress: 'In progress',
  complete: 'Stage complete',
  category: 'Choose categories',
  categoryScreenTitle: 'Category',
  next: 'Next',
  save: 'Save',
});

/** On a first pass the editor walks through them in this order. */
const QUESTIONS = [
  { field: 'relateProblem', title: messages.problem, placeholder: messages.problemPlaceholder },
  { field: 'relateIdea', title: messages.idea, placeholder: messages.ideaPlaceholder },
  { field: 'relateResult', title: messages.result, placeholder: messages.resultPlaceholder },
] as const;

/** What an idea starts from. */
export const PlanStageTab = withIdea<StageTabProps>(function PlanStageTab({ idea, readOnly }) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const openQuestion = useTextQuestion();
  const isComplete = isPlanComplete(idea);
  const categories = [...new Set(idea.categories)];

  function ask(asked: Idea, index: number) {
    const { field, title, placeholder } = QUESTIONS[index]!;
    const answer = asked.cycle[field];
    const isLastStep = !!answer || index === QUESTIONS.length - 1;
    openQuestion({
      title: formatMessage(title),
      placeholder: formatMessage(placeholder),
      mainActionText: formatMessage(isLastStep ? messages.save : messages.next),
      answer,
      save(text) {
        const isFirstInput = (answer ?? null) === null;
        const change = { ...reportOf(asked), change: field, isFirstInput };
        updateIdea(asked, { cycle: { [field]: text } }, change);
      },
      next: isLastStep
        ? undefined
        : () => ask(currentTeskSelector(getStore().getState()) ?? asked, index + 1),
    });
  }

  function chooseCategories() {
    const close = () => navigation.pop();
    const save = (chosen: Category[]) => {
      updateIdea(idea, { categories: chosen }, { ...reportOf(idea), change: 'changeBenefits' });
      close();
    };
    navigation.navigate('EditImprovementIdeaCategoriesProperty', {
      title: formatMessage(messages.categoryScreenTitle),
      mainActionText: formatMessage(messages.save),
      sites: [idOf(idea.site) ?? []].flat(),
      initialValue: categories,
      mainActionOnPress: save,
      onSave: save,
      onClose: close,
    });
  }

  return (
    <>
      <StageItemList
        items={[
          ...QUESTIONS.map(({ field, title }, index) => ({
            key: String(index + 1),
            ...(index === 0 && {
              label: formatMessage(isComplete ? messages.complete : messages.inProgress),
              stageComplete: isComplete,
            }),
            title: formatMessage(title),
            text: idea.cycle[field],
            disabled: readOnly,
            onPress: () => ask(idea, index),
          })),
          {
            key: '4',
            title: formatMessage(messages.category),
            renderValue: categories.length > 0 && <CategoryChips categories={categories} />,
            disabled: readOnly,
            onPress: chooseCategories,
          },
        ]}
      />
      <IdeaPhotos idea={idea} field="relatePhotos" readOnly={readOnly} report={reportOf(idea)} />
    </>
  );
});

/** Analytics counts a plan as begun with its first text, whatever was chosen or photographed. */
const reportOf = ({ cycle }: Idea) => ({
  cycle: 'relate',
  isFirstInput: true,
  isNewCycleStep: !cycle.relateProblem && !cycle.relateIdea && !cycle.relateResult,
});
