import { Layout } from 'app/utils/layout';

/** In a low window, such as half a screen, the content width is too narrow for words. */
export const columnWidth = Math.max(Layout.contentWidth, Layout.scalableHeight(360));
