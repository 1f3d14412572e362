import { presets, Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { Button, DoubleTapGuard } from '@/components';
import { WaveFooter } from '@/components/frames/WaveFooter';
import { TIC_OPTIONS } from '@/core/constants';
import { Localization } from '@/core/localization/Localization';
import type { useBookListing } from '@/domain/booking-submission/useBookListing';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { usePreBookingChecks } from '@/domain/bookings/usePreBookingChecks';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { usePayments } from '@/domain/payments/usePayments';
import { haptics } from '@/platform/haptics';
import type { CheckoutPrice } from '@/screens/App/checkout/useCheckoutPrice';
import { DeclineOffer } from './DeclineOffer';
import { FooterTotal } from './FooterTotal';
import { getFooterLabel } from './getFooterLabel';

type Props = {
  listing: BookedListing;
  booking: ReturnType<typeof useBookListing>;
  price: CheckoutPrice;
  isSpecialOffer: boolean;
  isPaidPartnership: boolean;
  submitCaption?: string | null;
  /** The host has said yes already. */
  instantOverride?: boolean;
  bookingId?: string | number;
  specialOfferId?: string;
  /** Asked before an offer is declined. It says itself why not. */
  mayDecline(): Promise<boolean>;
  onDeclined?(): void;
};

/** The one place where a guest commits to a booking. */
export function CheckoutFooter({ listing, booking, price, ...props }: Props) {
  const { isSpecialOffer, isPaidPartnership, submitCaption, instantOverride, bookingId } = props;
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const paymentMethod = useCheckoutStore((state) => state.paymentMethod);
  const isUsingKlarna = useCheckoutStore((state) => state.isUsingKlarna);
  const isPaying = usePaymentLock((state) => state.isPaying);
  const isSettled = isSpecialOffer || isPaidPartnership || instantOverride;
  const check = usePreBookingChecks({
    ...bookingConfig,
    poolId: listing.id,
    timeZone: listing.time_zone,
    skip: isSettled,
  });
  const isInstant = instantOverride || isSpecialOffer || check.isInstant;

  const { hasToPay, isReady } = price;
  const { renderPaymentButtons, renderPayWithKlarna } = usePayments({
    selectedPaymentMethod: paymentMethod,
    fetchPaymentIntentClientSecret: booking.submitBooking,
    onSuccess: booking.onWalletPaid,
    onGooglePayCancelled: booking.onWalletFailed,
    itemDetails: { label: listing.title ?? '', country_code: listing.country_code },
    amount: price.summary.guestTotal,
    disabled: !isReady,
  });

  function commit() {
    haptics.trigger('impactLight', TIC_OPTIONS);
    if (hasToPay && !paymentMethod) void booking.changePaymentMethod();
    else void booking.submitBooking();
  }

  function renderControl() {
    if (hasToPay && isUsingKlarna) return renderPayWithKlarna();
    if (hasToPay && paymentMethod?.id === GOOGLE_PAY_ID) return renderPaymentButtons(paymentMethod);
    const { formatCurrency } = Localization(listing.country_code);
    return (
      <DoubleTapGuard>
        <Button
          preset="fullWidthPrimary"
          text={getFooterLabel({
            isPaidPartnership,
            submitCaption,
            isSpecialOffer,
            isInstant,
            price: isReady ? formatCurrency(price.summary.guestTotal, { showZeroCents: true }) : undefined,
          })}
          loading={isPaying || check.loading || price.summary.loading}
          disabled={!isReady}
          onPress={commit}
          style={styles.button}
        />
      </DoubleTapGuard>
    );
  }

  const isRequest = !isInstant && !check.loading && !check.error;
  return (
    <WaveFooter>
      <FooterTotal listing={listing} price={price} />
      {renderControl()}
      {isRequest && isReady && hasToPay && (
        <Text preset="caption" color="secondary" style={styles.note}>
          You pay nothing until {listing.user?.firstname || 'the host'} accepts.
        </Text>
      )}
      {isSpecialOffer && bookingId && (
        <DeclineOffer
          bookingId={bookingId}
          offerId={props.specialOfferId}
          disabled={isPaying}
          mayDecline={props.mayDecline}
          onDeclined={props.onDeclined}
        />
      )}
    </WaveFooter>
  );
}

const styles = StyleSheet.create({
  // Large type takes two lines.
  button: { paddingVertical: presets[2] },
  note: { textAlign: 'center' },
});
