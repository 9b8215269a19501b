import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { languageName } from 'app/utils/languageName';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.components.TranslatedContentIndicator', {
  translatedTitle: 'Translated from {language}',
});

/** Tells that an item isn't shown in its own words, and which language those are in. */
export function TranslatedContentIndicator({ originalLanguage = '' }) {
  const intl = useIntl();
  const language = languageName(intl, originalLanguage);
  return (
    <View style={styles.bar}>
      <Typography scale={SCALES.LABEL} color={Theming.color.white} textAlign="center">
        {intl.formatMessage(messages.translatedTitle, { language })}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: Layout.scalableHeight(16),
    paddingVertical: Layout.scalableHeight(8),
    backgroundColor: Theming.color.blue[300],
  },
});
