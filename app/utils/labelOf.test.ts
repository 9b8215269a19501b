import { createFormatter } from './createFormatter';
import { labelOf } from './labelOf';
import { messageScope } from './messages';

const labels = messageScope('test', { gemba: 'Gemba walk' });

it.each([
  ['gemba', 'Gemba walk'],
  ['safety_walk', 'Safety walk'],
  ['safety_hazard__wet_floor', 'Safety hazard wet floor'],
  ['constructor', 'Constructor'],
])('%s reads "%s"', (value, text) => {
  expect(labelOf(labels, value, createFormatter('en'))).toBe(text);
});
