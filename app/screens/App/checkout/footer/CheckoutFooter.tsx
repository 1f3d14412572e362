/*
 * Draws the bottom of the checkout: the total, what still stands in the way, the control that
 * pays, and for a special offer a link to decline it. Price, needs and booking functions come in
 * as props, while the payment method, the Klarna choice and the payment lock are read from shared
 * stores. From these one control is picked: Klarna, Google Pay or the plain button. The wallets
 * are handed the same `submitBooking` that the plain button calls. The total and the decline link
 * used here are declared further down, not imported from the neighbouring modules that export the
 * same names.
 */
import { useNavigation } from '@react-navigation/native';
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, DoubleTapGuard, SkeletonLoader, useSubmit } from '@/components';
import { WaveFooter } from '@/components/frames/WaveFooter';
import { writeTimeSpan } from '@/components/utils/time/clockTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { TIC_OPTIONS } from '@/core/constants';
import { useApolloClient } from '@/core/graphql/hooks';
import { Localization } from '@/core/localization/Localization';
import { showError } from '@/core/toast/showError';
import type { useBookListing } from '@/domain/booking-submission/useBookListing';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { usePayments } from '@/domain/payments/wallets/usePayments';
import { haptics } from '@/platform/haptics';
import { systemAlert } from '@/platform/systemAlert';
import type { Obstacle } from '@/screens/App/checkout/Obstacle';
import type { CheckoutNeeds } from '@/screens/App/checkout/useCheckoutNeeds';
import type { CheckoutPrice } from '@/screens/App/checkout/useCheckoutPrice';
import { getFooterLabel } from './getFooterLabel';
import { sendDecline } from './sendDecline';

type Props = {
  listing: BookedListing;
  /**
   * Everything that books comes from this one hook result, so the plain button and the wallets
   * work on the same submission.
   */
  booking: ReturnType<typeof useBookListing>;
  price: CheckoutPrice;
  needs: CheckoutNeeds;
  /** The page says why. */
  leavesTrialOut: boolean;
  isSpecialOffer: boolean;
  isPaidPartnership: boolean;
  submitCaption?: string | null;
  bookingId?: string | number;
  specialOfferId?: string;
  /** Whether the offer can still be declined. If not, it tells the guest why. */
  mayDecline(): Promise<boolean>;
};

/** The one place where a guest commits to a booking. */
export function CheckoutFooter({ listing, booking, price, needs, ...props }: Props) {
  const { isSpecialOffer, isPaidPartnership, submitCaption, bookingId } = props;
  const paymentMethod = useCheckoutStore((state) => state.paymentMethod);
  const isUsingKlarna = useCheckoutStore((state) => state.isUsingKlarna);
  // Held in a store, so a payment in progress shows here wherever it was started. It makes the
  // button load and blocks declining.
  const isPaying = usePaymentLock((state) => state.isPaying);
  const { hasToPay, isReady } = price;
  const { isInstant, obstacle, isMet } = needs;
  // A wallet books first and pays afterwards: `submitBooking` is what it calls to get the client
  // secret. The outcome then goes back to the booking through `onWalletPaid` or `onWalletFailed`.
  // The wallets get the same loading and disabled conditions from `needs` as the plain button,
  // plus the obstacle's words as the reason.
  const { renderPaymentButtons, renderPayWithKlarna } = usePayments({
    selectedPaymentMethod: paymentMethod,
    fetchPaymentIntentClientSecret: booking.submitBooking,
    onSuccess: booking.onWalletPaid,
    onGooglePayCancelled: booking.onWalletFailed,
    itemDetails: { label: listing.title ?? '', country_code: listing.country_code },
    amount: price.summary.guestTotal,
    loading: needs.isBusy,
    disabled: !isMet,
    disabledReason: obstacle?.words,
  });

  function commit() {
    haptics.trigger('impactLight', TIC_OPTIONS);
    // With something to pay and no method chosen, the press opens the choice of a method and books
    // nothing. A visit that costs nothing needs no method and is booked at once.
    if (hasToPay && !paymentMethod) void booking.changePaymentMethod();
    else void booking.submitBooking();
  }

  function renderControl() {
    // Klarna is a flag of its own beside the payment method, so it is asked first: with Google Pay
    // still stored as the method, the Klarna button appears. If nothing has to be paid, both
    // wallets are passed over and the plain button books.
    if (hasToPay && isUsingKlarna) return renderPayWithKlarna();
    if (hasToPay && paymentMethod?.id === GOOGLE_PAY_ID) return renderPaymentButtons(paymentMethod);
    // The price reaches the label only when it is ready. Until then the button names no amount
    // rather than an outdated one.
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
          loading={isPaying || needs.isBusy}
          disabled={!isMet}
          onPress={commit}
          style={styles.button}
        />
      </DoubleTapGuard>
    );
  }

  // The obstacle stands right above the control that it disables. The note on waiting compares
  // `isInstant` with false, because undefined means that nobody knows, and then no promise about
  // the host is made.
  return (
    <WaveFooter>
      <FooterTotal
        listing={listing}
        price={price}
        passCharge={needs.passCharge}
        leavesTrialOut={props.leavesTrialOut}
      />
      {obstacle && <ObstacleLine {...obstacle} />}
      {renderControl()}
      {isReady && hasToPay && (isPaidPartnership || isInstant === false) && (
        <Text preset="caption" color="secondary" style={styles.note}>
          {isPaidPartnership
            ? 'If you are not accepted, it costs you nothing.'
            : `You pay nothing until ${listing.user?.firstname || 'the host'} accepts.`}
        </Text>
      )}
      {isSpecialOffer && bookingId && (
        <DeclineOffer
          bookingId={bookingId}
          offerId={props.specialOfferId}
          disabled={isPaying}
          mayDecline={props.mayDecline}
        />
      )}
    </WaveFooter>
  );
}

type FooterTotalProps = Pick<Props, 'listing' | 'price' | 'leavesTrialOut'> & { passCharge?: string };

/** What is about to be paid, always in sight above the button that pays. */
function FooterTotal({ listing, price, passCharge, leavesTrialOut }: FooterTotalProps) {
  // A failed price that is being loaded again counts as loading, so the total comes back with its
  // skeleton during a retry.
  const { summary, isReady } = price;
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const { formatCurrency } = Localization(listing.country_code);
  // In its place stands why there is none.
  if (summary.hasFailed && !summary.loading) return null;

  const { selectedDate, startTime, endTime } = bookingConfig;
  // All three are needed: a day with a start but no end still gets the hint. Past this check they
  // are known to be set, which the writing of day and span below relies on.
  const hasTime = selectedDate && startTime && endTime;
  if (!hasTime) {
    return (
      <Text preset="subheadline" color="secondary">
        Go back and choose a day and a time to see the price.
      </Text>
    );
  }
  // Named on a line of its own beside the total. A deposit of 0 gets no line.
  const deposit = summary.securityDepositAmount;
  // Day and time show at once, while the amounts wait for `isReady`. The pass charge is a separate
  // line as well and is not added to the total here.
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text weight="bold">Total</Text>
        <Text preset="caption" color="secondary">
          {`${writeDay(selectedDate, 'Thu, Jul 4')}, ${writeTimeSpan(startTime, endTime)}`}
        </Text>
        {isReady && deposit > 0 && (
          <Text preset="caption" color="secondary">
            {`+ ${formatCurrency(deposit)} deposit, which you get back`}
          </Text>
        )}
        {isReady && leavesTrialOut && (
          <Text preset="caption" color="secondary">
            Without your pass trial
          </Text>
        )}
        {isReady && passCharge && <Text preset="caption" color="red">{`+ ${passCharge} for your Pass`}</Text>}
      </View>
      {isReady ? (
        <Text preset="title-3" weight="bold" maxFontSizeMultiplier={1.2}>
          {formatCurrency(summary.guestTotal, { showZeroCents: true })}
        </Text>
      ) : (
        <SkeletonLoader width={88} height={28} style={styles.skeleton} />
      )}
    </View>
  );
}

/**
 * `way` names the step that removes the obstacle, and `onPress` takes it. The alert role lets
 * screen readers announce the line when it appears.
 */
const ObstacleLine = ({ words, way, onPress }: Obstacle) => (
  <View role="alert" style={styles.row}>
    <Text preset="subheadline" color="red" style={styles.words}>
      {words}
    </Text>
    <Touchable onPress={onPress} style={styles.way}>
      <Text preset="subheadline" weight="bold" color="blue">
        {way}
      </Text>
    </Touchable>
  </View>
);

type DeclineOfferProps = {
  bookingId: string | number;
  /** The offer that the guest sees. */
  offerId?: string;
  /**
   * Set while a payment runs, so that an offer is not declined in the middle of being paid for.
   */
  disabled: boolean;
  mayDecline(): Promise<boolean>;
};

function DeclineOffer({ bookingId, offerId, disabled, mayDecline }: DeclineOfferProps) {
  const client = useApolloClient();
  const navigation = useNavigation();
  // The offer is checked again first, because it may have changed since the page was opened, and
  // `mayDecline` has told the guest why if it says no. A message and success can come together,
  // when another offer was declined as well, so the message is shown before the screen goes back.
  const [decline, isDeclining] = useSubmit(async () => {
    if (!(await mayDecline())) return;
    const { done, message } = await sendDecline(client, bookingId, offerId);
    if (message) showError(message);
    if (done) navigation.goBack();
  });

  // Declining starts from the second button alone. Keeping the offer or dismissing the alert
  // changes nothing.
  const ask = () =>
    systemAlert.show(
      'Decline this offer?',
      'You can still book the space at its usual price.',
      [
        { text: 'Keep it', style: 'cancel' },
        { text: 'Decline', style: 'destructive', onPress: decline },
      ],
      { cancelable: true },
    );

  // `isDeclining` blocks the link while a decline is under way, so the question cannot be asked a
  // second time meanwhile.
  return (
    <Touchable disabled={disabled || isDeclining} onPress={ask} style={styles.link}>
      <Text preset="subheadline" weight="semibold" color="red" style={styles.text}>
        Decline special offer
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Large type takes two lines.
  button: { paddingVertical: presets[2] },
  note: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], minHeight: 44 },
  words: { flex: 1 },
  way: { minHeight: 44, justifyContent: 'center' },
  skeleton: { borderRadius: 6, backgroundColor: colors['background-secondary'] },
  link: { minHeight: 44, justifyContent: 'center' },
  text: { textAlign: 'center' },
});
