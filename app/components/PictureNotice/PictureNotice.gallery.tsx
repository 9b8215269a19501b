import { NoChallengesIllustration } from 'app/illustrations/NoChallengesIllustration';
import { NoUserFoundIllustration } from 'app/illustrations/NoUserFoundIllustration';

import { PictureNotice } from './PictureNotice';

export const gallery = {
  Default: (
    <PictureNotice
      Picture={NoUserFoundIllustration}
      pictureSize={157}
      title="No user found"
      message='Nobody is called "Hannelore von der Heide-Kaltenbrunn"'
    />
  ),
  'A title only': (
    <PictureNotice Picture={NoChallengesIllustration} title="There are no challenges here." />
  ),
};
