import type { AccessibilityProps } from 'react-native';

/** A picture is decoration, which screen readers skip, unless it has a label. */
export function getPictureRole(props: AccessibilityProps): AccessibilityProps {
  return (props['aria-label'] ?? props.accessibilityLabel)
    ? { accessible: true, role: 'img' }
    : { 'aria-hidden': true };
}
