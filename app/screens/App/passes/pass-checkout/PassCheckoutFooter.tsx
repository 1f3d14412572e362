/*
 * Draws the bottom of the pass checkout and starts the purchase from it. Price, payment method and
 * listing come in as props, and the same props feed usePassPurchase, whose state decides what is
 * drawn: agreement and pay button before the pass is bought, a thank-you line and a way back after
 * it. Wallet buttons and the ordinary button both end in the same purchase function. Apart from
 * that, each price shown is reported to analytics.
 */
import { Text } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Button, useAppNavigation } from '@/components';
import { FieldError } from '@/components/form/parts/FieldError';
import { WaveFooter } from '@/components/frames/WaveFooter';
import { Type } from '@/core/analytics/plan/enums';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { Localization } from '@/core/localization/Localization';
import { getCheckoutId } from '@/core/session/storedValues';
import { userStore } from '@/core/stores/userStore';
import { trackBookingDetails } from '@/domain/booking-submission/trackBookingDetails';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/type-names/mapListingTypeToTrackingProperty';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { isWallet } from '@/domain/payments/pseudoSources';
import { usePayments } from '@/domain/payments/wallets/usePayments';
import type { UnpaidPass } from './purchase/sendPassPurchase';
import { type PassPurchaseProps, usePassPurchase } from './purchase/usePassPurchase';
import { AgreementLine } from './shared/AgreementLine';
import { FooterHint } from './shared/FooterHint';
import { PayButton } from './shared/PayButton';

type Props = PassPurchaseProps & {
  /** Why there is no price. */
  priceProblem?: string;
};

/**
 * Used for the button and for the agreement line, so that the line names the button the guest
 * really sees.
 */
const CAPTION = 'Purchase Pass';

/** The one place where a guest commits to a pass. */
export function PassCheckoutFooter({ priceProblem, ...props }: Props) {
  const { listing, pricingSummary, reloadPrice, paymentMethod, scrollToPaymentSelector, lastDay } = props;
  const navigation = useAppNavigation();
  // The lock lives in a shared store, so a payment under way disables the wallet buttons here
  // whichever component took the lock.
  const isPaying = usePaymentLock((state) => state.isPaying);
  const { purchase, error, isBought, onWalletPaid, onWalletFailed } = usePassPurchase(props);

  // Amounts come in hundredths, so 2550 becomes 25.5. Without a price the total stays undefined.
  const total = pricingSummary ? pricingSummary.totalPrice.amount / 100 : undefined;
  // A wallet needs an amount to ask for. With a total of 0 or none this is false and the ordinary
  // button is drawn, which can still be pressed at 0, because it checks for a price summary and
  // not for its amount.
  const isWalletPurchase = isWallet(paymentMethod) && !!total;
  useDetailsReport(listing, total);

  // The wallet reports back through these callbacks, which belong to usePassPurchase; that way its
  // error and isBought cover wallet payments too.
  const { renderPaymentButtons } = usePayments<UnpaidPass>({
    selectedPaymentMethod: paymentMethod,
    amount: total,
    onSuccess: onWalletPaid,
    onGooglePayCancelled: onWalletFailed,
  });

  function renderButton() {
    // Tested first: once the pass is bought, neither pay button is drawn, so no second purchase
    // can start here.
    if (isBought) return <Button text="Back to your booking" onPress={() => navigation.goBack()} />;
    if (isWalletPurchase)
      return renderPaymentButtons(paymentMethod, {
        // Passing true marks a wallet purchase, and its result goes back to the wallet buttons.
        // PayButton passes false.
        fetchPaymentIntentClientSecret: () => purchase(true),
        onSubmitValidation: () => !!paymentMethod?.id,
        amount: total,
        itemDetails: {
          label: `Monthly pass for ${listing.title ?? ''}`,
          country_code: listing.country_code,
          merchantName: listing.user?.firstname,
        },
        disabled: isPaying,
      });
    return (
      <PayButton
        text={pricingSummary ? `${CAPTION} • ${pricingSummary.totalDisplayPrice}` : CAPTION}
        disabled={!pricingSummary || !paymentMethod?.id}
        onPay={() => purchase(false)}
      />
    );
  }

  // A price problem comes with a link to try again. If the purchase ends with the very same
  // message, it is left out below, so the guest doesn't read it twice.
  return (
    <WaveFooter>
      {isBought ? (
        <Text weight="semibold" style={styles.centred}>
          {lastDay ? `The pass is yours until ${lastDay}!` : 'The pass is yours for a month!'}
        </Text>
      ) : (
        <AgreementLine buttonText={CAPTION} countryCode={listing.country_code} />
      )}
      {renderButton()}
      {priceProblem && <FooterHint isAlert text={priceProblem} linkText="Try again" onPress={reloadPrice} />}
      {pricingSummary && !paymentMethod && (
        <FooterHint text="How will you pay?" linkText="Choose" onPress={scrollToPaymentSelector} />
      )}
      {!!error && error !== priceProblem && (
        <FieldError message={error} weight="bold" style={styles.centred} />
      )}
    </WaveFooter>
  );
}

/** Reports each price that the guest is shown. It tells of the booking checkout's payment method, not of this one's. */
function useDetailsReport(listing: PassPurchaseProps['listing'], total = 0) {
  const { searchId } = useSearchAnalytics();
  const checkout = useOwnCheckout();
  // An effect event sees the values of the latest render without being a dependency, so a new
  // search or currency alone sends no report.
  const report = useEffectEvent(async () => {
    // Method and cards are read from their stores before the await, as they stand when the price
    // appears. The search id is a ref and is read after it.
    const { paymentMethod } = checkout.getState();
    const cards = userStore.getState().paymentMethods;
    const checkoutId = await getCheckoutId();
    trackBookingDetails({
      checkoutId,
      searchId: searchId.current,
      listingId: listing.id,
      totalPrice: total,
      currency: Localization(listing.country_code).getCurrency(),
      savedBookingPaymentMethod: {
        availablePaymentIds: cards.map(({ id }) => id),
        isApplied: !!(paymentMethod && 'isDefault' in paymentMethod && paymentMethod.isDefault),
        isAvailable: cards.length > 0,
        whichPaymentApplied: paymentMethod?.id ?? null,
      },
      globalListingType: mapListingTypeToTrackingProperty(listing.listingType?.name),
      checkoutType: Type.Pass,
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another listing is another checkout
  useEffect(() => {
    // While no price is known the total defaults to 0, which is not reported. Going from 30 to no
    // price and back to 30 therefore reports 30 twice.
    if (total > 0) void report();
  }, [total, listing.id]);
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
});
