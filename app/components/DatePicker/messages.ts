import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.components.DatePicker', { doneLabel: 'Done' });
