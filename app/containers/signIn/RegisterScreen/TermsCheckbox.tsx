import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Checkbox } from 'app/components/Checkbox/Checkbox';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { openTermsOfServicePage } from 'app/utils/legalPages';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

/** The link stands beside the box, not in it: a screen reader reaches nothing inside a control. */
export function TermsCheckbox(box: { checked: boolean; onChange: () => void }) {
  const { formatMessage } = useIntl();
  const intro = formatMessage(messages.termsOfServiceIntro);
  const terms = formatMessage(messages.termsOfServiceCTA);
  return (
    <View style={styles.row}>
      <Checkbox {...box} text="" accessibilityLabel={`${intro} ${terms}`} />
      <View style={styles.texts}>
        <Touchable {...ONLY_FOR_FINGERS} style={styles.text} onPress={box.onChange}>
          <Typography scale={SCALES.BODY2} color={Theming.color.white}>
            {intro}
          </Typography>
        </Touchable>
        <Touchable role="link" style={styles.text} onPress={() => void openTermsOfServicePage()}>
          <Typography scale={SCALES.BODY2} color={Theming.color.blue[200]} style={styles.link}>
            {terms}
          </Typography>
        </Touchable>
      </View>
    </View>
  );
}

// The box bears the whole sentence as its name.
const ONLY_FOR_FINGERS = { accessible: false, tabIndex: -1, 'aria-hidden': true } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Layout.scalableWidth(8) },
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: Layout.scalableHeight(4),
  },
  text: { paddingVertical: Layout.scalableHeight(6) },
  link: { textDecorationLine: 'underline' },
});
