import { colors, presets, radius, Touchable, Typography, type TypographyProps } from 'korvane';
import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { useStepBack } from '@/domain/listing-onboarding/steps/useStepBack';

export type FooterProps = {
  handleContinue?(event: GestureResponderEvent): void;
  continueDisabled?: boolean;
  /** In place of one step back. */
  handleBack?(): void;
  goBackLabel?: string;
  nextLabel?: string;
  backDisabled?: boolean;
  /** Only the next button, across the whole width. So it is without a `goBackLabel`, too. */
  isFullWidth?: boolean;
  middleLabel?: string;
  saving?: boolean;
};

/** The link may do something else, such as "Go live Dec 20", which the phone's back button must never do. */
const leadsBack = (label: string) => /\bback\b/i.test(label);

const LARGE_TYPE = 1.2;

/** The bar at the bottom of an onboarding step. The phone's back button does what its back link does. */
export function Footer({
  handleContinue,
  continueDisabled = false,
  handleBack,
  goBackLabel = 'Go back',
  nextLabel = 'Yep, continue!',
  backDisabled = false,
  isFullWidth = false,
  middleLabel,
  saving = false,
}: FooterProps) {
  const look = useOnboardingV2() ? secondLook : firstLook;
  const { bottom } = useSafeAreaInsets();
  const isTypeLarge = useWindowDimensions().fontScale > LARGE_TYPE;
  const isAlone = isFullWidth || !goBackLabel;
  const hasOwnWayBack = !isAlone && !backDisabled && leadsBack(goBackLabel);
  const goBack = useStepBack(hasOwnWayBack ? handleBack : undefined);
  const isOff = continueDisabled && !saving;
  // "Saving..." may be shorter, and the pressed button would shrink away from the finger.
  const [nextWidth, setNextWidth] = useState(0);

  return (
    <View
      style={[
        styles.bar,
        look.bar,
        { paddingBottom: bottom },
        isAlone && styles.centred,
        isTypeLarge && styles.stacking,
      ]}
    >
      <View style={[styles.below, look.below]} />
      {!isAlone && (
        <Touchable
          disabled={backDisabled}
          onPress={handleBack ?? goBack}
          style={[styles.back, !middleLabel && styles.yielding, look.back, backDisabled && styles.backOff]}
        >
          <Typography numberOfLines={2} {...look.backText}>
            {goBackLabel}
          </Typography>
        </Touchable>
      )}
      {!isAlone && !!middleLabel && (
        <Typography size="sm" weight="semibold" color="text-secondary" style={styles.middle}>
          {middleLabel}
        </Typography>
      )}
      <Touchable
        disabled={continueDisabled || saving}
        aria-busy={saving}
        onPress={handleContinue}
        onLayout={({ nativeEvent }) => !saving && setNextWidth(nativeEvent.layout.width)}
        style={[
          styles.next,
          look.next,
          isAlone && styles.wide,
          isTypeLarge && !middleLabel && styles.growing,
          saving && !isAlone && { minWidth: nextWidth },
        ]}
      >
        {/* Only the fill fades, so that a button that is off still says what it does. */}
        <View style={[StyleSheet.absoluteFill, look.fill, saving && styles.saving, isOff && styles.off]} />
        <Typography numberOfLines={1} {...look.nextText} color={isOff ? 'text-secondary' : 'white'}>
          {saving ? 'Saving...' : nextLabel}
        </Typography>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: presets[2] },
  // The strip that a frame keeps free under its footer.
  below: { position: 'absolute', top: '100%', left: 0, right: 0, height: 60, pointerEvents: 'none' },
  centred: { justifyContent: 'center' },
  // What doesn't fit beside the button goes under it.
  stacking: { flexWrap: 'wrap-reverse', columnGap: presets[3] },
  back: { minHeight: 44, justifyContent: 'center' },
  yielding: { flexShrink: 1 },
  backOff: { opacity: 0.4 },
  middle: { flex: 1, textAlign: 'center' },
  next: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  wide: { flex: 1 },
  growing: { flexGrow: 1 },
  saving: { opacity: 0.7 },
  off: { opacity: 0.1 },
});

type Look = { backText: TypographyProps; nextText: TypographyProps };

const firstLook = {
  ...StyleSheet.create({
    bar: {
      paddingHorizontal: horizontalSpacing.midLarge,
      paddingTop: verticalSpacing.midLarge,
      backgroundColor: colors['accent-50'],
    },
    below: { backgroundColor: colors['accent-50'] },
    back: {},
    next: {
      minHeight: 52,
      paddingHorizontal: horizontalSpacing.large,
      borderRadius: radius.full,
    },
    fill: { backgroundColor: colors['background-accent'] },
  }),
  ...({
    backText: { weight: 'bold', color: 'text-tertiary', underline: true },
    nextText: { weight: 'bold' },
  } satisfies Look),
};

const secondLook = {
  ...StyleSheet.create({
    bar: { paddingHorizontal: 20, paddingTop: 21, backgroundColor: colors.white },
    below: { backgroundColor: colors.white },
    back: { paddingHorizontal: 16 },
    next: { height: 52, paddingHorizontal: 27, borderRadius: radius.full },
    fill: { backgroundColor: colors['background-btn-primary'] },
  }),
  ...({
    backText: { color: 'blackAlpha-full' },
    nextText: { weight: 'semibold' },
  } satisfies Look),
};
