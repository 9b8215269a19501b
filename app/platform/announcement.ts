import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Has a phone's screen reader say a text that comes up or changes, wherever its cursor is. Browsers
 * do so by themselves for an element with the role "alert" or "status", which phones pass over.
 */
export function useAnnouncement(text: string | false | null | undefined): void {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
