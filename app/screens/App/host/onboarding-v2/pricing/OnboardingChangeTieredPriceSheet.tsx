/*
 * Edits the price of one group size in a bottom sheet. The outer component sets up the sheet and
 * hands the rest to Chooser, which keeps the price on the carousel as a draft. The draft leaves
 * only when Set price is pressed, through onPriceChange; closing the sheet in another way drops
 * it.
 */
import { Button, PriceCarousel, presets, Typography } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsSmallScreen } from '@/components';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { SheetScroll } from '@/components/sheet/parts/SheetScroll';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { TIC_OPTIONS } from '@/core/constants';
import type { BasePrice } from '@/domain/listing-pricing/serverOnboardingBasePriceV2';
import { haptics } from '@/platform/haptics';
import { PriceAdvice } from './PriceAdvice';

type ChooserProps = {
  /** Absent while loading and if that failed. */
  priceData?: BasePrice;
  isLoading: boolean;
  onRetry(): void;
  guestRange?: string;
  /**
   * Both the draft and the carousel start here, so it must be right before the sheet opens.
   */
  initialPrice: number;
  /**
   * Called by the button only, not for each move of the carousel.
   */
  onPriceChange(price: number): void;
};

type Props = ChooserProps & { forwardRef: Ref<SheetHandle>; onClose(): void };

/** Changes the price for one size of party. The caller closes the sheet. */
export const OnboardingChangeTieredPriceSheet = ({ forwardRef, onClose, ...chooser }: Props) => (
  <BottomSheet
    isModal
    forwardRef={forwardRef}
    accessibilityLabel="Set price"
    snapPoints={[useIsSmallScreen() ? '85%' : '70%']}
    dismissPreset="rightX"
    backdropBehavior="close"
    onDismiss={onClose}
  >
    <Chooser {...chooser} />
  </BottomSheet>
);

/** Mounted anew each time the sheet opens, so it starts with the tier's current price. */
function Chooser({ priceData, isLoading, onRetry, guestRange, initialPrice, onPriceChange }: ChooserProps) {
  // Copied once on mounting; later changes of initialPrice don't reach it. Pressing Set price
  // without moving the carousel hands the same price back.
  const [price, setPrice] = useState(initialPrice);
  const isSmall = useIsSmallScreen();

  function choose(next: number) {
    setPrice(next);
    haptics.trigger('impactLight', TIC_OPTIONS);
  }

  // priceData decides first, so a range already there stays visible during a reload; without it,
  // dots show while loading and the retry after that. The button sits outside the scrolling part
  // and is disabled without a range, so a price can't be set before the carousel is there.
  return (
    <>
      <SheetScroll contentContainerStyle={styles.body}>
        <View style={styles.heading}>
          <Typography color="secondary">Set price</Typography>
          {!!guestRange && (
            <Typography role="heading" variant="title" size="base" weight="bold">
              {guestRange}
            </Typography>
          )}
        </View>
        {priceData ? (
          <>
            <PriceCarousel
              minValue={priceData.minimumPrice}
              recommendedMin={priceData.recommendedMin}
              recommendedMax={priceData.recommendedMax}
              increment={priceData.incrementMajor}
              initialValue={initialPrice}
              scale={isSmall ? 1 : 1.5}
              onChange={choose}
            />
            <PriceAdvice price={price} basePrice={priceData} />
          </>
        ) : isLoading ? (
          <DotsLoader />
        ) : (
          <LoadFailure message="We couldn't load the prices for this group." onRetry={onRetry} />
        )}
      </SheetScroll>
      <View style={styles.footer}>
        <Button
          variant="primary"
          buttonStyle="capsule"
          fullWidth
          disabled={!priceData}
          onPress={() => onPriceChange(price)}
        >
          Set price
        </Button>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: presets[3] },
  heading: { alignItems: 'center', gap: presets[1], paddingBottom: presets[2] },
  footer: { paddingHorizontal: presets[3], paddingVertical: presets[3] },
});
