import { createSelector } from 'reselect';

import { aboutModel } from 'app/containers/items/TeskSettings/aboutModel';
import { recordOf } from 'app/data/framework';
import { tagsByType, tagsOf } from 'app/data/siteAttributes/tags';
import { currentTeskSelector } from 'app/data/tesks/selectors';

export const teskAboutSelector = createSelector(
  currentTeskSelector,
  (idea) =>
    idea && {
      ...aboutModel(idea, { ...idea, tags: idea.siteAttributes }),
      teskState: idea.teskState,
      finishedAt: idea.finishedAt,
      implementationValidatedAt: idea.validations__implementation__validatedAt,
      implementationValidatedBy: idea.validations__implementation__validatedBy,
      financialValidatedAt: idea.validations__financial__validatedAt,
      financialValidatedBy: idea.validations__financial__validatedBy,
    },
);

/** What the site of the idea offers. */
export const siteAttributesSelector = createSelector(currentTeskSelector, (idea) =>
  tagsByType(tagsOf(recordOf(idea?.site)?.siteAttributes)),
);

export const selectedSiteAttributesSelector = createSelector(currentTeskSelector, (idea) =>
  tagsOf(idea?.siteAttributes),
);
