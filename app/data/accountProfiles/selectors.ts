import { createByIdSelector } from 'app/data/framework';
import { profileAccountIdSelector } from 'app/state/appState/selectors';
import type { RootState } from 'app/state/store';

import { entity } from './entity';

export const accountProfileById = createByIdSelector(entity);

const shownProfile = (state: RootState) =>
  accountProfileById(state, profileAccountIdSelector(state));

export const activitySelector = (state: RootState) => shownProfile(state)?.activity;

export const statsSelector = (state: RootState) => shownProfile(state)?.stats;
