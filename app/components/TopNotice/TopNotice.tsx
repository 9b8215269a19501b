import { StyleSheet, View } from 'react-native';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { useAnnouncement } from 'app/platform/announcement';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  /** An empty one shows nothing. */
  text: string | false | undefined;
  /** Lies over the header for a moment, so that nothing moves below the finger. */
  isPassing?: boolean;
}

/** What keeps somebody from going on, told across the top of the page. */
export function TopNotice({ text, isPassing = false }: Props) {
  useAnnouncement(text);
  if (!text) return null;
  return (
    <View style={isPassing && styles.layer}>
      <View role="alert" style={[styles.notice, isPassing && styles.passing]}>
        <Typography scale={SCALES.LABEL} color={Theming.color.white} textAlign="center">
          {text}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(8),
    backgroundColor: Theming.color.red[300],
  },
  layer: { zIndex: 2 },
  passing: {
    position: 'absolute',
    width: '100%',
    minHeight: Layout.scalableHeight(56), // as high as the header
    justifyContent: 'center',
    backgroundColor: Theming.color.blue[300],
  },
});
