import type { AccessibilityPropsAndroid } from 'react-native';

/** React Native's views know `aria-live`, but its texts only the older name. */
export const toLiveRegion = (live: AccessibilityPropsAndroid['aria-live']) =>
  live === 'off' ? 'none' : live;
