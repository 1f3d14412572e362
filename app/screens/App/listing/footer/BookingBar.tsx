/*
 * Draws the booking row of the listing footer: discounts on top, the price with its caption, and
 * the button that starts the booking. The data comes ready made in the price prop, so the bar
 * fetches nothing itself and just hands the parts on. A press on the discounts or on the price
 * opens one sheet through a shared ref, and that sheet shows the same discounts as the bar. Inside
 * the sheet of passes a heading takes the place of the discounts.
 */
import { Button, evenLines, HorizontalScroll, presets, radius, Text, Touchable } from 'korvane';
import { type Ref, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  CustomSheet,
  horizontalSpacing,
  mouseDragProps,
  type SheetHandle,
  SkeletonLoader,
} from '@/components';
import type { PricingDiscount } from '@/domain/pricing/pricingDetailsQuery';
import { DiscountRow } from './DiscountRow';
import { describeChoice } from './describeChoice';
import { ListingPricing, type ListingPricingProps } from './ListingPricing';
import { PriceDisplay, type PriceDisplayProps } from './PriceDisplay';
import { priceTexts } from './priceTexts';
import type { useFooterPrice } from './useFooterPrice';

/** With larger letters, price and button need a line each. */
const LARGE_FONT = 1.3;

type Props = {
  /**
   * The display part feeds the price line, discounts the pills, and booking and details the sheet.
   */
  price: ReturnType<typeof useFooterPrice>;
  buttonText: string;
  /**
   * False disables the button and fades it to 0.4; the price beside it doesn't depend on this.
   */
  isReady: boolean;
  /** The bar stands in the sheet of passes, whose own buttons come first. */
  isInSheet: boolean;
  /** The booking is about to open. */
  isBusy: boolean;
  /** Without it there is no button. */
  onBook?(): void;
};

export function BookingBar({ price, buttonText, isReady, isInSheet, isBusy, onBook }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // Exactly 1.3 still gives a row; a scale of 1.35 stacks the two.
  const isStacked = useWindowDimensions().fontScale > LARGE_FONT;
  const { display, discounts, booking, details } = price;
  // The ref is null until the sheet has mounted, and a press before that does nothing.
  const openDetails = () => sheet.current?.present();

  // A fragment, so that these parts are direct children of the bar around them and its gap spaces
  // them. The placeholder is as high as the row of discounts is at least, 44, which limits the
  // jump when they arrive. In the sheet's priceDetails, discounts must follow the spread, or the
  // list in pricingDetails would win over the one shown here.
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
            isBusy={isBusy}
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

/** One line, however many there are: the footer keeps its height on a small phone. */
function FooterDiscounts({ discounts, onPress }: { discounts: PricingDiscount[]; onPress(): void }) {
  // The negative margin cancels the side padding of the bar, so pills scroll to the screen's edge,
  // while the content padding lines the first one up with the price. Change both together. Titles
  // serve as keys, so they must differ within a list.
  return (
    <HorizontalScroll
      {...mouseDragProps}
      style={styles.discounts}
      contentContainerStyle={styles.discountsContent}
    >
      <Touchable onPress={onPress} style={styles.discountsRow}>
        {discounts.map((discount) => (
          <DiscountRow key={discount.title} discount={discount} />
        ))}
      </Touchable>
    </HorizontalScroll>
  );
}

type FooterPriceProps = {
  price: PriceDisplayProps;
  /** What the price is for. */
  caption?: string;
  /**
   * Isn't called while the price loads, as the press target is disabled then.
   */
  onPress(): void;
};

/** The price, and the way to what makes it up. */
function FooterPrice({ price, caption, onPress }: FooterPriceProps) {
  // The label replaces the separate texts inside for a screen reader, so whatever is added to the
  // visible price must be added to spoken as well.
  return (
    <Touchable
      aria-label={spoken(price, caption)}
      disabled={price.loading}
      onPress={onPress}
      style={styles.price}
    >
      <PriceDisplay {...price} />
      <Text
        preset="subheadline-small"
        weight="semibold"
        color="secondary"
        textBreakStrategy="balanced"
        style={[styles.link, evenLines]}
      >
        {caption ?? 'Price details'}
      </Text>
    </Touchable>
  );
}

function spoken({ loading, ...price }: PriceDisplayProps, caption?: string) {
  const { amount, unit, former } = priceTexts(price);
  // While loading there is no amount to read, so just "Price details" remains. Otherwise "$75",
  // "/hr" and the caption "Sat, Jul 5" become "$75/hr, Sat, Jul 5, Price details".
  const parts = loading ? [] : [amount + unit, former && `instead of ${former}`, caption];
  // The filter drops a missing former price or caption, which would otherwise leave stray commas.
  return [...parts, 'Price details'].filter(Boolean).join(', ');
}

/**
 * The caller can't pass hasValidBookingConfig, because the sheet works it out from the booking
 * itself.
 */
type PriceDetailsSheetProps = Omit<ListingPricingProps, 'hasValidBookingConfig'> & {
  sheetRef: Ref<SheetHandle>;
};

function PriceDetailsSheet({ sheetRef, ...pricing }: PriceDetailsSheetProps) {
  const { selectedDate, startTime, endTime } = pricing.bookingConfig;
  return (
    <CustomSheet
      isModal
      wavySheet
      canClose
      useScrollView
      enableDynamicResize
      accessibilityLabel="Price details"
      sheetRef={sheetRef}
    >
      <ListingPricing {...pricing} hasValidBookingConfig={!!(selectedDate && startTime && endTime)} />
    </CustomSheet>
  );
}

/**
 * The button keeps its width and the price shrinks, so a long caption wraps instead of squeezing
 * the button.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: presets[3] },
  stack: { gap: presets[2] },
  button: { flexShrink: 0, minWidth: 128 },
  waiting: { opacity: 0.4 },
  awaited: { borderRadius: radius.full },
  price: { flexShrink: 1, minHeight: 44 },
  link: { textDecorationLine: 'underline' },
  discounts: { marginHorizontal: -horizontalSpacing.midLarge },
  discountsContent: { paddingHorizontal: horizontalSpacing.midLarge },
  discountsRow: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 44 },
});
