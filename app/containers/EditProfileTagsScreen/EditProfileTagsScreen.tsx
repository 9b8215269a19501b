/*
 * Opens the tag picker with what the route's parameters offer and have selected. Nothing is stored
 * here: applying hands the selection to the function that the opener passed in, then closes this
 * screen.
 */
import { useIntl } from 'react-intl';

import { TagsScreen } from 'app/containers/TagsScreen/TagsScreen';
import type { TagsSelection } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.ProfileTags', { applyButton: 'Apply' });

export function EditProfileTagsScreen({
  navigation,
}: {
  navigation: Navigation<'EditProfileTags'>;
}) {
  const { formatMessage } = useIntl();
  const { siteAttributes, selectedSiteAttributes, onApply } = navigation.state.params;
  return (
    <TagsScreen
      siteAttributes={siteAttributes}
      selectedSiteAttributes={selectedSiteAttributes}
      editChoiceRouteName="EditProfileTagsLevel"
      mainActionText={formatMessage(messages.applyButton)}
      onSave={(selection: TagsSelection) => {
        // The opener receives the selection before the screen goes, so it can already hold the new
        // tags when it is shown again.
        onApply(selection);
        navigation.pop();
      }}
    />
  );
}
