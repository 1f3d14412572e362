import { colors } from 'korvane';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Pulsing } from './Pulsing';

export type SkeletonLoaderProps = {
  /** A hidden skeleton keeps its room. */
  visible?: boolean;
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
};

export function SkeletonLoader({ visible = true, width, height, style }: SkeletonLoaderProps) {
  // A view of its own: one that the native driver has moved may keep its last opacity.
  if (!visible) return <View aria-hidden style={[styles.hidden, { width, height }, style]} />;

  return <Pulsing look="block" style={[styles.block, { width, height }, style]} />;
}

const styles = StyleSheet.create({
  block: { backgroundColor: colors['background-quaternary'] },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
