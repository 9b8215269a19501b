import type { Account } from 'app/data/accounts/types';
import type { MediaObject } from 'app/data/photos/types';
import type { Navigation } from 'app/services/navigation/types';

/** The least of an account that a component asks for. */
export type account = Pick<Account, '_id'> & {
  photo?: { localMiniPath?: string; localSmallPath?: string; localMediumPath?: string };
};

/** The least of a screen's `navigation` that a component asks for. */
export type navigation = Pick<Navigation, 'navigate' | 'goBack' | 'getParam'> &
  Partial<Pick<Navigation, 'pop'>> & { state: Pick<Navigation['state'], 'routeName'> };

/** A stored media file. */
export type mediaObject = Pick<MediaObject, 'id' | 'url' | 'mimeType' | 'originalFileName'> &
  Partial<Pick<MediaObject, 'resourceType' | 'fileExtension' | 'provider'>>;
