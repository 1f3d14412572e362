/*
 * Puts the pass checkout together and holds what its parts share: the choice of credits and the
 * payment method. The pass and the credits decide which line items are loaded, while usePassMonth
 * tells separately how long the month would run. The sections show both, and the footer gets a
 * price to sell at only when the month is known and not too late. Its retry link asks for both
 * again.
 */
import { presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import { Localization } from '@/core/localization/Localization';
import type { ScreenProps } from '@/core/navigation/routes';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { passTypeConfig } from '@/domain/passes/kinds/passTypeConfig';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { ListingOwnedPassCard } from '@/domain/passes/pills/ListingOwnedPassCard';
import { TOO_LATE, usePassMonth } from '@/domain/passes/usePassMonth';
import { ListingDetails } from './ListingDetails';
import { PassCheckoutFooter } from './PassCheckoutFooter';
import type { PassCheckoutListing } from './PassCheckoutListing';
import { PassCheckoutPricingSection } from './PassCheckoutPricingSection';
import { CheckoutReservationHeader } from './pending-booking/CheckoutReservationHeader';
import { usePassLineItems } from './purchase/usePassLineItems';
import { PassCancellationPolicy } from './shared/PassCancellationPolicy';
import { PassCheckoutFrame } from './shared/PassCheckoutFrame';
import { PassCheckoutPaymentSection } from './shared/PassCheckoutPaymentSection';
import { PassCheckoutSectionWrapper } from './shared/PassCheckoutSectionWrapper';
import { useScrollToPayment } from './shared/useScrollToPayment';

/**
 * Merges this route into the app's shared route map, which is what gives
 * ScreenProps<'PassCheckout'> its typed params. The params sit beside the screen that reads them,
 * so a change here is checked wherever the route is opened.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassCheckout: {
      listing: PassCheckoutListing;
      pass: HostPassV2;
      /** The purchase renews a pass that the guest has had. */
      fromRenewPass?: boolean;
      /** The end of that pass, if it still runs. */
      paidUntil?: string | null;
      /**
       * Makes the screen show the booking under way among the pass details, and is also passed on
       * to the purchase.
       */
      fromPassRecommendations?: boolean;
      /** What the pass would save on the booking under way, in currency units. */
      potentialSavings?: number;
    };
  }
}

/** A month of a host's pass, before it is bought. */
export function PassCheckoutScreen({ route }: ScreenProps<'PassCheckout'>) {
  // New params can arrive while the screen stays mounted, another pass for instance. Price and
  // month follow the pass id, but the chosen credits and payment method are kept.
  const { listing, pass, fromRenewPass, paidUntil, fromPassRecommendations, potentialSavings } = route.params;
  // Lives here because the payment section changes it while both the price and the purchase depend
  // on it.
  const [applyCredits, setApplyCredits] = useState(false);
  // Undefined until the payment section sets one. Meanwhile the footer keeps its button disabled
  // and offers a link that scrolls to that section.
  const [paymentMethod, setPaymentMethod] = useState<CheckoutPaymentMethod>();
  // The problem here concerns the price alone; the month has its own in term. Both have a retry,
  // and so they are kept under different names.
  const { lineItems, problem, retry } = usePassLineItems(pass.id, applyCredits);
  const { formatCurrency } = Localization(listing.country_code);
  // What is left in term is the month's problem, its retry and findMonthNews. A month without a
  // lastDay is one that renews, whereas no month at all means that its end isn't known.
  const { month, isTooLate, ...term } = usePassMonth(Number(listing.id), pass.id, paidUntil);
  const { scrollViewRef, scrollToPayment, onPaymentLayout } = useScrollToPayment();

  // Withholding the price closes both ways to pay, as the footer then has no total for a wallet
  // and disables its own button. The pricing section still gets the plain line items, so a
  // subtotal can stand above a button that can't be pressed. The renewal text needs a loaded month
  // without a last day, so nothing is promised while the month is unknown. Its price is in
  // hundredths: 4500 is shown as 45.
  return (
    <PassCheckoutFrame
      scrollViewRef={scrollViewRef}
      testID="PassCheckoutScreen"
      footer={
        <PassCheckoutFooter
          pass={pass}
          listing={listing}
          // Nobody buys a month without reading when it ends.
          pricingSummary={month && !isTooLate ? lineItems : undefined}
          priceProblem={problem ?? term.problem ?? (isTooLate ? TOO_LATE : undefined)}
          reloadPrice={() => {
            // The footer shows one problem at a time, the price's before the month's, so a single
            // link has to clear either. Retrying just one could leave the button disabled.
            retry();
            term.retry();
          }}
          applyCredits={applyCredits}
          paymentMethod={paymentMethod}
          scrollToPaymentSelector={scrollToPayment}
          fromRenewPass={fromRenewPass}
          lastDay={month?.lastDay}
          findMonthNews={term.findMonthNews}
          fromPassRecommendation={fromPassRecommendations}
        />
      }
    >
      <PassCheckoutSectionWrapper title="Confirm pass purchase" showDivider style={styles.first}>
        <ListingDetails listing={listing} pass={pass} month={month} />
      </PassCheckoutSectionWrapper>
      <PassCheckoutSectionWrapper title="Pass details" showDivider>
        <View style={styles.pass}>
          <LagunexSvg
            icon={passTypeConfig[pass.type]?.marketingIcon ?? 'PassesColored'}
            width={moderateScale(36)}
            height={moderateScale(24)}
          />
          <Text weight="semibold" style={styles.name}>
            {pass.name}
          </Text>
        </View>
        {!!pass.description && (
          <Text preset="subheadline" color="secondary" style={styles.description}>
            {pass.description}
          </Text>
        )}
        <ListingOwnedPassCard isCheckout listing={listing} pass={pass} month={month} />
        {fromPassRecommendations && (
          <CheckoutReservationHeader listing={listing} potentialSavings={potentialSavings} />
        )}
      </PassCheckoutSectionWrapper>
      <PassCheckoutSectionWrapper title="Pay with" showDivider onLayout={onPaymentLayout}>
        <PassCheckoutPaymentSection
          listing={listing}
          pass={pass}
          applyCredits={applyCredits}
          setApplyCredits={setApplyCredits}
          paymentMethod={paymentMethod}
          setPaymentMethod={setPaymentMethod}
        />
      </PassCheckoutSectionWrapper>
      <PassCheckoutSectionWrapper showDivider>
        <PassCheckoutPricingSection pricingSummary={lineItems} hasFailed={!!problem} />
        {pass.fullPrice && month && !month.lastDay && (
          <Text preset="subheadline" color="secondary" style={styles.renewal}>
            {`Renews at ${formatCurrency(pass.fullPrice.amount / 100)} a month, as long as its host offers it and the season allows. You can turn that off anytime.`}
          </Text>
        )}
      </PassCheckoutSectionWrapper>
      <PassCheckoutSectionWrapper title="Pass terms">
        <PassCancellationPolicy pass={pass} month={month} />
      </PassCheckoutSectionWrapper>
    </PassCheckoutFrame>
  );
}

const styles = StyleSheet.create({
  // The header's own room is enough.
  first: { marginTop: 0 },
  pass: { flexDirection: 'row', alignItems: 'center', gap: presets[3], marginVertical: presets[3] },
  name: { flex: 1 },
  renewal: { marginTop: presets[3] },
  description: { marginBottom: presets[3] },
});
