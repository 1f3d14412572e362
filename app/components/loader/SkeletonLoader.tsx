import {
  Animated,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { color } from '@/components/theme/color';
import { useSkeletonPulse } from './useSkeletonPulse';

export type SkeletonLoaderProps = {
  /** A hidden skeleton keeps its room. */
  visible?: boolean;
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
};

export function SkeletonLoader({ visible = true, width, height, style }: SkeletonLoaderProps) {
  const pulse = useSkeletonPulse(visible);

  // A view of its own: one that the native driver has moved may keep its last opacity.
  if (!visible) return <View aria-hidden style={[styles.hidden, { width, height }, style]} />;

  const opacity = pulse.interpolate({ inputRange: [0, 1], outputRange: [0.25, 0.5] });
  return <Animated.View aria-hidden style={[styles.block, { width, height, opacity }, style]} />;
}

const styles = StyleSheet.create({
  block: { backgroundColor: color.separator },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
