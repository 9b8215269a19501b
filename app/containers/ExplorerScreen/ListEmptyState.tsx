/*
 * Chooses the words for an empty list from three facts: whether the device is offline, whether
 * loading failed and whether a search is on. The first that holds wins, in that order, and being
 * offline has a layout of its own. What remains is the plain invitation to create something.
 */
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { EmptyState } from 'app/components/EmptyState/EmptyState';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { EmptyListIllustration } from 'app/illustrations/EmptyListIllustration';
import { useShallowEqualSelector } from 'app/state/hooks';
import { isOffline } from 'app/state/network/selectors';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

const messages = messageScope('tovima.containers.ExplorerScreen.ListEmptyState', {
  title: 'There is nothing to show yet',
  message: 'Start by creating a Tesk or participating in a Challenge',
  noMatchTitle: 'Sorry! No matches found',
  noMatchMessage: 'Try searching with other keywords',
  offlineTitle: 'Sorry! No matches found',
  offlineMessage:
    'No match found in local data.\nPlease connect your phone to Internet and try again.',
  errorTitle: 'This list could not be loaded',
  errorMessage: 'Please refresh it in a moment',
});

interface Props {
  /**
   * Compared with the empty string as it comes, so a term of mere spaces counts as a search.
   */
  searchTerm?: string;
  hasFailed?: boolean;
}

/** Stands in for a list of the explorer that has nothing to show, and says why. */
export function ListEmptyState({ searchTerm = '', hasFailed = false }: Props) {
  const { formatMessage } = useIntl();
  // The hook stands in the condition itself and thus runs on each render, as React requires; it
  // must not move behind a return. Being offline comes first because it also explains a failed
  // request.
  if (useShallowEqualSelector(isOffline)) {
    return (
      <EmptyState
        title={formatMessage(messages.offlineTitle)}
        message={formatMessage(messages.offlineMessage)}
      />
    );
  }
  // Failure goes before the search: if loading failed online while the user looked for 'pump', 'no
  // matches' would claim something that nobody has checked, so the error is shown. With the same
  // term and no failure, the no-match text appears.
  const [title, message] = hasFailed
    ? [messages.errorTitle, messages.errorMessage]
    : searchTerm !== ''
      ? [messages.noMatchTitle, messages.noMatchMessage]
      : [messages.title, messages.message];
  return (
    <View style={styles.area}>
      <EmptyListIllustration width={pictureSize} height={pictureSize} />
      <Typography scale={SCALES.SUBTITLE1} textAlign="center">
        {formatMessage(title)}
      </Typography>
      <Typography
        scale={SCALES.LABEL}
        color={Theming.color.ui[600]}
        textAlign="center"
        style={styles.message}
      >
        {formatMessage(message)}
      </Typography>
    </View>
  );
}

/**
 * One size for width and height, scaled by the layout helper; read only when the component
 * renders.
 */
const pictureSize = Layout.scalableHeight(155);

const styles = StyleSheet.create({
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Layout.scalableHeight(16),
    padding: Layout.scalableHeight(16),
  },
  message: { maxWidth: '50%' },
});
