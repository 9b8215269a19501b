import { useIntl } from 'react-intl';

import { TagsScreen } from 'app/containers/editors/TagsScreen/TagsScreen';
import type { TagsSelection } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import { useShallowEqualSelector } from 'app/state/hooks';

import { messages } from '../messages';
import { availableTags, suggestedTags } from '../selectors';

interface Props {
  navigation: Navigation<'QuickActionSuggestedTags'>;
}

/** The places known to the signed-in person where the same problem may wait. */
export function QuickActionSuggestedTags({ navigation }: Props) {
  const { formatMessage } = useIntl();
  const tags = useShallowEqualSelector({ available: availableTags, suggested: suggestedTags });
  return (
    <TagsScreen
      title={formatMessage(messages.editSuggestedTagsTitle)}
      siteAttributes={tags.available}
      selectedSiteAttributes={tags.suggested}
      editChoiceRouteName="EditQuickActionTagsLevel"
      onSave={(selection: TagsSelection) => {
        navigation.state.params.onSave(selection);
        navigation.pop();
      }}
    />
  );
}
