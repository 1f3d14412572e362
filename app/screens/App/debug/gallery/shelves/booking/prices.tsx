/*
 * Shows the price of a booking in its various places: the summary, the foot bar and its states,
 * the deposit and special price sheets, the offers and the notices. Looks of the summary and the
 * foot bar are records with captions as keys and props as values, which the demos map over and
 * spread onto the component. One set of sections and one offer serve several exhibits, so an edit
 * to either shows in more than one place.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { SpecialPriceSheet } from '@/domain/booking-changes/SpecialPriceSheet';
import { AdvanceNotice } from '@/domain/price-breakdown/AdvanceNotice';
import { DailyBookingNotice } from '@/domain/price-breakdown/DailyBookingNotice';
import { SecurityDepositIntroSheet } from '@/domain/price-breakdown/deposit/SecurityDepositIntroSheet';
import { PriceSummary } from '@/domain/price-breakdown/PriceSummary';
import { PriceWave, priceWaveFooterBannerStyle } from '@/domain/price-breakdown/PriceWave';
import type { DisplayLine, DisplaySection } from '@/domain/price-breakdown/priceLines';
import { LongBookingSmartPricingBanner } from '@/domain/pricing/smart/LongBookingSmartPricingBanner';
import { OffPeakSmartPricingBanner } from '@/domain/pricing/smart/OffPeakSmartPricingBanner';
import type { ParsedSmartPricingDisplay } from '@/domain/pricing/smart/parseSmartPricingDisplay';
import { SameDayCardSmartPricingBanner } from '@/domain/pricing/smart/SameDayCardSmartPricingBanner';
import { SameDayFloatingSmartPricingBanner } from '@/domain/pricing/smart/SameDayFloatingSmartPricingBanner';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithSheet } from '@/screens/App/debug/gallery/shelves/kit/sheetContents';

/**
 * The rest is spread last, so a caller can switch on a flag, add a subtitle, or set a field that
 * has no default here, such as is_premium.
 */
const line = (title: string, amount: string, rest: Partial<DisplayLine> = {}): DisplayLine => ({
  title,
  amount,
  subtitle: null,
  is_discount: false,
  is_total: false,
  is_subtotal: false,
  ...rest,
});

/**
 * Amounts are finished strings and nothing here adds them up, so they have to be kept consistent
 * by hand. 3 hours at 70 make 210, and 20 percent off (42) leaves 168. The member savings and the
 * service fee of 16.80 cancel out, so the total is 168 again.
 */
const sections: DisplaySection[] = [
  {
    lines: [
      line('$70.00 × 3 hours', '$210.00', { subtitle: 'For up to 10 guests' }),
      line('Monday discount', '-$42.00', { is_discount: true, subtitle: '20% off' }),
      line('Subtotal', '$168.00', { is_subtotal: true }),
    ],
  },
  {
    lines: [
      line('Member savings', '-$16.80', { is_premium: true }),
      line('Service fee', '$16.80'),
      line('Total', '$168.00', { is_total: true }),
    ],
  },
];

/**
 * The limit of 15 guests and the amount of 150 below are written again as threshold and amount of
 * the guest's deposit sheet, so change them together.
 */
const deposit = {
  id: '1',
  country_code: 'US',
  security_deposit_min_guests: 15,
};

const SUMMARIES: Record<string, ComponentProps<typeof PriceSummary>> = {
  showTitle: { showTitle: true },
  'isCondensed, isHost, showInfo': { isCondensed: true, isHost: true, showInfo: true },
  'isCondensedWithoutBold, with a deposit': {
    isCondensedWithoutBold: true,
    listing: deposit,
    securityDepositAmount: 150,
  },
};

/**
 * Has to stay above WAVES, which builds a banner from it while the module loads; a const cannot be
 * read before its own line has run.
 */
const offer: ParsedSmartPricingDisplay = {
  title: 'Save 15% today',
  description: 'Book a swim for today and get **15% off** every hour.',
  icon: 'price-tag',
};

/**
 * The shorthand keys double as captions. One piece of JSX renders all four, so a banner added here
 * has to accept pricing and onDismiss.
 */
const banners = {
  OffPeakSmartPricingBanner,
  LongBookingSmartPricingBanner,
  SameDayCardSmartPricingBanner,
  SameDayFloatingSmartPricingBanner,
};

/**
 * The props are partial because the demo supplies buttonText, and a look could still replace it,
 * being spread afterwards. The prices repeat those in sections: 168 now, 210 before the discount.
 */
const WAVES: Record<string, Partial<ComponentProps<typeof PriceWave>>> = {
  'showDiscount, sections': { price: '$168', previousPrice: '$210', showDiscount: true, sections },
  showHourlyPrice: { price: '$70', showHourlyPrice: true, disabled: true },
  onRetry: { onRetry: () => undefined },
  isBusy: { price: '$168', isBusy: true },
  'isLoading, bottomBanner': {
    isLoading: true,
    bottomBanner: <LongBookingSmartPricingBanner pricing={offer} style={priceWaveFooterBannerStyle} />,
  },
};

export const prices: Exhibit[] = [
  {
    name: 'PriceSummary',
    from: '@/domain/price-breakdown/PriceSummary',
    use: 'What a booking costs, line by line, as the server words it.',
    // sections stands before the spread, so a look may bring its own; none of the three does.
    Demo: () =>
      Object.entries(SUMMARIES).map(([caption, look]) => (
        <Specimen key={caption} caption={caption}>
          <PriceSummary sections={sections} {...look} />
        </Specimen>
      )),
  },
  {
    name: 'PriceWave',
    from: '@/domain/price-breakdown/PriceWave',
    use: 'The foot of a booking step: the price so far, and the way on.',
    Demo: () =>
      Object.entries(WAVES).map(([caption, look]) => (
        <Specimen key={caption} caption={caption}>
          <View style={styles.screen}>
            <PriceWave buttonText="Continue" {...look} />
          </View>
        </Specimen>
      )),
  },
  {
    name: 'SecurityDepositIntroSheet',
    from: '@/domain/price-breakdown/deposit/SecurityDepositIntroSheet',
    use: 'How a deposit works, for guests and for hosts.',
    // Only the guest's sheet is given an amount and a threshold. The host's goes without them and
    // without guestMode.
    Demo: () => (
      <>
        <WithSheet label="Guest">
          {(sheet) => <SecurityDepositIntroSheet guestMode sheetRef={sheet} amount="$150" threshold={15} />}
        </WithSheet>
        <WithSheet label="Host">{(sheet) => <SecurityDepositIntroSheet sheetRef={sheet} />}</WithSheet>
      </>
    ),
  },
  {
    name: 'SpecialPriceSheet',
    from: '@/domain/booking-changes/SpecialPriceSheet',
    use: "A host's own price, for a special offer or a booking that is put together.",
    // The flag becomes a string for the key because React's key type does not accept a boolean.
    // The basePrice of 168 is the total of sections as a number, and has to follow it.
    Demo: () =>
      [false, true].map((isUpdateFlow) => (
        <WithSheet key={String(isUpdateFlow)} label={isUpdateFlow ? 'Update' : 'Custom price'}>
          {(sheet) => (
            <SpecialPriceSheet
              isHost
              isUpdateFlow={isUpdateFlow}
              forwardRef={sheet}
              sections={sections}
              basePrice={168}
              loadingPrice={false}
              bookingId={1}
              customSetPrice={() => {}}
            />
          )}
        </WithSheet>
      )),
  },
  {
    name: 'SmartPricingBanner',
    from: '@/domain/pricing/smart/',
    use: 'An offer for a quiet hour, a long booking or today.',
    // The capital in Banner matters: JSX takes a lower-case tag for the name of a built-in element
    // and not for a variable that holds a component.
    Demo: () =>
      Object.entries(banners).map(([name, Banner]) => (
        <Specimen key={name} caption={name}>
          <Banner pricing={offer} onDismiss={() => {}} />
        </Specimen>
      )),
  },
  {
    name: 'BookingNotice',
    from: '@/domain/price-breakdown/',
    use: 'AdvanceNotice and DailyBookingNotice: one line above a price.',
    Demo: () => (
      <>
        <AdvanceNotice warning="Hurry! Your desired booking starts soon!" />
        <DailyBookingNotice />
      </>
    ),
  },
];

/**
 * A box of fixed height and full width for the foot bar, so its looks are compared at the same
 * size.
 */
const styles = StyleSheet.create({ screen: { alignSelf: 'stretch', height: 170 } });
