import type { Given } from 'app/data/framework';
import * as quickActions from 'app/data/quickActions/actions';
import { quickActionById } from 'app/data/quickActions/selectors';
import type { QuickAction } from 'app/data/quickActions/types';
import type { StreamItem } from 'app/data/streamItems/types';
import * as ideas from 'app/data/tesks/actions';
import { improvementIdeaById } from 'app/data/tesks/selectors';
import type { ImprovementIdea } from 'app/data/tesks/types';
import type { AppAction, RootState } from 'app/state/store';
import type { Id } from 'app/utils/types';

type Item = Given<QuickAction> | Given<ImprovementIdea>;

/** Where the two kinds of item live, on the back end and here. */
interface TeskKind<Changes extends Item> {
  path: string;
  byId(state: RootState, id: Id): Changes | undefined;
  saveSingle(item: Changes): AppAction;
  deleteLocal(id: Id): AppAction;
  fetchSingle(id: Id): AppAction;
}

export const quickActionKind: TeskKind<Given<QuickAction>> = {
  path: 'quick-actions',
  byId: quickActionById,
  ...quickActions,
};

export const improvementIdeaKind: TeskKind<Given<ImprovementIdea>> = {
  path: 'tesks',
  byId: improvementIdeaById,
  ...ideas,
  deleteLocal: ideas.deleteTeskLocal,
};

export const teskKinds: Record<StreamItem['type'], TeskKind<Item>> = {
  quickAction: quickActionKind as TeskKind<Item>,
  improvementIdea: improvementIdeaKind as TeskKind<Item>,
};
