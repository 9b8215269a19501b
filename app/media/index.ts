import { destroy, fetchImage, init, setAzureStorageToken, uploadImage } from './operations';
import { IMAGE_SIZES } from './sdk';
import * as selectors from './selectors';

/** Photos on their way to and from the back end. */
export const Media = {
  destroy,
  fetchImage,
  IMAGE_SIZES,
  init,
  selectors,
  setAzureStorageToken,
  uploadImage,
};
