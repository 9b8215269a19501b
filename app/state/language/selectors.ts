import { createSelector } from 'reselect';

import type { RootState } from 'app/state/store';

import { firstSubtag } from './firstSubtag';

export const selectLanguage = createSelector(
  (state: RootState) => state.language,
  (language) => ({ ...language, locale: firstSubtag(language?.locale) }),
);
