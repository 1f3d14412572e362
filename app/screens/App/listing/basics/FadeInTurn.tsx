/*
 * Fades its children in over one stretch of a shared clock, so that blocks given different
 * stretches of the same clock can appear one after another.
 */
import type { ReactNode } from 'react';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

type Props = {
  /** The milliseconds since the block's entrance began. */
  clock: SharedValue<number>;
  from: number;
  to: number;
  children: ReactNode;
};

export function FadeInTurn({ clock, from, to, children }: Props) {
  // With from 200 and to 500, a clock at 350 gives an opacity of 0.5, and 'clamp' holds it at 0
  // before and 1 after.
  const style = useAnimatedStyle(() => ({ opacity: interpolate(clock.get(), [from, to], [0, 1], 'clamp') }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
