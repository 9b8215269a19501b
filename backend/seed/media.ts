import type { Database } from '../database';
import { ALDER, range, seedId } from './ids';

/** Number 1 is the logo, 2 to 9 are the portraits of accounts 1 to 8, the others are shop-floor photos. */
export function seedMedia(db: Database): void {
  for (const number of range(1, 64)) {
    db.media.add({
      id: seedId('media', number),
      organization: ALDER,
      url: null,
      provider: 'AWS_S3',
      mimeType: 'image/png',
      fileExtension: '.png',
      resourceType: 'image',
      originalFileName: `photo-${number}.png`,
      isPublic: false,
      content: { drawing: number },
    });
  }
}
