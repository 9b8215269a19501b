/*
 * Accepts the props of a quick action's tab and renders nothing.
 */
import type { QuickActionTabProps } from '../types';

export function QuickActionViewScreenBeforeTab(_props: QuickActionTabProps) {
  return null;
}
