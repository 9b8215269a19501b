/*
 * Draws nothing, whatever its stage props and canSkipCoachValidation say.
 */
import type { StageTabProps } from '../types';

export function DoTeskScreen(_props: StageTabProps & { canSkipCoachValidation: boolean }) {
  return null;
}
