import { TagsScreen } from 'app/containers/editors/TagsScreen/TagsScreen';
import { mixpanelSelector } from 'app/data/tesks/selectors';
import type {
  Tag,
  TagsByType,
  TagsSelection,
  TagsSuggestion,
} from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import { useShallowEqualSelector } from 'app/state/hooks';
import { Reporter, TESK_UPDATE } from 'app/utils/reporter';

type Props = {
  navigation: Navigation<'QuickActionSettingsTags' | 'ImprovementIdeaSettingsTags'>;
};

const NO_TAGS: TagsByType = {};
const NONE_CHOSEN: Tag[] = [];

/** The tags of an idea or a quick action, or where else an idea may help. */
export function TeskSettingsTags({ navigation }: Props) {
  const {
    siteAttributes = NO_TAGS,
    selectedSiteAttributes = NONE_CHOSEN,
    teskId,
    teskType,
    onUpdateTesk,
    ...picker
  } = navigation.state.params;
  const analytics = useShallowEqualSelector(mixpanelSelector);

  function updateSiteAttributes(selection: TagsSelection | TagsSuggestion) {
    Reporter.track(TESK_UPDATE, {
      cycle: null,
      change: 'changeTags',
      isNewCycleStep: false,
      isFirstInput: false,
      teskId,
      teskType,
      ...analytics,
    });
    onUpdateTesk(selection);
  }

  return (
    <TagsScreen
      {...picker}
      siteAttributes={siteAttributes}
      selectedSiteAttributes={selectedSiteAttributes}
      onSave={updateSiteAttributes}
    />
  );
}
