/*
 * Accepts the props of a quick action's tab and renders nothing.
 */
import type { QuickActionTabProps } from '../types';

export function QuickActionViewScreenAfterTab(_props: QuickActionTabProps) {
  return null;
}
