/*
 * Draws the consent row: a checkbox with the introductory words and beside it a link with the name
 * of the terms. The checked state belongs to the caller and changes through its onChange; the link
 * opens the terms page and leaves the box as it is.
 */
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
  // The sentence comes in two messages, and the box's accessibility label joins them again, so its
  // name is complete without the link.
  const intro = formatMessage(messages.termsOfServiceIntro);
  const terms = formatMessage(messages.termsOfServiceCTA);
  return (
    <View style={styles.row}>
      <Checkbox
        {...box}
        accessibilityLabel={`${intro} ${terms}`}
        text={intro}
        textColor={Theming.color.white}
      />
      <Touchable role="link" style={styles.link} onPress={() => void openTermsOfServicePage()}>
        <Typography scale={SCALES.BODY2} color={Theming.color.blue[200]} style={styles.linkText}>
          {terms}
        </Typography>
      </Touchable>
    </View>
  );
}

/**
 * The row wraps, so on a narrow screen the link moves below the box.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  link: {
    minHeight: Layout.scalableHeight(48),
    justifyContent: 'center',
    paddingHorizontal: Layout.scalableHeight(4),
  },
  linkText: { textDecorationLine: 'underline' },
});
