import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say a text that has just appeared. Browsers read an alert out by themselves, phones don't. */
export function useAnnouncement(text: string | undefined) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
