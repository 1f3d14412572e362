import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Has the phone's screen reader speak a message as it appears. Browsers do that for the role "alert". */
export function useAnnouncement(message: string | undefined) {
  useEffect(() => {
    if (message) AccessibilityInfo.announceForAccessibility(message);
  }, [message]);
}
