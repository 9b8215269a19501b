export interface TabRoute {
  /** Names the page; unique among the tabs. */
  key: string;
  title: string;
}

export interface TabbedViewState {
  index: number;
  routes: TabRoute[];
}
