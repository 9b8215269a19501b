/** What the view gives each of its stage tabs. */
export interface StageTabProps {
  readOnly: boolean;
  /** Shows another tab: 0 Plan, 1 Do, 2 Check, 3 Adjust, 4 Review. */
  changeTab: (index: number) => void;
}
