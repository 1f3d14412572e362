/*
 * Draws a tab's icon in two layers and fades the focused drawing in and out over the plain one.
 * The plain drawing stays in place beneath, so there is no gap during the fade.
 */
import { colors, HAS_NATIVE_DRIVER } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';

const FADE_MS = 200;
const look = { width: 24, height: 24, color: colors['gray-dark'] };

type Props = { icon: IconName; focusedIcon: IconName; focused: boolean };

export function AnimatedTabIcon({ icon, focusedIcon, focused }: Props) {
  // Made once and kept. Number turns the focus into an opacity of 1 or 0, so the first picture is
  // already right.
  const [opacity] = useState(() => new Animated.Value(Number(focused)));
  const shown = useRef(focused);

  useEffect(() => {
    // Skips the run after mounting, when there is no change to animate.
    if (focused === shown.current) return;
    shown.current = focused;
    Animated.timing(opacity, {
      toValue: Number(focused),
      duration: FADE_MS,
      useNativeDriver: HAS_NATIVE_DRIVER,
    }).start();
  }, [focused, opacity]);

  return (
    <View>
      <LagunexSvg icon={icon} {...look} />
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        <LagunexSvg icon={focusedIcon} {...look} />
      </Animated.View>
    </View>
  );
}
