import { colors, HAS_NATIVE_DRIVER, useReducedMotion } from 'korvane';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useWave } from '@/components/motion/useWave';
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
  const styles = makeStyles(size, dotColor);

  return (
    <View accessible role="progressbar" aria-label="Loading" style={[styles.row, style]}>
      <Dots count={dotCount} height={height} style={[styles.dot, dotStyle]} />
    </View>
  );
}

type DotsProps = { count: number; height: number; style: StyleProp<ViewStyle> };

const Dots = HAS_NATIVE_DRIVER ? DrivenDots : StyledDots;

function DrivenDots({ count, height, style }: DotsProps) {
  const dots = useWave({ count, stagger: STEP_MS, swing: STEP_MS, useNativeDriver: true });
  return dots.map(({ id, level }) => (
    <Animated.View
      key={id}
      style={[style, { transform: [{ translateY: Animated.multiply(level, -height) }] }]}
    />
  ));
}

/** Without a native driver, each frame would render every dot anew, just when loading needs that time. */
function StyledDots({ count, height, style }: DotsProps) {
  const resting = useReducedMotion();
  const { jump } = makeJump(count, height);

  return Array.from({ length: count }, (_, id) => {
    const turn = { animationDelay: `${id * STEP_MS}ms` } as ViewStyle;
    // biome-ignore lint/suspicious/noArrayIndexKey: dots are only counted
    return <View key={id} style={[style, !resting && [jump, turn]]} />;
  });
}

/** Up and down in one step each, and then still until the last dot has come down, too. */
function makeJump(count: number, height: number) {
  const steps = count + 1;
  const at = (step: number) => `${(100 * step) / steps}%`;
  const low = { transform: 'translateY(0px)' };
  // Only browsers know these, so the types don't.
  const jump = {
    animationKeyframes: {
      '0%': low,
      [at(1)]: { transform: `translateY(${-height}px)` },
      [at(2)]: low,
      '100%': low,
    },
    animationDuration: `${steps * STEP_MS}ms`,
    animationTimingFunction: 'ease-in',
    animationIterationCount: 'infinite',
  } as ViewStyle;
  return StyleSheet.create({ jump });
}

export function makeStyles(size = 12, dotColor: string = colors['accent-500']) {
  const diameter = moderateScale(size);
  return StyleSheet.create({
    dot: { width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor: dotColor },
    row: { width: moderateScale(6 * size), flexDirection: 'row', justifyContent: 'space-between' },
  });
}
