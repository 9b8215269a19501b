import { StyleSheet } from 'react-native';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  /** An empty one shows nothing. */
  text: string | false | undefined;
  color?: string;
}

/** What keeps somebody from going on, told across the top of the page. */
export function TopNotice({ text, color = Theming.color.red[300] }: Props) {
  if (!text) return null;
  return (
    <Typography
      scale={SCALES.LABEL}
      color={Theming.color.white}
      textAlign="center"
      role="alert"
      style={[styles.notice, { backgroundColor: color }]}
    >
      {text}
    </Typography>
  );
}

const styles = StyleSheet.create({
  notice: {
    paddingHorizontal: Layout.scalableWidth(16),
    paddingVertical: Layout.scalableHeight(8),
  },
});
