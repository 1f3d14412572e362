import { colors, radius } from 'korvane';
import type { ViewStyle } from 'react-native';

/** Around a field that was left empty. */
export const flagged: ViewStyle = {
  outlineStyle: 'solid',
  outlineWidth: 1,
  outlineColor: colors['red-500'],
  borderRadius: radius.sm,
};
