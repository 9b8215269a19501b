import { FormTags } from 'app/containers/editors/TagsScreen/FormTags';
import type { Navigation } from 'app/services/navigation/types';
import { messageScope } from 'app/utils/messages';

const messages = messageScope('tovima.containers.ProfileTags', { applyButton: 'Apply' });

export const EditProfileTagsScreen = ({
  navigation,
}: {
  navigation: Navigation<'EditProfileTags'>;
}) => (
  <FormTags
    params={navigation.state.params}
    editChoiceRouteName="EditProfileTagsLevel"
    applyButton={messages.applyButton}
  />
);
