import { ImagePlaceholderIllustration } from './ImagePlaceholderIllustration';

/** The image placeholder, covering whatever box it is put in. */
export function CoverPlaceholderIllustration() {
  return (
    <ImagePlaceholderIllustration width="100%" height="100%" preserveAspectRatio="xMidYMid slice" />
  );
}
