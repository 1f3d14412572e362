import { HAS_NATIVE_DRIVER } from 'korvane';
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { color } from '@/components/theme/color';
import { moderateScale } from '@/components/theme/scaling';

const STEP_MS = 200;

export type DotsLoaderProps = {
  size?: number;
  /** How high a dot jumps, in points. */
  height?: number;
  dotCount?: number;
  dotColor?: string;
  style?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
};

export function DotsLoader({ dotCount = 4, ...rest }: DotsLoaderProps) {
  return <Dots key={dotCount} dotCount={dotCount} {...rest} />;
}

function Dots({
  size,
  height = 12,
  dotCount,
  dotColor,
  style,
  dotStyle,
}: DotsLoaderProps & { dotCount: number }) {
  const [dots] = useState(() =>
    Array.from({ length: dotCount }, (_, id) => ({ id, offset: new Animated.Value(0) })),
  );
  const styles = makeStyles(size, dotColor);

  useEffect(() => {
    const jumps = dots.map(({ offset }) => Animated.sequence([move(offset, -height), move(offset, 0)]));
    const wave = Animated.loop(Animated.stagger(STEP_MS, jumps));
    wave.start();
    return () => wave.stop();
  }, [dots, height]);

  return (
    <View accessible role="progressbar" aria-label="Loading" style={[styles.row, style]}>
      {dots.map(({ id, offset }) => (
        <Animated.View key={id} style={[styles.dot, dotStyle, { transform: [{ translateY: offset }] }]} />
      ))}
    </View>
  );
}

function move(offset: Animated.Value, toValue: number) {
  return Animated.timing(offset, {
    toValue,
    duration: STEP_MS,
    easing: Easing.ease,
    useNativeDriver: HAS_NATIVE_DRIVER,
  });
}

export function makeStyles(size = 12, dotColor: string = color.primary) {
  const diameter = moderateScale(size);
  return StyleSheet.create({
    dot: { width: diameter, height: diameter, borderRadius: diameter / 2, backgroundColor: dotColor },
    row: { width: moderateScale(6 * size), flexDirection: 'row', justifyContent: 'space-between' },
  });
}
