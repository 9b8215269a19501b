import type { TrackingData } from 'app/services/trackTeskUpdate';

/** What the view gives each of its tabs. */
export interface QuickActionTabProps {
  readOnly: boolean;
  trackingData: TrackingData;
  /** Shows another tab: 0 Before, 1 After, 2 Review. */
  navigateToTabIndex: (index: number) => void;
}
