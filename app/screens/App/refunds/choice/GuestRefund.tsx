/*
 * Routes a guest to one of two refund screens, depending on who cancels, and holds the one for a
 * guest's own cancellation. There the booking is still standing: confirming sends the cancellation
 * that earlier steps prepared, with the chosen kind of refund added. The choice starts from the
 * recommendation for the listing's country, the amounts come from a single offer, and
 * `RefundChoice` draws both. After a success the caller is told through its two callbacks.
 */
import { Text } from 'korvane';
import { useState } from 'react';
import { useSubmit } from '@/components';
import { GuestCancelRefundType } from '@/core/enums/booking';
import type { CancelReservationInput } from '@/core/graphql/generated';
import { areCreditsRecommended } from '@/domain/refunds/areCreditsRecommended';
import { getReservationPaymentDetails } from '@/domain/refunds/getReservationPaymentDetails';
import { getReservationPaymentDetailsForCreditsAndCash } from '@/domain/refunds/getReservationPaymentDetailsForCreditsAndCash';
import { cancelledByGuest } from '@/domain/refunds/refundTexts';
import { useCancelOwnBooking } from '@/domain/refunds/useCancelOwnBooking';
import { useRefundOffer } from '@/domain/refunds/useRefundOffer';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { HostCancelledRefund, type HostCancelledRefundProps } from './HostCancelledRefund';
import { RefundChoice } from './RefundChoice';

/**
 * `isBeingCancelledByGuest` tells the two apart. Leaving it out means the host has cancelled, so
 * an own cancellation must set it to true.
 */
export type GuestRefundParams =
  | (HostCancelledRefundProps & { isBeingCancelledByGuest?: false })
  | (OwnCancellationRefundProps & { isBeingCancelledByGuest: true });

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GuestRefund: GuestRefundParams;
  }
}

/** Where a guest chooses how to get the money back: after the host has cancelled, or as the last step of cancelling. */
export const GuestRefund = ({ route: { params } }: { route: { params: GuestRefundParams } }) =>
  params.isBeingCancelledByGuest ? (
    <OwnCancellationRefund {...params} />
  ) : (
    <HostCancelledRefund {...params} />
  );

type OwnCancellationRefundProps = {
  reservation: Reservation;
  cancelReservationVariables: CancelReservationInput;
  /** Leads away from here. */
  onCompleted(): void;
  trackCancellation(isCredit: boolean, refundAmount: number): void;
};

/** The last step of a guest who cancels in time. */
function OwnCancellationRefund({
  reservation,
  cancelReservationVariables,
  onCompleted,
  trackCancellation,
}: OwnCancellationRefundProps) {
  // Undefined means untouched, and the recommendation applies. A chosen `false` is cash, which
  // `??` keeps where `||` would fall back to the recommendation.
  const [chosen, setChosen] = useState<boolean>();
  const isRecommended = areCreditsRecommended(reservation.poolPrivate.country_code);
  const isCredits = chosen ?? isRecommended;
  const { offer, loading, hasFailed, retry } = useRefundOffer(Number(reservation.id));
  // One offer serves both options here, unlike after a host's cancellation, where credits and cash
  // each have their own.
  const offers = getReservationPaymentDetailsForCreditsAndCash(reservation, offer, offer);
  const cancel = useCancelOwnBooking(reservation);

  const [submit, isSending] = useSubmit(async () => {
    // Cash has no value of its own to send: leaving the type undefined asks for it.
    const refund_type = isCredits ? GuestCancelRefundType.Credits : undefined;
    const isCancelled = await cancel({ ...cancelReservationVariables, refund_type }, true);
    // The screen stays open with the choice kept, and neither callback runs, so a failed attempt
    // isn't tracked as a cancellation.
    if (!isCancelled) return;
    onCompleted();
    trackCancellation(
      isCredits,
      isCredits ? offers.credit_finalAmountToRefund : offers.cash_finalAmountToRefund,
    );
  });

  return (
    <RefundChoice
      reservation={reservation}
      title={cancelledByGuest.title}
      creditsDescription={cancelledByGuest.credits_description}
      offers={offers}
      isRecommended={isRecommended}
      isCredits={isCredits}
      onChoose={setChosen}
      paidLabel={getReservationPaymentDetails(reservation, offer).paidLabel}
      warning="Cancelling is permanent and you will not be able to recover this reservation"
      buttonLabel={cancelledByGuest.confirm_cancellation}
      onConfirm={submit}
      isLoading={loading}
      isSending={isSending}
      hasFailed={hasFailed}
      onRetry={retry}
    >
      <Text color="secondary">{cancelledByGuest.subtitle_line1}</Text>
      <Text color="secondary">{cancelledByGuest.subtitle_line2}</Text>
    </RefundChoice>
  );
}
