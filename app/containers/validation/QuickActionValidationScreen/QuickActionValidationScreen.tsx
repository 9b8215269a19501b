import { quickActionPatches } from 'app/containers/items/TeskReview/patches';
import { TeskValidationView } from 'app/containers/validation/TeskValidation/TeskValidationView';
import type { ValidationKind } from 'app/containers/validation/TeskValidation/types';
import { ActiveTesk } from 'app/containers/items/TeskView/ActiveTesk';
import type { Given } from 'app/data/framework';
import { updateSingle } from 'app/data/quickActions/actions';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import type { QuickAction } from 'app/data/quickActions/types';
import { quickActionKind } from 'app/data/teskKinds';
import { trackQuickActionUpdate } from 'app/services/trackTeskUpdate';
import { useShallowEqualSelector } from 'app/state/hooks';
import { getStore } from 'app/state/store';

import { quickActionToValidate } from './selectors';

/** The open quick action before a manager. */
export const QuickActionValidationScreen = () => (
  <ActiveTesk isQuiet kind={quickActionKind}>
    <QuickActionValidation />
  </ActiveTesk>
);

function QuickActionValidation() {
  const item = useShallowEqualSelector(quickActionToValidate);
  return item ? <TeskValidationView kind={quickActionValidation} item={item} /> : null;
}

const quickActionValidation: ValidationKind<Given<QuickAction>> = {
  tesk: quickActionKind,
  patches: quickActionPatches,
  startEdit() {
    const { dispatch, getState } = getStore();
    const seen = activeQuickAction(getState());
    return (patch) => dispatch(updateSingle(patch, seen));
  },
  track: (id, change) => trackQuickActionUpdate(id, {}, change),
  highlightEndsWithValidation: false,
};
