import dayjs from 'dayjs';

import { documentsFolder } from './files';
import { randomId } from './randomId';

/**
 * Where a new photo is kept until the back end has it, however long that takes. The time in its name
 * helps people; two photos of one minute may share it, also those of two colleagues, whose files the
 * organisation's storage keeps side by side.
 */
export function newPhotoPath(): string {
  return `${documentsFolder}${dayjs().format('DDMMYY_HHmmSSS')}_${randomId()}.jpg`;
}
