import { Button, presets, radius, Text } from 'korvane';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type SheetHandle, SkeletonLoader } from '@/components';
import { describeChoice } from './describeChoice';
import { FooterDiscounts } from './FooterDiscounts';
import { FooterPrice } from './FooterPrice';
import { PriceDetailsSheet } from './PriceDetailsSheet';
import type { useFooterPrice } from './useFooterPrice';

/** Beyond it, price and button need a line each. */
const LARGE_FONT = 1.3;

type Props = {
  price: ReturnType<typeof useFooterPrice>;
  buttonText: string;
  isReady: boolean;
  /** Among the passes, whose own buttons come first. */
  isInSheet: boolean;
  /** Without it there is no button. */
  onBook?(): void;
};

export function BookingBar({ price, buttonText, isReady, isInSheet, onBook }: Props) {
  const sheet = useRef<SheetHandle>(null);
  const isStacked = useWindowDimensions().fontScale > LARGE_FONT;
  const { display, discounts, booking, details } = price;
  const openDetails = () => sheet.current?.present();

  return (
    <>
      {isInSheet && (
        <Text preset="subheadline" weight="bold">
          Book without a pass
        </Text>
      )}
      {!isInSheet && discounts.length > 0 && <FooterDiscounts discounts={discounts} onPress={openDetails} />}
      {!isInSheet && discounts.length === 0 && price.expectsDiscounts && (
        <SkeletonLoader visible width={160} height={44} style={styles.awaited} />
      )}
      <View style={isStacked ? styles.stack : styles.row}>
        <FooterPrice
          price={display}
          caption={describeChoice(booking.bookingConfig, display.isDailyPricing)}
          onPress={openDetails}
        />
        {onBook && (
          <Button
            size="xl"
            variant={isInSheet ? 'outline' : 'accent'}
            buttonStyle="capsule"
            disabled={!isReady}
            onPress={onBook}
            typographyProps={{ weight: 'bold' }}
            style={[styles.button, !isReady && styles.waiting]}
          >
            {buttonText}
          </Button>
        )}
      </View>
      <PriceDetailsSheet
        sheetRef={sheet}
        {...booking}
        onRetry={details.retryPricing}
        priceDetails={{ ...details.pricingDetails, discounts }}
        loading={display.loading}
        listingCountryCode={display.countryCode}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: presets[3] },
  stack: { gap: presets[2] },
  button: { flexShrink: 0, minWidth: 128 },
  waiting: { opacity: 0.4 },
  awaited: { borderRadius: radius.full },
});
