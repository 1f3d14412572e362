import { HAS_NATIVE_DRIVER, useReducedMotion } from 'korvane';
import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PULSE_MS, useSkeletonPulse } from './useSkeletonPulse';

type Props = {
  look: keyof typeof opacities;
  style?: StyleProp<ViewStyle>;
};

const opacities = { block: [0.25, 0.5], text: [0.1, 0.2] };

/** An empty view that breathes with all others of its kind. */
export const Pulsing = HAS_NATIVE_DRIVER ? Driven : Styled;

function Driven({ look, style }: Props) {
  const opacity = useSkeletonPulse().interpolate({ inputRange: [0, 1], outputRange: opacities[look] });
  return <Animated.View aria-hidden style={[style, { opacity }]} />;
}

/** Without a native driver, each frame would render every skeleton anew, just when loading needs that time. */
function Styled({ look, style }: Props) {
  const resting = useReducedMotion();
  const [animationDelay] = useState(() => `-${Date.now() % PULSE_MS}ms`);
  const [opacity] = opacities[look];
  const motion = !resting && [pulses[look], { animationDelay } as ViewStyle];
  return <View aria-hidden style={[style, { opacity }, motion]} />;
}

const between = ([low, high]: number[]) =>
  // Only browsers know these, so the types don't.
  ({
    animationKeyframes: { '0%': { opacity: low }, '50%': { opacity: high }, '100%': { opacity: low } },
    animationDuration: `${PULSE_MS}ms`,
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  }) as ViewStyle;

const pulses = StyleSheet.create({ block: between(opacities.block), text: between(opacities.text) });
