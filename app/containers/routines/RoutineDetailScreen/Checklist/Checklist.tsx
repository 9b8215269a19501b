import { FlatList, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import type { ChecklistItem } from 'app/data/checklists/types';
import type { Read } from 'app/data/framework';
import type { Routine } from 'app/data/routines/types';
import { typeface } from 'app/platform/fonts';
import { showPlatformToast } from 'app/platform/toast';
import { itemsOf } from 'app/services/ownAnswers';
import { useRoutinePermissions } from 'app/services/permissions/permissionHooks';
import { updateRoutine } from 'app/services/updateRoutine';
import { Layout } from 'app/utils/layout';

import { BottomButton } from '../BottomButton';
import { FindingComposer } from '../FindingComposer';
import { trackCompletion } from '../trackCompletion';
import { ChecklistItemCard } from './ChecklistItemCard';
import { messages } from './messages';
import { checklistResponseOf } from './responses';
import type { OwnAnswers } from './useAnswers';

interface Props {
  routine: Read<Routine>;
  own: OwnAnswers;
  isShown: boolean;
}

/** The questions of a routine. Answers are saved when it is completed, and again after changes. */
export function Checklist({ routine, own, isShown }: Props) {
  const { formatMessage } = useIntl();
  const permissions = useRoutinePermissions(routine.id);
  const { answers, isEditedAgain, editAgain, shownAnswerTo, answer, handOver } = own;
  const isCompleted = routine.status === 'completed';
  const isEditing = !isCompleted || isEditedAgain;
  const readOnly = !isEditing || !permissions.edit;

  function save() {
    const checklistResponse = checklistResponseOf(routine, answers);
    handOver();
    updateRoutine(routine, { status: 'completed', checklistResponse });
    trackCompletion(routine, checklistResponse !== null);
  }

  return (
    <View style={styles.tab}>
      <FlatList
        data={itemsOf(routine)}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.items}
        renderItem={({ item }) => (
          <Question
            item={item}
            response={shownAnswerTo(item)}
            readOnly={readOnly}
            onAnswer={answer}
          />
        )}
        ListFooterComponent={
          !isCompleted && permissions.complete ? (
            <Button fluid title={formatMessage(messages.completeRoutineButton)} onPress={save} />
          ) : null
        }
      />
      {isCompleted && permissions.edit && (
        <BottomButton
          title={formatMessage(
            isEditing ? messages.saveResponsesButton : messages.editResponsesButton,
          )}
          onPress={isEditing ? save : editAgain}
        />
      )}
      <FindingComposer
        isShown={isShown}
        tab="checklist"
        isClosing={isCompleted}
        onCreateSuccess={() =>
          showPlatformToast({
            message: formatMessage(messages.findingCreatedMessage),
            position: Layout.scalableHeight(48),
            duration: 3500,
            textStyle: styles.toast,
          })
        }
      />
    </View>
  );
}

interface QuestionProps {
  item: Read<ChecklistItem>;
  response: ChecklistItem['response'];
  readOnly: boolean;
  onAnswer: (item: Read<ChecklistItem>, response: ChecklistItem['response']) => void;
}

/** Drawn anew only with another answer. */
const Question = ({ item, response, readOnly, onAnswer }: QuestionProps) => (
  <ChecklistItemCard
    item={{ ...item, response }}
    readOnly={readOnly}
    onChange={(next) => onAnswer(item, next)}
  />
);

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  tab: { flex: 1 },
  items: { gap, padding: gap },
  toast: { ...typeface('Inter-Regular'), fontSize: Layout.scalableHeight(14) },
});
