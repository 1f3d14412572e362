/*
 * Lays a tint over its parent that fades in and out when the slug changes, by comparing it with
 * the last one kept in a ref.
 */
import { colors } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

const HALF_MS = 100;

/** Tints the strip for a moment whenever another category is chosen. */
export function SelectionFlash({ slug }: { slug?: string }) {
  const opacity = useSharedValue(0);
  const shown = useRef(slug);

  useEffect(() => {
    // The ref starts at the first slug, so mounting does not flash.
    if (shown.current === slug) return;
    shown.current = slug;
    // A new slug fades up and down within 200 ms; a cleared one sets 0 at once, which also cuts
    // off a running flash.
    opacity.set(
      slug
        ? withSequence(
            withTiming(1, { duration: HALF_MS, easing: Easing.out(Easing.cubic) }),
            withTiming(0, { duration: HALF_MS, easing: Easing.in(Easing.cubic) }),
          )
        : 0,
    );
  }, [slug, opacity]);

  return <Animated.View style={[StyleSheet.absoluteFill, styles.tint, { opacity }]} />;
}

const styles = StyleSheet.create({
  tint: { backgroundColor: `${colors['accent-500']}20`, pointerEvents: 'none' },
});
