import { StyleSheet } from 'react-native';

import { typeface } from 'app/platform/fonts';
import { showPlatformToast } from 'app/platform/toast';

import { Layout } from './layout';
import { Theming } from './theming';

/** A short message near the bottom edge, or higher up where something lies at the bottom. */
export function showToast({ message, isAtBottom }: { message: string; isAtBottom?: boolean }) {
  showPlatformToast({
    message,
    position: isAtBottom ? -48 : -100,
    duration: 3500,
    textStyle: styles.text,
    boxStyle: styles.box,
  });
}

const styles = StyleSheet.create({
  text: {
    color: Theming.color.white,
    ...typeface('Inter-Regular'),
    fontSize: 14,
    lineHeight: 16,
  },
  box: {
    alignItems: 'flex-start',
    borderRadius: 4,
    paddingHorizontal: 12,
    paddingVertical: 16,
    width: Layout.vw(90),
  },
});
