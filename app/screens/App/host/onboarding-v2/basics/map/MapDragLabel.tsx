/*
 * Shows a short hint in a pill while `visible` is true, and renders nothing otherwise. Hiding it
 * drops only the output: the component stays mounted, so its opacity is kept from one drag to the
 * next.
 */
import { colors, presets, radius, Typography, whereIsYourLagunexLocated } from 'korvane';
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const FADE_MS = 200;

type Props = { visible: boolean; style?: StyleProp<ViewStyle> };

/** Fades in the first time only. After each drag it reappears at once. */
export function MapDragLabel({ visible, style }: Props) {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (visible) Animated.timing(opacity, { toValue: 1, duration: FADE_MS, useNativeDriver: true }).start();
  }, [visible, opacity]);

  // Returns only after the hooks, since React needs them to run in the same order on every render.
  if (!visible) return null;
  return (
    <Animated.View style={[styles.pill, { opacity }, style]}>
      <Typography size="sm" weight="semibold" color="white" style={styles.words}>
        {whereIsYourLagunexLocated.label}
      </Typography>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  pill: {
    minHeight: 38,
    justifyContent: 'center',
    paddingHorizontal: presets[3],
    paddingVertical: 6,
    borderRadius: radius.full,
    backgroundColor: colors['accent-950'],
    pointerEvents: 'none',
  },
  words: { textAlign: 'center' },
});
