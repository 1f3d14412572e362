import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useReducedMotion } from '../motion/useReducedMotion';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';

const FILL_MS = 400;

type Props = {
  /** From 0 to 1, as a share of the track around it. */
  level: number;
  /** The level it first appears with, before it moves to its own. */
  initialLevel?: number;
  animateFirst?: boolean;
  animateChange?: boolean;
  testID?: string;
};

export function ProgressFill({
  level,
  initialLevel = level,
  animateFirst = false,
  animateChange = false,
  testID,
}: Props) {
  const [shown] = useState(() => new Animated.Value(initialLevel));
  const isFirst = useRef(true);
  const reducedMotion = useReducedMotion();

  useEffect(() => {
    const isAnimated = !reducedMotion && (isFirst.current ? animateFirst : animateChange);
    isFirst.current = false;
    if (!isAnimated) {
      shown.setValue(level);
      return;
    }
    const move = Animated.timing(shown, { toValue: level, duration: FILL_MS, useNativeDriver: false });
    move.start();
    return () => move.stop();
  }, [shown, level, animateFirst, animateChange, reducedMotion]);

  const width = shown.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });

  return <Animated.View testID={testID} style={[styles.fill, { width }]} />;
}

const styles = StyleSheet.create({
  fill: { height: '100%', borderRadius: radius.full, backgroundColor: colors['accent-500'] },
});
