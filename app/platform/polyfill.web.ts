// Browsers have all that the app needs but `import()`, which Expo brings: what starts before the
// app itself, such as the crash reports, loads its code with it.
import 'expo';

import { preventFieldZoom } from './fieldZoom.web';
import { followMouse } from './mouseDrag.web';

/**
 * A list within another waits for its scroll view to have this. It has none, and so the list would look
 * again twenty times a second, and stay in memory, for as long as the page is open.
 */
Object.assign(HTMLElement.prototype, {
  getScrollableNode(this: HTMLElement) {
    return this;
  },
});

followMouse();
preventFieldZoom();
