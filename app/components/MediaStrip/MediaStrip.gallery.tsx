import type { ImageEntry } from 'app/services/navigation/editorParams';
import type { Navigation } from 'app/services/navigation/types';
import { NavigationContext } from 'app/services/navigation/useNavigation';

import { Padded } from '../../../tests/gallery/Padded';
import { picture } from '../../../tests/gallery/picture';
import { MediaStrip } from './MediaStrip';

const PHOTOS = ['steelblue', 'tomato', 'olive', 'plum', 'teal'].map(picture);
const [one, all, none]: ImageEntry[][] = [PHOTOS.slice(0, 1), PHOTOS, []];

/** Opens no camera: there are no screens here. */
const navigation = { navigate: () => {}, isFocused: () => true } as unknown as Navigation;

const Strip = ({ images, readOnly = false }: { images: ImageEntry[]; readOnly?: boolean }) => (
  <NavigationContext value={navigation}>
    <Padded alignItems="stretch">
      <MediaStrip
        initialImages={images}
        cameraRouteName="QuickActionCamera"
        mediaRouteName="QuickActionMedia"
        readOnly={readOnly}
      />
    </Padded>
  </NavigationContext>
);

export const gallery = {
  Empty: <Strip images={none!} />,
  'One photo': <Strip images={one!} />,
  Full: <Strip images={all!} />,
  'To look at': <Strip images={one!} readOnly />,
};
