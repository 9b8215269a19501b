/*
 * Renders nothing for the review tab, whatever props it gets.
 */
import type { QuickActionTabProps } from '../types';

export function QuickActionViewScreenReviewTab(_props: QuickActionTabProps) {
  return null;
}
