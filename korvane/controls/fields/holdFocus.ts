import type { View } from 'react-native';

/** A browser drops the focus of a button that becomes disabled, so the group around it takes it first. */
export function holdFocus(group: View | null) {
  const element = group as unknown as HTMLElement | null;
  if (element?.contains(document.activeElement)) element.focus({ preventScroll: true });
}
