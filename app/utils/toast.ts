import { StyleSheet } from 'react-native';

import { showPlatformToast } from 'app/platform/toast';

import { Layout } from './layout';
import { Theming } from './theming';

interface Toast {
  message: string;
  place?: keyof typeof PLACES;
}

/** Distances from the top edge, or up from the bottom one. */
const PLACES = { top: 100, aboveBars: -100, bottom: -48 };

/** A short message near an edge, as a rule above what lies at the bottom. */
export function showToast({ message, place = 'aboveBars' }: Toast) {
  showPlatformToast({
    message,
    position: PLACES[place],
    duration: 3500,
    textStyle: styles.text,
    boxStyle: styles.box,
  });
}

const styles = StyleSheet.create({
  text: {
    color: Theming.color.white,
    fontFamily: 'Inter-Regular',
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
