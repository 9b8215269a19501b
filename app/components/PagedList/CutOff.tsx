import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { messages } from 'app/components/NotLoaded/messages';
import { RetryButton } from 'app/components/NotLoaded/RetryButton';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import type { usePages } from './usePages';

interface Props {
  pages: Pick<ReturnType<typeof usePages>, 'isCutOff' | 'isLoading' | 'retry'> & {
    rows: readonly unknown[];
  };
}

/** Ends the rows of a list that would go on if its next page could be had. */
export function CutOff({ pages: { isCutOff, isLoading, retry, rows } }: Props) {
  const { formatMessage } = useIntl();
  if (!isCutOff || rows.length === 0) return null;
  return (
    <View style={styles.end}>
      <Typography scale={SCALES.BODY2} color={Theming.color.ui[600]} textAlign="center">
        {formatMessage(messages.title)}
      </Typography>
      <RetryButton isBusy={isLoading} onRetry={retry} />
    </View>
  );
}

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({ end: { gap, padding: gap } });
