/*
 * Shows a group size with two prices, the old one struck through and the new one springing in
 * after a delay. One animated value goes from 0 to 1 and feeds both the opacity and the scale of
 * the new price. With reduced motion that style is left off, so the price is there from the start.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { HAS_NATIVE_DRIVER } from '../../controls/nativeDriver';
import { useReducedMotion } from '../../motion/useReducedMotion';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { shadows } from '../../tokens/shadows';
import { overlaidType } from './GuidePicture';
import { useIsCramped } from './useIsCramped';

type Props = {
  guests: string;
  rate: string;
  finalRate: string;
  /** After how long the lower price drops in. */
  delay: number;
};

/** What a group pays, beside the higher price that it replaces. */
export function PriceTier({ guests, rate, finalRate, delay }: Props) {
  const isStill = useReducedMotion();
  const isCramped = useIsCramped();
  // The initialiser runs on the first render only, so later renders keep the same value and don't
  // hide the price again.
  const [arrival] = useState(() => new Animated.Value(0));

  // A new `delay` stops the spring and starts another from where the value stands, as nothing sets
  // it back to 0. The cleanup also ends it on unmount.
  useEffect(() => {
    const drop = Animated.spring(arrival, {
      toValue: 1,
      delay,
      friction: 6,
      useNativeDriver: HAS_NATIVE_DRIVER,
    });
    drop.start();
    return () => drop.stop();
  }, [arrival, delay]);

  // Halfway, at 0.5, the scale is 0.8. The range isn't clamped, so where the spring overshoots,
  // say to 1.05, the price swells to 1.02 before it settles.
  const scale = arrival.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] });

  return (
    <View style={[styles.tier, isCramped && styles.small]}>
      <Typography {...overlaidType} size="xs" weight="semibold" color="text-secondary">
        {guests}
      </Typography>
      <View style={styles.rates}>
        <Typography {...overlaidType} size="xs" weight="semibold" color="text-tertiary" style={styles.struck}>
          {rate}
        </Typography>
        <Animated.View style={!isStill && { opacity: arrival, transform: [{ scale }] }}>
          <Typography {...overlaidType} variant="title" size="sm" weight="extrabold">
            {finalRate}
          </Typography>
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tier: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: radius.md,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.floating,
  },
  // The picture is smaller then, and its swimmer keeps her head above the prices.
  small: { paddingHorizontal: 8, paddingVertical: 4 },
  rates: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: presets[1] },
  struck: { textDecorationLine: 'line-through' },
});
