import { mixpanelSelector } from 'app/data/tesks/selectors';
import { getStore } from 'app/state/store';
import { activeImprovementIdeaId } from 'app/state/appState/selectors';
import { Reporter, TESK_UPDATE } from 'app/utils/reporter';
import type { Id } from 'app/utils/types';

export interface TeskChange {
  /** The stage of the tab that reports it. */
  cycle?: string;
  change: string;
  /** The field held nothing before. */
  isFirstInput: boolean;
  /** Nor did any other field of its stage. */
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

/** The same for a quick action, whose stage comes from what its view tells of it. */
export function trackQuickActionUpdate(
  teskId: Id | undefined,
  { cycle, metadata }: TrackingData,
  change: TeskChange,
): void {
  Reporter.track(TESK_UPDATE, { cycle, ...change, teskId, teskType: 'quickAction', ...metadata });
}
