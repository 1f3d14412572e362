import { useState } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { reasonForBookingForTrack } from '@/domain/bookings/reasons/reasonForBookingForTrack';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { payOnce } from '@/domain/payments/paymentLock';
import { isWallet } from '@/domain/payments/pseudoSources';
import { describeChange } from '@/screens/App/edit-booking/describeChange';
import { type ReviewAnswer, useReviewBookingActions } from './useReviewBookingActions';
import { useTellOutcome } from './useTellOutcome';

type Action = 'approve' | 'decline' | 'cancel';

/** Answers the change under review, once, and shows what came of it. */
export function useAnswerChange(price: GuestPriceDifference) {
  const edit = useEditBookingContext();
  const { booking, currentUserIsHost: isHost, selectedPaymentMethod: method } = edit;
  const { acceptChanges, declineChanges, cancelChangeRequest } = useReviewBookingActions(edit.bookingId);
  const { tell } = useTellOutcome();
  const [running, setRunning] = useState<Action>();

  const bookingId = Number(edit.bookingId);
  const hostEvent = { bookingId, ...getBookingPassTrackingAttributes(booking, edit.guestPass) };
  const describe = () => describeChange(edit, price, edit.requestedBookingConfig);

  /** Two answers at once would be one too many, whichever they are. */
  const answer = (action: Action, track: () => void, send: () => Promise<ReviewAnswer>) =>
    payOnce(async () => {
      setRunning(action);
      track();
      const given = await send();
      setRunning(undefined);
      tell(action, given);
    });

  return {
    running,

    accept: () =>
      answer(
        'approve',
        () => {
          if (!isHost) return SegmentService.client?.guestAcceptReviewChangesFromHost(describe());
          const bookingReason = reasonForBookingForTrack[booking?.bookingReasonChoice?.icon ?? ''];
          SegmentService.client?.hostPressedAcceptReservationRequest({ ...hostEvent, bookingReason });
        },
        () =>
          acceptChanges({
            data: {
              booking_id: bookingId,
              payment_source_id: isWallet(method) ? undefined : method?.id,
              apple_google_pay: false,
            },
          }),
      ),

    decline: () =>
      answer(
        'decline',
        () =>
          isHost
            ? SegmentService.client?.hostPressedDeclineReservationRequest(hostEvent)
            : SegmentService.client?.guestDeclineReviewChangesFromHost(describe()),
        declineChanges,
      ),

    withdraw: () =>
      answer(
        'cancel',
        () => {
          if (!isHost) return;
          const { hasAmenitiesEdit, hasBookingDateEdit, hasBookingTimeEdit, hasGuestCountEdit } = describe();
          SegmentService.client?.hostPressedCancelChangeRequest({
            ...hostEvent,
            isEditAmenities: hasAmenitiesEdit,
            isEditDateTime: hasBookingDateEdit || hasBookingTimeEdit,
            isEditGuest: hasGuestCountEdit,
          });
        },
        cancelChangeRequest,
      ),
  };
}
