export interface Props {
  disabled?: boolean;
  onRefresh: () => void;
}

/** Phones refresh what is pulled down. */
export function RefreshButton(_: Props) {
  return null;
}
