/*
 * The label of a chip's close button; `{value}` becomes the chip's text.
 */
import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.components.Chip', {
  remove: 'Remove {value}',
});
