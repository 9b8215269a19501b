export interface Props {
  refreshing: boolean;
  onRefresh: () => void;
}

/** Phones refresh what is pulled down. */
export function RefreshButton(_: Props) {
  return null;
}
