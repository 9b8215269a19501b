import type { ChecklistItem } from './types';

/**
 * What a question of each type is answered with. Of two people's texts and ticks all stay, of anything else the
 * newer one.
 */
export const answeredWith: Record<
  ChecklistItem['type'],
  'text' | 'ticks' | 'option' | 'number' | 'nothing'
> = {
  text: 'text',
  select: 'option',
  checkboxes: 'ticks',
  radios: 'option',
  number: 'number',
  scale: 'number',
  separator: 'nothing',
};
