import { useIntl } from 'react-intl';

import { TagsScreen } from 'app/containers/editors/TagsScreen/TagsScreen';
import {
  siteAttributes,
  siteAttributesByIds,
  siteAttributesBySite,
} from 'app/data/siteAttributes/selectors';
import { tagsByType, tagsOf } from 'app/data/siteAttributes/tags';
import type { TagsSelection } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';
import { messageScope } from 'app/utils/messages';
import { sharedMessages } from 'app/utils/sharedMessages';

const messages = messageScope('tovima.RoutineExecutionStart', {
  tagsSelectTitle: 'Select tags',
});

/** The tags of an execution: those that its definition proposes, or else any of its site. */
export function RoutineTagsScreen({ navigation }: { navigation: Navigation<'RoutineTagsSelect'> }) {
  const { formatMessage } = useIntl();
  const { presetTags, siteId, selectedSiteAttributeIds, onSelect } = navigation.state.params;
  // One that was chosen otherwise is offered too, so that it can be taken away.
  const proposed = [...presetTags, ...selectedSiteAttributeIds];
  const offered = useShallowEqualSelector((state: RootState) =>
    presetTags.length > 0
      ? Object.values(siteAttributesByIds(state, proposed))
      : siteAttributesBySite(state, siteId),
  );
  const known = useShallowEqualSelector(siteAttributes);
  // Nobody can see these, so nobody takes them away.
  const unknown = selectedSiteAttributeIds.filter((id) => !known[id]);

  return (
    <TagsScreen
      title={formatMessage(messages.tagsSelectTitle)}
      mainActionText={formatMessage(sharedMessages.apply)}
      siteAttributes={tagsByType(tagsOf(offered))}
      selectedSiteAttributes={tagsOf(selectedSiteAttributeIds.flatMap((id) => known[id] ?? []))}
      editChoiceRouteName="RoutineEditTags"
      onSave={({ siteAttributes: chosen }: TagsSelection) => {
        onSelect([...chosen, ...unknown]);
        navigation.pop();
      }}
    />
  );
}
