import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { languageTable } from 'app/utils/languageTable';
import { Layout } from 'app/utils/layout';
import { messageScope, type MessageDescriptor } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.components.TranslatedContentIndicator', {
  translatedTitle: 'Translated from {language}',
});

const languages: Record<string, MessageDescriptor | undefined> = sharedMessages.languages;

/** Tells that an item isn't shown in its own words, and which language those are in. */
export function TranslatedContentIndicator({ originalLanguage = '' }) {
  const { formatMessage } = useIntl();
  const name = languages[originalLanguage];
  const language = name
    ? formatMessage(name)
    : (languageTable['language-names'][originalLanguage]?.[0] ?? originalLanguage);
  return (
    <View style={styles.bar}>
      <Typography scale={SCALES.LABEL} color={Theming.color.white} textAlign="center">
        {formatMessage(messages.translatedTitle, { language })}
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
