import type { ViewProps, ViewStyle } from 'react-native';
import type { ThumbControl } from './ThumbControl';

export const trackInputStyle: ViewStyle = {};

/**
 * Exploring by touch, a screen reader finds only views that take touches, and the thumbs leave touches to their
 * track.
 */
export const TRACK_IS_INPUT: boolean = true;

export function getThumbInputProps({ value, text, stride, moveTo }: ThumbControl): ViewProps {
  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    // As text: given bounds, the screen reader says a percentage instead of the value.
    accessibilityValue: { text: text ?? String(value) },
    // Left undone, but named: else a double tap is played as a touch, which moves the thumb.
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }, { name: 'activate' }],
    onAccessibilityAction: ({ nativeEvent }) => {
      if (nativeEvent.actionName === 'increment') moveTo(value + stride);
      if (nativeEvent.actionName === 'decrement') moveTo(value - stride);
    },
  };
}
