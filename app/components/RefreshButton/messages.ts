import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.components.RefreshButton', { refresh: 'Refresh' });
