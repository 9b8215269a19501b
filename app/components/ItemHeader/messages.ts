import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.containers.TezkViewScreen', {
  owner: 'Owner',
  coach: 'Coach',
  collaborator: 'Collaborator',
  addTeam: 'Add team',
});

/** For screen readers, who don't see the glyph. */
export const menuMessages = messageScope('tovima.components.ItemHeader', { menu: 'Menu' });
