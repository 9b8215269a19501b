import { useIntl } from 'react-intl';

import type { ChoiceRouteName, TagsSelection } from 'app/services/navigation/editorParams';
import type { RouteParams } from 'app/services/navigation/routeParams';
import { useNavigation } from 'app/services/navigation/useNavigation';
import type { MessageDescriptor } from 'app/utils/messages';

import { TagsScreen } from './TagsScreen';

interface Props {
  params: RouteParams['ChallengeSettingsTags' | 'EditProfileTags'];
  editChoiceRouteName: ChoiceRouteName;
  applyButton: MessageDescriptor;
}

/** The tags of a form, which takes them over and saves them with all else. */
export function FormTags({ params, editChoiceRouteName, applyButton }: Props) {
  const { formatMessage } = useIntl();
  const navigation = useNavigation();
  return (
    <TagsScreen
      siteAttributes={params.siteAttributes}
      selectedSiteAttributes={params.selectedSiteAttributes}
      editChoiceRouteName={editChoiceRouteName}
      mainActionText={formatMessage(applyButton)}
      onSave={(selection: TagsSelection) => {
        params.onApply(selection);
        navigation.pop();
      }}
    />
  );
}
