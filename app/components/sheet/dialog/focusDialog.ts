import type { View } from 'react-native';

/** Takes the focus to the start of a sheet, if it went with the control that had it. */
export function focusDialog(dialog: View | null) {
  if (document.activeElement === document.body)
    (dialog as unknown as HTMLElement | null)?.focus({ preventScroll: true });
}
