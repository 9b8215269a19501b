import { useState } from 'react';

import { LoadingOverlay } from 'app/components/LoadingOverlay/LoadingOverlay';
import {
  withDiscardChangesConfirmation,
  type InjectedProps,
} from 'app/components/withDiscardChangesConfirmation/withDiscardChangesConfirmation';
import { EditTeskStepProperty } from 'app/containers/editors/EditTeskStepProperty/EditTeskStepProperty';
import type { EditLongTextParams } from 'app/services/navigation/editorParams';
import { joinTexts } from 'app/services/navigation/joinDraft';
import type { Navigation, RoutesWith } from 'app/services/navigation/types';
import { useDraft } from 'app/services/navigation/useDraft';
import { useWayBack } from 'app/services/navigation/useWayBack';
import { invalidCharacter } from 'app/utils/invalidCharacter';

type Props = {
  navigation: Navigation<RoutesWith<EditLongTextParams>>;
};

/** One longer text of an item. The same page may go on with the next question. */
export function EditTeskTextProperty({ navigation }: Props) {
  const { title, placeholder } = navigation.state.params;
  return <Question key={JSON.stringify([title, placeholder])} navigation={navigation} />;
}

const Question = withDiscardChangesConfirmation(function Question({
  navigation,
  showDiscardChangesConfirmation,
}: Props & InjectedProps) {
  const params = navigation.state.params;
  const { title = '', mainActionText = '', maxLength = null, mainActionOnPress } = params;
  const { item, placeholder, initialValue } = params;
  const [text, setText, initial, forget] = useDraft(
    `text ${title} ${placeholder}`,
    item,
    initialValue ?? '',
    { join: joinTexts },
  );
  const [isWaiting, setWaiting] = useState(false);
  const result = text.trim();
  const isDisabled = result === '' || result === initial;

  /** What the back end has to accept first may come back: the text waits for that. */
  async function handOver(take: typeof mainActionOnPress) {
    let taken = take(result);
    if (taken instanceof Promise) {
      setWaiting(true);
      taken = await taken.finally(() => setWaiting(false));
    }
    if (taken !== false) forget(); // the page may go on with the next question
  }

  /** A text that can't be saved keeps the editor open, where the warning tells why. */
  function saveAndClose() {
    if (!invalidCharacter(result)) void handOver(params.onSave ?? mainActionOnPress);
  }

  function leave() {
    if (isDisabled) params.closeActionOnPress();
    else {
      showDiscardChangesConfirmation({
        onSave: saveAndClose,
        onDiscard: params.closeActionOnPress,
      });
    }
  }
  useWayBack(navigation, leave, !isDisabled);

  return (
    <>
      <EditTeskStepProperty
        icon="arrow-back"
        title={title}
        placeholder={placeholder}
        mainActionText={mainActionText}
        mainActionDisabled={isDisabled}
        maxLength={maxLength}
        value={text}
        onChangeText={setText}
        onLeftPress={leave}
        onRightPress={() => void handOver(mainActionOnPress)}
      />
      <LoadingOverlay visible={isWaiting} text={title} />
    </>
  );
});
