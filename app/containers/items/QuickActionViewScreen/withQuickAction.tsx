import type { ComponentType } from 'react';

import type { Read } from 'app/data/framework';
import { activeQuickAction } from 'app/data/quickActions/selectors';
import type { QuickAction } from 'app/data/quickActions/types';
import { useShallowEqualSelector } from 'app/state/hooks';

export interface InjectedProps {
  quickAction: Read<QuickAction>;
}

/** Gives a tab the open quick action as it is stored; nothing is drawn once it is gone. */
export function withQuickAction<Props extends object>(Tab: ComponentType<Props & InjectedProps>) {
  return function WithQuickAction(props: Props) {
    const quickAction = useShallowEqualSelector(activeQuickAction);
    return quickAction ? <Tab {...props} quickAction={quickAction} /> : null;
  };
}
