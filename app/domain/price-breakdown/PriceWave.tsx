import { colors, presets } from 'korvane';
import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomWave, Button, DotsLoader, horizontalSpacing, verticalSpacing } from '@/components';
import { TIC_OPTIONS } from '@/core/constants';
import { noteStepTap, StepTapGuard } from '@/domain/bookings/StepTapGuard';
import { haptics } from '@/platform/haptics';
import { PriceWaveAmount, type PriceWaveAmountProps } from './PriceWaveAmount';

const GUARD_MS = 500;

type Props = PriceWaveAmountProps & {
  buttonText: string;
  disabled?: boolean;
  /** A press was felt, and the way on waits for an answer. */
  isBusy?: boolean;
  onPress?(): void;
  /** Draws what stands above the price. */
  renderHeader?(): ReactNode;
  /** A partner's booking has no price: only the button. */
  isPartnershipListing?: boolean;
  /** Drawn under the bar; give it `priceWaveFooterBannerStyle`. */
  bottomBanner?: ReactNode;
};

/** For a banner in the `bottomBanner` place. */
export const priceWaveFooterBannerStyle: StyleProp<ViewStyle> = {
  alignSelf: 'stretch',
  borderRadius: 0,
  marginHorizontal: 0,
  marginVertical: 0,
};

/** The bar at the foot of a booking step: what it costs so far, and the way on. */
export function PriceWave({
  buttonText,
  disabled = false,
  isBusy,
  onPress,
  renderHeader,
  isPartnershipListing = false,
  bottomBanner,
  ...amount
}: Props) {
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);
  const press = () => {
    if (Date.now() - pressedAt.current < GUARD_MS) return;
    pressedAt.current = Date.now();
    noteStepTap();
    haptics.trigger('impactLight', TIC_OPTIONS);
    onPress?.();
  };

  const isWaiting = isPartnershipListing && amount.isLoading;
  const button = (
    <Button
      preset="mediumPrimary"
      text={buttonText}
      aria-label={buttonText}
      disabled={disabled}
      loading={isBusy}
      onPress={press}
      style={[styles.button, isPartnershipListing && styles.wide]}
    >
      {isWaiting && <DotsLoader size={8} height={6} dotColor={colors.white} />}
    </Button>
  );

  return (
    <BottomWave skipBottomInset={!!bottomBanner} style={styles.bar}>
      {!isPartnershipListing && renderHeader?.()}
      <StepTapGuard>
        <View style={[styles.row, !!bottomBanner && styles.roomBelow]}>
          {!isPartnershipListing && <PriceWaveAmount {...amount} />}
          {button}
        </View>
      </StepTapGuard>
      {bottomBanner && <PriceWaveBanner>{bottomBanner}</PriceWaveBanner>}
    </BottomWave>
  );
}

/** As wide as the screen, down to its edge. */
function PriceWaveBanner({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.band, { paddingBottom: Math.max(bottom, verticalSpacing.midLarge) }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'column', alignItems: 'stretch' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  roomBelow: { paddingBottom: presets[3] },
  // At the foot, which stays where it is from step to step, while the price beside it grows and shrinks.
  button: { alignSelf: 'flex-end', minWidth: '40%' },
  wide: { flex: 1 },
  band: { backgroundColor: colors['green-100'] },
});
