/*
 * Draws the button that leads on, together with the price of the guest's pending changes. Before
 * the last step a press only sets the next step. On the last one there are two ways: with changes,
 * usePaidChange sends them and the check-in follows from its onChanged; without any, the check-in
 * runs directly. When the check-in fails after the changes went through, the price gives way to a
 * plain button that calls change.submit again.
 */
import { colors, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, Loader, LoadingText, useSubmit } from '@/components';
import { readSql } from '@/components/utils/time/readTime';
import type { CheckInMutation, CheckInMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Localization } from '@/core/localization/Localization';
import { isAboutSame } from '@/core/navigation/isAboutSame';
import { whereabouts } from '@/core/navigation/whereabouts';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { LifeguardWarning } from '@/domain/booking-changes/LifeguardWarning';
import { useChangePayer } from '@/domain/booking-changes/sending/useChangePayer';
import { usePaidChange } from '@/domain/booking-changes/sending/usePaidChange';
import {
  type GuestPriceDifference,
  useGetGuestPriceDifference,
} from '@/domain/booking-changes/useGetGuestPriceDifference';
import { noteStepTap, StepTapGuard } from '@/domain/bookings/StepTapGuard';
import { PaymentMethodSelector } from '@/domain/payments/cards/PaymentMethodSelector';
import { DepositNote } from '@/domain/price-breakdown/deposit/DepositNote';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { CHECK_IN_STEPS, type CheckInStep } from './checkInSteps';
import { getWish, hasChanges, withEdits } from './details/pendingEdits';

type Props = {
  step: CheckInStep;
  setStep(step: CheckInStep): void;
  reservation: Reservation;
  /**
   * True while the agreement of the current step is missing. Details and extras need none, so
   * there it is false.
   */
  disabled: boolean;
  /**
   * The value that the wizard holds still after the first step, so the last step doesn't shift
   * while the guest is on it.
   */
  canRequestAmenities: boolean;
};

/**
 * Used when the step has no changes to price. "No thanks" passes over the extras, and since that
 * is the last step, it also checks in.
 */
const ONWARD: Record<CheckInStep, string> = {
  rules: 'I agree',
  fun: 'I agree',
  safe: 'I agree',
  details: 'Confirm',
  amenities: 'No thanks',
};

/** The button to the next step. On the last one it charges the guest's changes, and checks in. */
export function StepFooter({ step, setStep, reservation, disabled, canRequestAmenities }: Props) {
  // The raw picks are in pending under the name pendingAmenityEdits, so the filtered ones have to
  // be written after the spread to replace them. hasChanges, getWish and withEdits then all work
  // from the same list.
  const { filteredPendingAmenityEdits, ...pending } = useEditBookingContext();
  // The price has to be that of exactly what will be sent.
  const edits = { ...pending, pendingAmenityEdits: filteredPendingAmenityEdits };
  // The end as the guest now wishes it, not as booked. The price and the lifeguard warning both
  // depend on it.
  const end = readSql(withEdits(reservation, edits).end_datetime_utc);
  const price = useGetGuestPriceDifference(false, end);
  const payer = useChangePayer(price.newDeposit, price.lastCharges);
  const checkIn = useCheckIn(reservation.id);
  // Checking in without changes passes no message, so the toast has no second line.
  const [checkInOnly, isCheckingIn] = useSubmit(() => checkIn());

  // With no extras to offer, the details are the last step, although 'amenities' still follows
  // them in CHECK_IN_STEPS.
  const isLast = step === (canRequestAmenities ? 'amenities' : 'details');
  // Needed because the difference below falls back to 0: a price that is loading or has failed
  // must not pass for a change that costs nothing.
  const isPriced = !price.loading && !price.hasFailed;
  const difference = price.newCharges ?? 0;
  // With lastCharges at -15 the button says "Continue" and the price is headed "Refund". At 0, or
  // before there is a value, the last step says "Continue and pay".
  const givesBack = (price.lastCharges ?? 0) < 0;

  const change = usePaidChange({
    reservation,
    paymentMethod: payer.method,
    difference,
    isPriced,
    findPriceNews: price.findNews,
    input: getWish(reservation, edits),
    // Runs once the changes have gone through. The message is passed on only for a change that the
    // host still has to answer. If the check-in then fails, the guest stays here, and the refetch
    // brings in the booking as it now is; after a success the guest is already on the way to the
    // reservation.
    async onChanged({ isRequested, message }) {
      if (!(await checkIn(isRequested ? message : undefined))) edits.refetch();
    },
  });

  function goOn() {
    noteStepTap();
    const next = CHECK_IN_STEPS[CHECK_IN_STEPS.indexOf(step) + 1];
    // Asked before next, which on the details is 'amenities' even when there are no extras to
    // show.
    if (isLast) checkInOnly();
    else if (next) setStep(next);
  }

  // The changes were paid for already, before a check-in that failed.
  const isSettled = isLast && change.isChanged;
  // A settled change comes before hasChanges, so edits still in the context don't bring the price
  // and the payment back. Before the last step "Continue" waits only for the loading to end; on
  // the last one it also needs a price that didn't fail and a payment method.
  return (
    <View style={styles.footer}>
      <Loader transparent loading={change.isSending || isCheckingIn} />
      <StepTapGuard key={step}>
        {!isSettled && hasChanges(step, reservation, edits) ? (
          <View style={styles.column}>
            <LifeguardWarning booking={reservation} end={end} />
            {isLast && <PaymentMethodSelector shrink {...payer.selector} />}
            <DepositNote amount={price.newDeposit ?? 0} countryCode={reservation.poolPrivate.country_code} />
            <View style={styles.row}>
              <AddedPrice price={price} countryCode={reservation.poolPrivate.country_code} />
              <View style={styles.button}>
                {isLast && change.paysByWallet ? (
                  change.renderWalletButton()
                ) : (
                  <Button
                    preset="fullWidthPrimary"
                    text={isLast && !givesBack ? 'Continue and pay' : 'Continue'}
                    disabled={price.loading || (isLast && (!isPriced || payer.isMissing))}
                    onPress={isLast ? change.submit : goOn}
                  />
                )}
              </View>
            </View>
          </View>
        ) : (
          <View style={styles.column}>
            {isSettled && (
              <Text preset="subheadline" style={styles.settled}>
                Your changes are sent. Now you can check in.
              </Text>
            )}
            <Button
              preset="fullWidthPrimary"
              text={isSettled ? 'Check in' : ONWARD[step]}
              disabled={disabled}
              onPress={isSettled ? change.submit : goOn}
            />
          </View>
        )}
      </StepTapGuard>
    </View>
  );
}

const NOT_CHECKED_IN = "We couldn't check you in. Please try again.";

/**
 * Checks in and leads on to the reservation, and tells what the host was `asked` on the way. Gives false, and tells the
 * guest, when that fails. Checking in twice does no harm, so after a lost answer the guest can just press again.
 */
function useCheckIn(bookingId: string) {
  const client = useApolloClient();

  return async (asked?: string): Promise<boolean> => {
    // Started before the request, so that it covers the whole time until the answer.
    const hasSignedOut = watchSession();
    // The mutation and the ReservationDetails params get the id as a number, while the search for
    // the check-in route below gets it as it came.
    const booking_id = Number(bookingId);
    // The catch turns a rejected request into an answer with an error. Both kinds of failure then
    // take the same path below, and the caller gets false instead of an exception.
    const answer = await client
      .mutate({
        mutation: checkIn,
        variables: { data: { booking_id } },
        context: { skipGenericErrorHandler: true, timeoutMs: 30_000 },
      })
      .catch((error: unknown) => ({ data: undefined, error }));
    // The one failure that the guest isn't told about: the answer belongs to a session that has
    // ended, so neither a toast nor a change of screen may follow.
    if (hasSignedOut()) return false;

    const { done, message } = readMutationAnswer(answer, { doneStatuses: ['CHECKED_IN_SUCCESS'] });
    if (!done) {
      // The message is shown only when the server gave it, in a normal answer or in a refusal.
      // After other errors, or when the message is empty, the general text takes its place.
      const isAnswered = !answer.error || isServerRefusal(answer.error);
      showError((isAnswered && message) || NOT_CHECKED_IN);
      return false;
    }
    // Not awaited, so the toast and the next screen don't have to wait for the bookings to load.
    void refetchBookings(client);
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'Check in successful', text2: asked });
    // In place of the check-in, which nobody should come back to.
    whereabouts.returnFrom(
      ({ name, params }) => name === 'CheckInScreen' && isAboutSame(name, params, { bookingId }),
      'ReservationDetails',
      { bookingId: booking_id, successfulCheckIn: true, isHost: false },
    );
    return true;
  };
}

const checkIn: TypedDocumentNode<CheckInMutation, CheckInMutationVariables> = gql`
  mutation checkIn($data: CheckInBookingInput!) {
    checkInBooking(data: $data) {
      message
      status
    }
  }
`;

type AddedPriceProps = { price: GuestPriceDifference; countryCode?: string | null };

/** What the guest's changes cost, or give back: a lifeguard who is sent away can be dearer than they are. */
function AddedPrice({ price, countryCode }: AddedPriceProps) {
  // Before there is a value this is 0, so "Add-ons" stands above the loader. The sign goes into
  // the heading and not into the amount: -12.5 becomes "Refund" with 12.5 formatted for the pool's
  // country.
  const { lastCharges = 0 } = price;
  return price.hasFailed ? (
    <View role="alert" style={styles.addedPrice}>
      <Text preset="caption" color="red">
        We couldn't load the price.
      </Text>
      <Touchable onPress={price.retry} drawnHeight={22}>
        <Text preset="subheadline" weight="bold" color="blue">
          Try again
        </Text>
      </Touchable>
    </View>
  ) : (
    <View style={styles.addedPrice}>
      <Text preset="subheadline" weight="bold">
        {lastCharges < 0 ? 'Refund' : 'Add-ons'}
      </Text>
      <LoadingText preset="headline" weight="bold" loading={price.loading} loaderWidth={72}>
        {Localization(countryCode).formatCurrency(Math.abs(lastCharges), { showZeroCents: true })}
      </LoadingText>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    paddingVertical: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    borderTopWidth: 1,
    borderTopColor: colors['border-tertiary'],
    backgroundColor: colors['background-primary'],
  },
  column: { gap: presets[3] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  button: { flex: 1 },
  settled: { textAlign: 'center' },
  addedPrice: { gap: presets[0], minWidth: 88, maxWidth: '45%' },
});
