import { StyleSheet, View } from 'react-native';

import { Icon } from 'app/components/Icon/Icon';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

const COLOR = Theming.color.blue[300];

/** An answer that was given. */
export const ChecklistResponseLine = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <Icon family="community" name="card-text-outline" size={16} color={COLOR} />
    <Typography scale={SCALES.BODY2} color={COLOR} style={styles.text}>
      {text}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Layout.scalableHeight(8), opacity: 0.7 },
  text: { flex: 1 },
});
