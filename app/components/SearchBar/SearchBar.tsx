import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextInput, type ViewStyle } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import { Input } from 'app/components/Input/Input';
import { Touchable } from 'app/components/Touchable/Touchable';
import { dismissKeyboard } from 'app/platform/keyboard';
import { Layout } from 'app/utils/layout';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  onChangeSearchTerm: (term: string) => void;
  /** What the owner searches for now. The input starts with it and then keeps its own text. */
  searchTerm?: string;
  showFilters?: boolean;
  onGoToFilters?: (() => void) | null;
  style?: StyleProp<ViewStyle>;
}

const PAUSE_MS = 500;
const { ui, white } = Theming.color;

/** Reports what is typed once per pause, so that its owner filters or asks once, not at every key. */
export function SearchBar({
  onChangeSearchTerm,
  searchTerm = '',
  showFilters = false,
  onGoToFilters,
  style,
}: Props) {
  const { formatMessage } = useIntl();
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(searchTerm);
  const reportAfter = useDelayedReport(onChangeSearchTerm);
  const placeholder = formatMessage(sharedMessages.search);

  const change = (changed: string, delay: number) => {
    setText(changed);
    reportAfter(delay, changed);
  };

  const isCleared = useRef(false);
  const clear = () => {
    isCleared.current = true;
    change('', 0);
  };
  // The button that had the focus is about to go.
  useLayoutEffect(() => {
    if (isCleared.current) input.current?.focus();
    isCleared.current = false;
  });

  return (
    <View style={[styles.bar, style]}>
      <Icon family="community" name="magnify" size={24} color={ui[800]} />
      <Input
        ref={input}
        role="searchbox"
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={ui[600]}
        autoCorrect={false}
        // A browser selects a moment later, by then perhaps the first new letter.
        selectTextOnFocus={text !== ''}
        returnKeyType="search"
        value={text}
        onChangeText={(typed) => change(typed, PAUSE_MS)}
        onSubmitEditing={dismissKeyboard}
        style={styles.input}
      />
      {searchTerm !== '' && (
        <Touchable
          withFeedback
          hitSlop={Layout.touchableHitSlop}
          aria-label={formatMessage(messages.clear)}
          onPress={clear}
          style={styles.clear}
        >
          <Icon family="community" name="close-circle" size={24} color={ui[500]} />
        </Touchable>
      )}
      {showFilters && (
        <Touchable
          withFeedback
          hitSlop={Layout.touchableHitSlop}
          aria-label={formatMessage(messages.filters)}
          onPress={() => onGoToFilters?.()}
          style={styles.filters}
        >
          <Icon family="community" name="tune" size={24} color={ui[800]} />
        </Touchable>
      )}
    </View>
  );
}

/** One timer for the bar's life: a new term takes the place of one that wasn't reported yet. */
function useDelayedReport(report: (term: string) => void) {
  const latest = useRef(report);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = report;
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  return (delay: number, term: string) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current(term), delay);
  };
}

const styles = StyleSheet.create({
  bar: {
    height: Layout.scalableHeight(56),
    paddingHorizontal: Layout.scalableWidth(12),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: white,
  },
  input: {
    flex: 1,
    alignSelf: 'stretch', // the whole height of the bar takes the finger
    minHeight: Layout.scalableHeight(18),
    marginLeft: Layout.scalableWidth(16),
    padding: 0,
    fontSize: Layout.scalableHeight(14),
    lineHeight: Layout.scalableHeight(17),
  },
  clear: { marginLeft: Layout.scalableWidth(8) },
  filters: { marginLeft: Layout.scalableWidth(12) },
});
