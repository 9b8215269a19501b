import { useRef, useState, type ComponentType } from 'react';
import { useIntl } from 'react-intl';

import {
  BottomSheetMenu,
  type BottomSheetMenuOption,
} from 'app/components/BottomSheetMenu/BottomSheetMenu';
import { dismissKeyboard } from 'app/platform/keyboard';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';
import { wrapScreen } from 'app/utils/wrapScreen';

import { messages } from './messages';

interface Answers {
  onSave?: () => void;
  onDiscard?: () => void;
}

export interface InjectedProps {
  /** Asks what to do with unsaved changes; closing the question runs neither answer. */
  showDiscardChangesConfirmation: (answers: Answers) => void;
}

/** Lets an editing screen ask before it is left with unsaved changes. */
export function withDiscardChangesConfirmation<Props extends object>(
  Screen: ComponentType<Props & InjectedProps>,
) {
  function WithDiscardChangesConfirmation(props: Props) {
    const { formatMessage } = useIntl();
    const [isConfirmationVisible, setIsConfirmationVisible] = useState(false);
    const answers = useRef<Answers>({});

    const showDiscardChangesConfirmation = (given: Answers) => {
      dismissKeyboard();
      answers.current = given;
      setIsConfirmationVisible(true);
    };
    const close = () => {
      answers.current = {};
      setIsConfirmationVisible(false);
    };
    const answer = (name: keyof Answers) => () => {
      answers.current[name]?.();
      close();
    };

    const options: BottomSheetMenuOption[] = [
      {
        key: 'discard',
        text: formatMessage(sharedMessages.discardChanges),
        leftIconName: 'delete-outline',
        iconColor: Theming.color.red[300],
        textColor: Theming.color.red[300],
        onPress: answer('onDiscard'),
      },
      {
        key: 'save',
        text: formatMessage(messages.saveChangesOptions),
        leftIconName: 'content-save',
        onPress: answer('onSave'),
      },
    ];
    return (
      <>
        <Screen {...props} showDiscardChangesConfirmation={showDiscardChangesConfirmation} />
        <BottomSheetMenu visible={isConfirmationVisible} options={options} closeCallback={close} />
      </>
    );
  }
  return wrapScreen(WithDiscardChangesConfirmation, Screen);
}
