import type { Id } from 'app/utils/types';
import type { Organization } from 'app/data/organizations/types';

export interface MediaObject {
  id: Id;
  url: string; // full address; the client adds ?size=
  provider?: Organization['mediaProvider'];
  mimeType: string;
  fileExtension?: string; // "image/jpeg"; ".jpg" with its dot
  resourceType: string;
  originalFileName: string; // "image" (our choice)
}
