/*
 * Takes the props of a stage tab and draws nothing.
 */
import type { StageTabProps } from '../types';

export function CheckTeskScreen(_props: StageTabProps) {
  return null;
}
