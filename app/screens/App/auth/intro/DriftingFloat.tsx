/*
 * Swings a picture slowly between two poses while its screen is focused and reduced motion is off.
 * One animated value between 0 and 1 drives the shift and the turn, so they stay in step. An
 * effect starts the loop after a delay and stops it when either condition changes, which leaves
 * the picture where it was.
 */
import { useIsFocused } from '@react-navigation/native';
import { HAS_NATIVE_DRIVER, useReducedMotion } from 'korvane';
import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet } from 'react-native';
import float from './float.webp';

/** Long enough for the app to finish starting. */
const STILL_TIME = 1500;
/**
 * The time for one direction; there and back takes 10 seconds.
 */
const SWING_TIME = 5000;

/** The duck ring, as large as the room above the logo allows. */
export function DriftingFloat() {
  // The lazy initialiser makes the value once, so a render does not restart the swing.
  const [drift] = useState(() => new Animated.Value(0));
  const focused = useIsFocused();
  const resting = useReducedMotion();

  useEffect(() => {
    if (!focused || resting) return;
    const swing = (toValue: number) =>
      Animated.timing(drift, {
        toValue,
        duration: SWING_TIME,
        easing: Easing.inOut(Easing.sin),
        isInteraction: false,
        useNativeDriver: HAS_NATIVE_DRIVER,
      });
    // Without a reset, a loop that was stopped at 0.4 goes on from there towards 1 and does not
    // jump back to 0.
    const motion = Animated.loop(Animated.sequence([swing(1), swing(0)]), { resetBeforeIteration: false });

    // Cleanup must clear this too, or a loop could start after the screen has lost focus.
    const timer = setTimeout(() => motion.start(), STILL_TIME);

    return () => {
      clearTimeout(timer);
      motion.stop();
    };
  }, [drift, focused, resting]);

  // Halfway, at 0.5, the picture is 7 to the left, 3 down and turned by 6 degrees.
  const transform = [
    { translateX: drift.interpolate({ inputRange: [0, 1], outputRange: [0, -14] }) },
    { translateY: drift.interpolate({ inputRange: [0, 1], outputRange: [0, 6] }) },
    { rotate: drift.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '12deg'] }) },
  ];

  return (
    <Animated.View aria-hidden style={[styles.float, { transform }]}>
      <Image source={float} resizeMode="contain" style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  float: { position: 'absolute', right: '4%', bottom: 0, width: '70%', height: '76%', pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
});
