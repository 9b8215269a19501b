/*
 * Draws a centred picture with two lines of text for a search that found nobody. The wording comes
 * from the caller's `texts`, or from this folder's messages when none is given, and the typed
 * terms are filled into the second line.
 */
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { NoUserFoundIllustration } from 'app/illustrations/NoUserFoundIllustration';
import { Layout } from 'app/utils/layout';
import type { MessageDescriptor } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

import { messages } from './messages';

interface Props {
  /**
   * Reaches the second text under two placeholder names, `searchTerm` and `searchInputText`, so a
   * message may use either.
   */
  terms: string;
  /**
   * Replaces the default as a whole, so whoever passes it has to give both texts.
   */
  texts?: Record<'noResults' | 'searchTermNoResult', MessageDescriptor>;
}

/** In place of a list of people, when nobody matches what was typed. */
export function NobodyFound({ terms, texts = messages }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.nobody}>
      <NoUserFoundIllustration width={pictureSize} height={pictureSize} />
      <Typography scale={SCALES.SUBTITLE1} textAlign="center">
        {formatMessage(texts.noResults)}
      </Typography>
      <Typography scale={SCALES.BODY2} color={Theming.color.ui[600]} textAlign="center">
        {formatMessage(texts.searchTermNoResult, { searchTerm: terms, searchInputText: terms })}
      </Typography>
    </View>
  );
}

const gap = Layout.scalableHeight(8);
const pictureSize = Layout.scalableHeight(157);

const styles = StyleSheet.create({ nobody: { alignItems: 'center', gap, padding: 3 * gap } });
