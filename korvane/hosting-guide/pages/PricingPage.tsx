/*
 * Shows pricing advice: a picture with two animated price tags over it, then a numbered list of
 * tips. PricingPage pairs the copy with the caller's handlers and passes the remaining props to
 * GuidePage. Each PriceTier runs its own spring from its own delay, so the two tags share no state
 * and need no coordination. Reduced motion and cramped layouts are settled inside PriceTier, not
 * by the page.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import pricingPicture from '../../assets/hosting-guide/pricing-overlay.jpg';
import { hostingGuidePricing as copy } from '../../copy/hosting-guide/hostingGuidePricing';
import { HAS_NATIVE_DRIVER } from '../../motion/nativeDriver';
import { useReducedMotion } from '../../motion/useReducedMotion';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { shadows } from '../../tokens/shadows';
import { asWritten, type GuidePageProps, type GuideWords } from '../GuideLayout';
import { GuideCta } from '../pieces/GuideCta';
import { GuideHeading } from '../pieces/GuideHeading';
import { GuidePage } from '../pieces/GuidePage';
import { GuidePicture, overlaidType } from '../pieces/GuidePicture';
import { GuideTexts } from '../pieces/GuideTexts';
import { useIsCramped } from '../pieces/useIsCramped';

/**
 * A tip whose handler is missing keeps its number and text but has no button, because GuideCta
 * then returns null.
 */
export type PricingActions = {
  onGoToPricing?(): void;
  onBrowseLocalPools?(): void;
  onAskVexta?(): void;
  onSetAdvancedPricing?(): void;
};

export function PricingPage({
  onGoToPricing,
  onBrowseLocalPools,
  onAskVexta,
  onSetAdvancedPricing,
  reword = asWritten,
  ...page
}: GuidePageProps & GuideWords & PricingActions) {
  // `as const` keeps each row a tuple, so destructuring gives strings for the texts and a function
  // for the handler. As a plain array, every element would have the type of the whole mixture. The
  // order here sets the printed numbers.
  const tips = [
    [copy.pricingTip1Title, copy.pricingTip1Body, copy.pricingTip1Cta, onGoToPricing],
    [copy.pricingTip2Title, copy.pricingTip2Body, copy.pricingTip2Cta, onBrowseLocalPools],
    [copy.pricingTip3Title, copy.pricingTip3Body, copy.pricingTip3Cta, onAskVexta],
    [copy.pricingTip4Title, copy.pricingTip4Body, copy.pricingTip4Cta, onSetAdvancedPricing],
  ] as const;

  // The tags start 300 ms apart, at 600 and 900, so the top left price drops in before the bottom
  // right one. In the list, keys use the title before `reword`, so rewording cannot change a row's
  // identity. The number is `index + 1` and hidden from screen readers. The rule is drawn above a
  // row only when its index is over 0, so four tips get three lines.
  return (
    <GuidePage {...page} title={copy.pricingTitle} intro={copy.pricingIntro}>
      <View style={styles.slow}>
        <GuidePicture source={pricingPicture}>
          <View style={styles.first}>
            <PriceTier
              guests={copy.pricingOverlayTier1Guests}
              rate={copy.pricingOverlayTier1Rate}
              finalRate={copy.pricingOverlayTier1FinalRate}
              delay={600}
            />
          </View>
          <View style={styles.second}>
            <PriceTier
              guests={copy.pricingOverlayGuests}
              rate={copy.pricingOverlayRate}
              finalRate={copy.pricingOverlayTier2FinalRate}
              delay={900}
            />
          </View>
        </GuidePicture>
        <GuideTexts size="base" title={reword(copy.pricingSlowTitle)} body={copy.pricingSlowBody} />
      </View>

      <View>
        <GuideHeading>{copy.pricingTipsTitle}</GuideHeading>
        {tips.map(([title, body, cta, onPress], index) => (
          <View key={title} style={[styles.tip, index > 0 && styles.ruled]}>
            <Typography
              aria-hidden
              variant="title"
              size="xl"
              weight="extrabold"
              color="accent-400"
              style={styles.number}
            >
              {index + 1}
            </Typography>
            <View style={styles.texts}>
              <GuideTexts size="xs" title={reword(title)} body={reword(body)} />
              <GuideCta onPress={onPress}>{reword(cta)}</GuideCta>
            </View>
          </View>
        ))}
      </View>
    </GuidePage>
  );
}

type PriceTierProps = {
  guests: string;
  rate: string;
  /**
   * Comes ready formatted, like `rate`: nothing here calculates a price or checks that this one is
   * lower.
   */
  finalRate: string;
  /** After how long the lower price drops in. */
  delay: number;
};

/** What a group pays, beside the higher price that it replaces. */
function PriceTier({ guests, rate, finalRate, delay }: PriceTierProps) {
  // With reduced motion the animated style is left off altogether, so the final price stands at
  // full size and opacity from the first frame, without waiting for `delay`.
  const isStill = useReducedMotion();
  const isCramped = useIsCramped();
  // The lazy initialiser makes one value per mounted tag and keeps it across renders. A new value
  // on each render would put the price back to 0, which is invisible.
  const [arrival] = useState(() => new Animated.Value(0));

  // `arrival` never changes identity, so this runs on mount and again only if `delay` changes.
  useEffect(() => {
    const drop = Animated.spring(arrival, {
      toValue: 1,
      delay,
      friction: 6,
      useNativeDriver: HAS_NATIVE_DRIVER,
    });
    drop.start();
    // Stops the spring on unmount or before a new one starts, so that two never drive the same
    // value.
    return () => drop.stop();
  }, [arrival, delay]);

  // Maps 0 to 0.6 and 1 to full size; halfway, at 0.5, the scale is 0.8. The range is not clamped,
  // so where the spring overshoots 1 the price grows slightly past its size before it settles.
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

/**
 * `rates` wraps, so a final price that does not fit beside the struck one moves below it. `small`
 * comes after `tier` in the style list and so overrides its padding.
 */
const styles = StyleSheet.create({
  slow: { gap: presets[3] },
  first: { position: 'absolute', left: 12, top: 12 },
  second: { position: 'absolute', right: 12, bottom: 12 },
  tip: { flexDirection: 'row', gap: presets[3], paddingVertical: presets[4] },
  ruled: { borderTopWidth: 1, borderColor: colors['border-secondary'] },
  number: { minWidth: 24, marginTop: -presets[2] },
  texts: { flex: 1, gap: presets[3] },
  tier: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: radius.md,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.floating,
  },
  small: { paddingHorizontal: 8, paddingVertical: 4 },
  rates: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: presets[1] },
  struck: { textDecorationLine: 'line-through' },
});
