/*
 * Takes the props of a stage tab and draws nothing.
 */
import type { StageTabProps } from '../types';

export function AdjustTeskScreen(_props: StageTabProps) {
  return null;
}
