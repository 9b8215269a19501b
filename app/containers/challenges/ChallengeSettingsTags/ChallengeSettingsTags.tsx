import { FormTags } from 'app/containers/editors/TagsScreen/FormTags';
import type { Navigation } from 'app/services/navigation/types';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.ChallengeSettingsTags', { applyButton: 'Apply' });

export const ChallengeSettingsTags = ({
  navigation,
}: {
  navigation: Navigation<'ChallengeSettingsTags'>;
}) => (
  <FormTags
    params={navigation.state.params}
    editChoiceRouteName="ChallengeSettingsTagsEdit"
    applyButton={messages.applyButton}
  />
);
