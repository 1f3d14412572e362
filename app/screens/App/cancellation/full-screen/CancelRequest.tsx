/*
 * Shows a guest what cancelling means, takes an explanation where the chosen reason asks for one,
 * and picks the next step. The reason comes from the route, the booking and its payment state from
 * useCancellation. They feed one cancellation object, which either goes on to a later step or, for
 * a paid booking outside the policy, is sent from here. PolicyNotice gets the same isWithinPolicy
 * that decides the path, so the text and the outcome agree.
 */
import { colors, presets, radius, Text } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, ScreenLayout, SkeletonLoader, StaticTextAreaInput, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { ReservationService } from '@/domain/bookings/ReservationService';
import { useCancellationPolicyDescription } from '@/domain/bookings/useCancellationPolicyDescription';
import { describeDepositRefund } from '@/domain/refunds/describeDepositRefund';
import { isWithinPolicy as isInTime } from '@/domain/refunds/isWithinPolicy';
import { hasPaid } from '@/domain/refunds/readPayments';
import { useCancelOwnBooking } from '@/domain/refunds/useCancelOwnBooking';
import { useRefundOffer } from '@/domain/refunds/useRefundOffer';
import { CancelFooter } from './CancelFooter';
import { useCancellation } from './CancellationContext';
import type { StepProps } from './CancelRoutes';

const EXPLAIN = "Please tell us why you're canceling";
const EXPLANATION_LENGTH = 300;

/** What cancelling would mean now. Where no money comes back, this is the last step. */
export function CancelRequest({ navigation, route }: StepProps<'CancelRequest'>) {
  const { reason } = route.params;
  const { booking, isUnpaid, paidWithKlarna, passEvent, track, finish } = useCancellation();
  const [explanation, setExplanation] = useState('');
  // Decided once: what the guest has read here must not change before they go on.
  const [isWithinPolicy] = useState(() => isInTime(booking));
  const cancel = useCancelOwnBooking(booking);

  // Blank space counts as no explanation: "  We moved. " is sent as "We moved.", while "   " falls
  // back to the reason's label.
  const reasonMessage = explanation.trim() || reason.label;
  // The input and the event carry the same message, but cancel_reason stays the label, so the
  // listed reason can still be told apart from the guest's own words.
  const cancellation = {
    input: {
      booking_id: Number(booking.id),
      cancel_reason: reason.label,
      cancel_reason_message: reasonMessage,
    },
    event: { cancellationReason: reasonMessage, isWithinPolicy },
  };

  // Tracks before it asks, so an attempt that is then refused is recorded as well. A falsy result
  // from cancel skips finish, which leaves the guest on this step with the button free for another
  // try.
  const [cancelNow, isCancelling] = useSubmit(async () => {
    track(cancellation.event);
    if (await cancel(cancellation.input, isWithinPolicy)) finish();
  });

  // The order of the cases matters. An unpaid booking comes first, as there is nothing to refund.
  // One that a pass covers, with no payment made, comes before the policy check, so it gets a
  // confirming step however late it is. A paid booking outside the policy is cancelled at once,
  // without another screen. Of those still in time, Klarna payments go to ShowRefund and the rest
  // to a choice of refund.
  function goOn() {
    SegmentService.client?.guestReservationPressedToContinueCancel({
      bookingId: booking.id,
      cancellationReason: reason.label,
      ...passEvent,
    });
    if (isUnpaid) navigation.navigate('ConfirmCancelRequest', cancellation);
    else if (ReservationService.isCompletelyCoveredWithPass(booking) && !hasPaid(booking))
      navigation.navigate('ConfirmCancelCoveredPassBooking', cancellation);
    else if (!isWithinPolicy) cancelNow();
    else if (paidWithKlarna) navigation.navigate('ShowRefund', cancellation);
    else
      navigation.navigate('SelectRefundOption', {
        isBeingCancelledByGuest: true,
        reservation: booking,
        cancelReservationVariables: cancellation.input,
        // Wrapped so that an argument from the refund step can't reach finish as its beforeLeaving
        // callback.
        onCompleted: () => finish(),
        // The refund step fills in the kind and the amount; the reason and the policy result stay
        // as they were decided here.
        trackCancellation: (isCredit, refundAmount) => track(cancellation.event, isCredit, refundAmount),
      });
  }

  // Where the reason requires input, the button stays disabled until the text holds more than
  // blank space. The field is locked while a cancellation runs, so the text on screen stays the
  // one that was sent.
  return (
    <ScreenLayout
      title="Cancel request"
      showDivider
      addHorizontalSpacing
      footer={
        <CancelFooter
          warning={`* Cancelling is permanent and you will not be able to recover this ${isUnpaid ? 'request' : 'reservation'}.`}
          text="Cancel reservation"
          loading={isCancelling}
          disabled={reason.requiresInput && !explanation.trim()}
          onPress={goOn}
        />
      }
    >
      <View style={styles.body}>
        <Text role="heading" preset="title-3" weight="bold">
          {reason.requiresInput ? EXPLAIN : reason.label}
        </Text>
        {reason.requiresInput && (
          <View style={styles.explanation}>
            <Text color="secondary">This information won't be shared with your host.</Text>
            <StaticTextAreaInput
              rules={{ placeholder: 'Let us know why', characterLimit: EXPLANATION_LENGTH }}
              value={explanation}
              handleOnChange={setExplanation}
              overrideStyle={styles.box}
              extraProps={{ accessibilityLabel: EXPLAIN, editable: !isCancelling }}
            />
          </View>
        )}
        <PolicyNotice isWithinPolicy={isWithinPolicy} />
      </View>
    </ScreenLayout>
  );
}

/** Whether the guest gets the money back, and why. */
function PolicyNotice({ isWithinPolicy }: { isWithinPolicy: boolean }) {
  const { booking, isUnpaid, klarnaFee } = useCancellation();
  const { poolPrivate: listing, premium_id } = booking;
  // Not every membership waives the fee at every listing.
  const { offer, loading } = useRefundOffer(Number(booking.id), undefined, { skip: !premium_id || isUnpaid });
  // Without an offer, be it skipped or still loading, this compares undefined with 0 and gives
  // false. The fee counts as waived once an offer puts exactly 0 in credits; a value such as 2150
  // leaves it false, member or not.
  const isFreeOfFees = !!premium_id && offer?.availableRefund.serviceFeesInCredits === 0;
  // The arriving offer can switch isFreeOfFees and with it the wording, so a skeleton covers the
  // description until loading ends.
  const { cancelDescription } = useCancellationPolicyDescription(
    listing.cancellation_policy,
    listing.country_code,
    undefined,
    klarnaFee,
    isFreeOfFees,
  );
  // The colour follows the cost: an unpaid booking is shown in green even when isWithinPolicy is
  // false.
  const isFree = isWithinPolicy || isUnpaid;

  // Unpaid is tested before the policy and has two texts, since it covers both an approved booking
  // and a request that still waits for its host. The host's policy is left out for both.
  return (
    <View style={[styles.notice, isFree ? styles.free : styles.costly]}>
      <LagunexSvg
        icon="Lightbulb"
        width={24}
        height={24}
        color={colors[isFree ? 'text-success' : 'text-danger']}
      />
      <View style={styles.words}>
        {isUnpaid ? (
          <Words>
            {booking.status === BookingStatuses.Approved
              ? "You haven't paid for this reservation yet, so you won't be charged."
              : "You are canceling a pending reservation request. Since the host hasn't accepted this reservation, you won't be charged."}
          </Words>
        ) : isWithinPolicy ? (
          <Words>
            You are cancelling within the grace period of your host's cancellation policy. You will be
            refunded for this reservation. {describeDepositRefund(booking)}
          </Words>
        ) : (
          <TooLate />
        )}
        {!isUnpaid && (
          <View>
            <Text preset="subheadline" weight="bold">
              Host's cancellation policy
            </Text>
            {loading ? <SkeletonLoader height={POLICY_HEIGHT} /> : <Words>{cancelDescription}</Words>}
          </View>
        )}
      </View>
    </View>
  );
}

// Of three lines, which it takes on most phones.
const POLICY_HEIGHT = 60;

/**
 * Takes nodes rather than a string, since TooLate nests bold text in it.
 */
const Words = ({ children }: { children: ReactNode }) => <Text preset="subheadline">{children}</Text>;

/**
 * The deposit is described here as well as in the text for guests in time, as it is a matter of
 * its own beside the refund for the reservation.
 */
function TooLate() {
  const { booking } = useCancellation();
  return (
    <>
      <Words>
        You are cancelling outside the grace period of your host's cancellation policy and are{' '}
        <Text preset="subheadline" weight="bold">
          inelligible to receive a refund.
        </Text>{' '}
        {describeDepositRefund(booking)}
      </Words>
      <Words>
        After you cancel, you may still request a refund from the Host from the reservation page up to 48
        hours after the cancellation. Refunds are at the Host's sole discretion
      </Words>
    </>
  );
}

/**
 * flex on words gives the text the width left beside the icon, so that long lines wrap there.
 */
const styles = StyleSheet.create({
  body: { gap: presets[4], paddingTop: presets[4] },
  explanation: { gap: presets[3] },
  box: { minHeight: 150 },
  notice: { flexDirection: 'row', gap: presets[3], padding: presets[3], borderRadius: radius.lg },
  free: { backgroundColor: colors['green-100'] },
  costly: { backgroundColor: colors['red-100'] },
  words: { flex: 1, gap: presets[3] },
});
