import { createByIdSelector, createListSelector, tableOf } from 'app/data/framework';
import { activeQuickActionId } from 'app/state/appState/selectors';
import type { RootState } from 'app/state/store';
import { entity } from './entity';

export const normalizedQuickActions = tableOf('quickActions');

export const quickActionsSelector = createListSelector(entity);

export const quickActionById = createByIdSelector(entity);

export const quickActionByIdFactory = () => createByIdSelector(entity);

/** The quick action that the quick-action view shows. */
export const activeQuickAction = (state: RootState) =>
  quickActionById(state, activeQuickActionId(state));
