/*
 * Fills the track around it to a given level, by a timed move or at once. The level lives in one
 * animated value that lasts as long as the component; an effect steers it towards each new
 * `level`, and the width is derived from it as a percentage.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useReducedMotion } from '../motion/useReducedMotion';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';

const FILL_MS = 400;

type Props = {
  /** From 0 to 1, as a share of the track around it. */
  level: number;
  animateFirst?: boolean;
  /** Where the first move begins, if that is animated. */
  initialLevel?: number;
  animateChange?: boolean;
  testID?: string;
};

export function ProgressFill({
  level,
  animateFirst = false,
  initialLevel = 0,
  animateChange = false,
  testID,
}: Props) {
  const [shown] = useState(() => new Animated.Value(animateFirst ? initialLevel : level));
  const isFirst = useRef(true);
  const reducedMotion = useReducedMotion();

  // A change of the reduced motion setting reruns this too. If it cuts the first move short, the
  // fill jumps to `level` unless `animateChange` allows another move.
  useEffect(() => {
    const isAnimated = !reducedMotion && (isFirst.current ? animateFirst : animateChange);
    // Cleared even when the first run jumps, so that later levels follow `animateChange`.
    isFirst.current = false;
    if (!isAnimated) {
      shown.setValue(level);
      return;
    }
    const move = Animated.timing(shown, { toValue: level, duration: FILL_MS, useNativeDriver: false });
    move.start();
    return () => move.stop();
  }, [shown, level, animateFirst, animateChange, reducedMotion]);

  // A level of 0.25 becomes 25%, so the fill keeps its share when the track is resized.
  const width = shown.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });

  return <Animated.View testID={testID} style={[styles.fill, { width }]} />;
}

const styles = StyleSheet.create({
  fill: { height: '100%', borderRadius: radius.full, backgroundColor: colors['background-accent'] },
});
