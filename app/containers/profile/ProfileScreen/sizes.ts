import { Layout } from 'app/utils/layout';

export const headerHeight = Layout.scalableHeight(265);
export const tabBarHeight = Layout.scalableHeight(48);

/** What the screen has left below the header and the tabs. */
export const contentHeight = Math.max(0, Layout.screenHeight - headerHeight - tabBarHeight);
