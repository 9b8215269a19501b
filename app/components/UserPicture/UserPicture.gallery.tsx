import { Padded } from '../../../tests/gallery/Padded';
import { UserPicture } from './UserPicture';

const photo =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><rect width="9" height="9" fill="steelblue"/><circle fill="gold" cx="4.5" cy="4.5" r="3"/></svg>';

export const gallery = {
  'With a photo, without': (
    <Padded flexDirection="row">
      <UserPicture photo={photo} size={40} />
      <UserPicture size={40} />
      <UserPicture size={24} />
    </Padded>
  ),
};
