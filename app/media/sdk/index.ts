export { init, type MediaClient } from './client';
export { clearLocalCache } from './fetchMedia';
export { getResourceURL, IMAGE_SIZES } from './resources';
