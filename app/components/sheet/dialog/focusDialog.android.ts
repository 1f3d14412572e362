import { AccessibilityInfo, type View } from 'react-native';

/** Takes a screen reader to the start of a sheet. */
export function focusDialog(dialog: View | null) {
  if (dialog) AccessibilityInfo.sendAccessibilityEvent(dialog, 'focus');
}
