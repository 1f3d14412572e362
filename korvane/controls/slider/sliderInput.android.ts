import type { ViewProps, ViewStyle } from 'react-native';
import type { ThumbControl } from './ThumbControl';

export const trackInputStyle: ViewStyle = {};

export function getThumbInputProps({ value, text, stride, moveTo }: ThumbControl): ViewProps {
  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    // As text: given bounds, the screen reader says a percentage instead of the value.
    accessibilityValue: { text: text ?? String(value) },
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => {
      if (nativeEvent.actionName === 'increment') moveTo(value + stride);
      if (nativeEvent.actionName === 'decrement') moveTo(value - stride);
    },
  };
}
