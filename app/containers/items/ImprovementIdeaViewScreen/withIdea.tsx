import type { ComponentType } from 'react';

import type { Read } from 'app/data/framework';
import { currentTeskSelector } from 'app/data/tesks/selectors';
import type { ImprovementIdea } from 'app/data/tesks/types';
import { useShallowEqualSelector } from 'app/state/hooks';

export type Idea = Read<ImprovementIdea>;

/** Gives a tab the idea on the screen; the tab shows nothing while there is none. */
export function withIdea<Props extends object>(Tab: ComponentType<Props & { idea: Idea }>) {
  return function IdeaTab(props: Props) {
    const idea = useShallowEqualSelector(currentTeskSelector);
    return idea ? <Tab {...props} idea={idea} /> : null;
  };
}
