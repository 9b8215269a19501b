import type { Ref } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type TextInput,
  type TextInputProps,
} from 'react-native';
import { useIntl } from 'react-intl';

import { Button } from 'app/components/Button/Button';
import { FootBar } from 'app/components/FootBar/FootBar';
import { Input } from 'app/components/Input/Input';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { useAnnouncement } from 'app/platform/announcement';
import { staysOpen } from 'app/platform/keyboard';
import { invalidCharacter } from 'app/utils/invalidCharacter';
import { Layout } from 'app/utils/layout';
import type { MessageDescriptor } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

interface Props extends Pick<TextInputProps, 'returnKeyType'> {
  ref?: Ref<TextInput>;
  placeholder: string;
  text: string;
  onChangeText: (text: string) => void;
  /** What keeps the text from being used. */
  problem?: string | false;
  /** Names the character that does. */
  invalidCharacterError: MessageDescriptor;
  buttonTitle: string;
  canPress: boolean;
  isBusy?: boolean;
  /** Of the button, and of the keyboard's key. */
  onPress: () => void;
}

const { blue, red } = Theming.color;

/** A line to write at the foot of a page, and the button that does something with it. */
export function InputBar({
  ref,
  placeholder,
  text,
  onChangeText,
  problem,
  invalidCharacterError,
  buttonTitle,
  canPress,
  isBusy = false,
  onPress,
  returnKeyType,
}: Props) {
  const { formatMessage } = useIntl();
  const character = invalidCharacter(text);
  const isDisabled = !canPress || isBusy || !!character;
  const press = () => {
    if (!isDisabled) onPress();
  };
  const problems = [
    problem,
    character && formatMessage(invalidCharacterError, { invalidCharacter: character }),
  ].flatMap((one) => one || []);
  useAnnouncement(problems.join('\n'));
  return (
    <FootBar>
      {problems.map((one) => (
        <Typography key={one} role="alert" scale={SCALES.LABEL} color={red[300]}>
          {one}
        </Typography>
      ))}
      <View style={styles.row}>
        <Input
          ref={ref}
          aria-label={placeholder}
          placeholder={placeholder}
          value={text}
          onChangeText={onChangeText}
          returnKeyType={returnKeyType}
          {...staysOpen}
          onSubmitEditing={press}
          style={styles.input}
        />
        {isBusy && <ActivityIndicator color={blue[300]} />}
        <Button
          title={buttonTitle}
          disabledColor={isDisabled}
          aria-disabled={isDisabled}
          onPress={press}
        />
      </View>
    </FootBar>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.scalableHeight(8) },
  input: {
    flex: 1,
    minHeight: Layout.scalableHeight(40),
    padding: 0,
    fontSize: Layout.scalableHeight(14),
  },
});
