/*
 * Shows the shared tags screen for a challenge, filled from the route parameters, and hands the
 * new selection to the `onApply` that came with them. It stores nothing itself.
 */
import { useIntl } from 'react-intl';

import { TagsScreen } from 'app/containers/TagsScreen/TagsScreen';
import type { TagsSelection } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.ChallengeSettingsTags', { applyButton: 'Apply' });

export function ChallengeSettingsTags({
  navigation,
}: {
  navigation: Navigation<'ChallengeSettingsTags'>;
}) {
  const { formatMessage } = useIntl();
  // Read without defaults, so whoever opens this route has to pass them.
  const { siteAttributes, selectedSiteAttributes, onApply } = navigation.state.params;
  return (
    <TagsScreen
      siteAttributes={siteAttributes}
      selectedSiteAttributes={selectedSiteAttributes}
      editChoiceRouteName="ChallengeSettingsTagsEdit"
      mainActionText={formatMessage(messages.applyButton)}
      onSave={(selection: TagsSelection) => {
        // The opener gets the selection before the screen closes. Going back by other means does
        // not run this callback.
        onApply(selection);
        navigation.goBack();
      }}
    />
  );
}
