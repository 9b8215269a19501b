import type { StageTabProps } from '../types';

export function ReviewStageTab(_props: StageTabProps) {
  return null;
}
