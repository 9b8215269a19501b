import { mixpanelSelector } from 'app/data/tesks/selectors';
import { getStore } from 'app/state/store';
import { activeImprovementIdeaId } from 'app/state/appState/selectors';
import { Reporter, TESK_UPDATE } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

export interface TeskChange {
  /** The stage of the tab that reports the change. */
  cycle?: string;
  change: string;
  /** Whether the field was empty before. */
  isFirstInput: boolean;
  /** Whether all fields of the stage were empty before. */
  isNewCycleStep?: boolean;
}

/** What an item's view tells of the item to analytics. */
export interface TrackingData {
  cycle?: string;
  metadata?: object;
}

/** Reports a change of the idea on the screen, as a rule just before it is made. */
export function trackIdeaUpdate(change: TeskChange): void {
  const state = getStore().getState();
  Reporter.track(TESK_UPDATE, {
    ...change,
    teskId: activeImprovementIdeaId(state),
    teskType: 'improvementIdea',
    ...mixpanelSelector(state),
  });
}

/** Reports a change of a quick action; `data`, which its view gives, holds the stage. */
export function trackQuickActionUpdate(
  teskId: Id | undefined,
  { cycle, metadata }: TrackingData,
  change: TeskChange,
): void {
  Reporter.track(TESK_UPDATE, { cycle, ...change, teskId, teskType: 'quickAction', ...metadata });
}
