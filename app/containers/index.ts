import { firstScreens } from './firstScreens';
import { laterScreens } from './laterScreens';

/**
 * The one place from which the route tree takes the app's screens. The bundler loads a screen's
 * module when its function is first called, which is when the screen is first drawn.
 */
export const containersIndex = { ...firstScreens, ...laterScreens };

/** Phones have all screens on board. */
export const fetchLaterScreens = () => {};
