import { createSelector } from 'reselect';

import { idOf, idsOf } from 'app/data/framework';
import { siteTagsByType } from 'app/data/siteAttributes/tags';
import { sitesSelector } from 'app/data/sites/selectors';
import type { TagsSuggestion } from 'app/services/navigation/editorParams';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { updateIdea } from 'app/services/updateIdea';
import { useShallowEqualSelector } from 'app/state/hooks';
import type { RootState } from 'app/state/store';

import type { Idea } from '../withIdea';

const availableSites = createSelector(sitesSelector, (sites) =>
  sites.map(({ _id: id, name }) => ({ id, name })),
);

/** The places beyond its own site where the idea may help, and the editor that changes them. */
export function useSuggestions(idea: Idea, title: string) {
  const navigation = useNavigation();
  const { suggestedToAttributes, suggestedToSites } = idea.cycle;
  const sites = useShallowEqualSelector(availableSites);
  const siteAttributes = useShallowEqualSelector((state: RootState) =>
    siteTagsByType(state, idOf(idea.site)),
  );
  const selectedSites = sites.filter(({ id }) => suggestedToSites.includes(id));
  const selectedSiteAttributes = Object.values(siteAttributes)
    .flat()
    .filter(({ id }) => suggestedToAttributes.includes(id));
  const close = () => navigation.navigate('TeskView');
  // What this device has no name for was not shown, so nobody can have taken it away.
  const shown = {
    suggestedToSites: idsOf(selectedSites),
    suggestedToAttributes: idsOf(selectedSiteAttributes),
  };

  return {
    names: [...selectedSites, ...selectedSiteAttributes].map(({ name }) => name),
    /** The editor reports each change itself, sites and tags one after the other. */
    edit: () =>
      navigation.navigate('ImprovementIdeaSettingsTags', {
        teskType: 'improvementIdea',
        teskId: idea._id,
        title,
        siteAttributes,
        selectedSiteAttributes,
        sites,
        selectedSites,
        isTeskStep: true,
        editChoiceRouteName: 'ImprovementIdeaSettingsTagsEdit',
        onUpdateTesk(patch: TagsSuggestion) {
          updateIdea({ ...idea, cycle: { ...idea.cycle, ...shown } }, patch);
          close();
        },
        onClosePress: close,
      }),
  };
}
