import { HAS_NATIVE_DRIVER } from 'korvane';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useWave } from '@/components/motion/useWave';
import { color } from '@/components/theme/color';
import { moderateScale } from '@/components/theme/scaling';

const STEP_MS = 200;

type DotsLoaderProps = {
  size?: number;
  /** How high a dot jumps, in points. */
  height?: number;
  dotCount?: number;
  dotColor?: string;
  style?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
};

export function DotsLoader({ size, height = 12, dotCount = 4, dotColor, style, dotStyle }: DotsLoaderProps) {
  const dots = useWave({
    count: dotCount,
    stagger: STEP_MS,
    swing: STEP_MS,
    useNativeDriver: HAS_NATIVE_DRIVER,
  });
  const styles = makeStyles(size, dotColor);

  return (
    <View accessible role="progressbar" aria-label="Loading" style={[styles.row, style]}>
      {dots.map(({ id, level }) => (
        <Animated.View
          key={id}
          style={[styles.dot, dotStyle, { transform: [{ translateY: Animated.multiply(level, -height) }] }]}
        />
      ))}
    </View>
  );
}

export function makeStyles(size = 12, dotColor: string = color.primary) {
  const diameter = moderateScale(size);
  return StyleSheet.create({
    dot: { width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor: dotColor },
    row: { width: moderateScale(6 * size), flexDirection: 'row', justifyContent: 'space-between' },
  });
}
