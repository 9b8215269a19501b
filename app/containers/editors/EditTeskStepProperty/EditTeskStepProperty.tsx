import { useEffect, useRef, type RefObject } from 'react';
import { ScrollView, StyleSheet, type TextInput } from 'react-native';
import { useIntl } from 'react-intl';

import { Header } from 'app/components/Header/Header';
import type { MaterialGlyph } from 'app/components/Icon/Icon';
import { KeyboardAvoidingContainer } from 'app/components/KeyboardAvoidingContainer/KeyboardAvoidingContainer';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { TextArea } from 'app/components/TextArea/TextArea';
import { TopNotice } from 'app/components/TopNotice/TopNotice';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { UserPicture } from 'app/components/UserPicture/UserPicture';
import type { MediaObject } from 'app/data/photos/types';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { BottomBar, type BottomBarProps } from './BottomBar';
import { messages } from './messages';
import { PictureStrip, type PictureStripProps } from './PictureStrip';

/** The connectivity indicator takes this much of the screen. */
const OFFLINE_KEYBOARD_VERTICAL_OFFSET = Layout.scalableHeight(30) + Layout.statusBarHeight;

interface Props extends BottomBarProps, PictureStripProps {
  title: string;
  icon?: MaterialGlyph;
  onLeftPress: () => void;
  mainActionText: string;
  mainActionDisabled?: boolean;
  onRightPress: () => void;
  value?: string;
  placeholder?: string;
  onChangeText: (text: string) => void;
  onBlur?: (() => void) | null;
  /** What is wrong with the text. */
  problem?: string | false;
  /** Who writes. */
  userImage?: MediaObject | string | null;
  isOffline?: boolean;
  /** For an owner that leads back to the text. */
  inputRef?: RefObject<TextInput | null>;
}

/** A page for one longer text of an item; its owner holds the text. */
export function EditTeskStepProperty({
  title,
  icon = 'close',
  onLeftPress,
  mainActionText,
  mainActionDisabled = false,
  onRightPress,
  value = '',
  placeholder,
  maxLength = null,
  onChangeText,
  onBlur,
  problem,
  userImage,
  isOffline = false,
  inputRef,
  images = [],
  onRemoveImage,
  onImagePress,
  ...bar
}: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  const ownRef = useRef<TextInput>(null);
  const input = inputRef ?? ownRef;
  const isConfirming = useRef(false);
  const character = invalidCharacter(value);
  useSystemBars();

  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), 400);
    return () => clearTimeout(timer);
  }, [input]);

  /** Once the page closes, or is about to, another press would close the one below it. */
  const isLeaving = () => isConfirming.current || !navigation.isFocused();

  function goBack() {
    if (isLeaving()) return;
    onLeftPress();
    setTimeout(() => input.current?.blur(), 0);
  }

  /** The keyboard closes first. */
  function confirm() {
    if (isLeaving()) return;
    isConfirming.current = true;
    input.current?.blur();
    setTimeout(() => {
      isConfirming.current = false;
      onRightPress();
    }, 200);
  }

  return (
    <SafeAreaContainer style={styles.page}>
      <KeyboardAvoidingContainer
        keyboardVerticalOffset={isOffline ? OFFLINE_KEYBOARD_VERTICAL_OFFSET : 0}
      >
        <TopNotice
          text={
            character
              ? formatMessage(messages.invalidCharacterError, { invalidCharacter: character })
              : problem
          }
        />
        <Header
          title={title}
          backgroundColor={Theming.color.white}
          leftIconName={icon}
          onLeftPress={goBack}
          mainActionText={mainActionText}
          rightPressDisabled={mainActionDisabled || !!character}
          onRightPress={confirm}
        />
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.scroll}>
          <TextArea
            nativeTextInputRef={input}
            aria-label={placeholder || title}
            leftImage={userImage ? <UserPicture photo={userImage} size={24} /> : null}
            value={value}
            placeholder={placeholder}
            maxLength={maxLength}
            onChangeText={onChangeText}
            onBlur={onBlur}
          />
          <PictureStrip images={images} onRemoveImage={onRemoveImage} onImagePress={onImagePress} />
        </ScrollView>
        <BottomBar {...bar} length={value.length} maxLength={maxLength} />
      </KeyboardAvoidingContainer>
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theming.color.white },
  scroll: { flex: 1 },
});
