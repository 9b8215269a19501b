import { messageScope } from 'app/utils/messages';

export const messages = messageScope('tovima.components.PhotoEditor', {
  done: 'Done',
  freeShape: 'Free',
  mirror: 'Mirror',
  reset: 'Reset',
  turn: 'Turn',
  draw: 'Draw',
  undo: 'Undo',
  red: 'Red',
  yellow: 'Yellow',
  blue: 'Blue',
  white: 'White',
  black: 'Black',
});
