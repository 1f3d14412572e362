import { SegmentService } from '@/core/analytics/SegmentService';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { convertAmenities } from '@/domain/booking-changes/eventPropertyHelpers';
import { LifeguardWarning } from '@/domain/booking-changes/LifeguardWarning';
import { readPeriod } from '@/domain/booking-changes/readConfigs';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { isPaying } from '@/domain/payments/paymentLock';
import { describeChange } from './describeChange';
import { useDepositCard } from './useDepositCard';

/** What the two buttons that send a change have in common. */
export function useChangeToSend() {
  const edit = useEditBookingContext();
  const price = useGetGuestPriceDifference();
  const { booking, currentUserIsHost, localPendingBookingConfig: config } = edit;
  const { difference = 0 } = price;
  const pass = getBookingPassTrackingAttributes(booking, edit.guestPass);

  return {
    ...useDepositCard(price),
    price,
    pass,
    lifeguardWarning: !currentUserIsHost && booking && config && (
      <LifeguardWarning isCentred booking={booking} {...readPeriod(booking, config)} />
    ),
    /** A wallet has a button of its own, and only for what is still to pay. */
    paysByWallet: edit.guestIsUsingAppleGooglePay && difference > 0,
    /** Nobody pays what no price was shown for. */
    isUnpriced: price.hasFailed && (!currentUserIsHost || !!edit.isFromRefund),

    send(note?: string) {
      if (isPaying()) return;
      const properties = describeChange(edit, price, config, edit.pendingAmenityEdits);
      if (currentUserIsHost) {
        SegmentService.client?.hostPressedSendChangeRequest({
          ...properties,
          requestMessage: note ?? '',
          originalAmenities: convertAmenities(booking?.current_premium_amenities),
        });
      } else SegmentService.client?.guestPressedToConfirmBookingEdit(properties);
      // A host names no price, or one of their own.
      void edit.submitChangeRequest(note, currentUserIsHost ? undefined : price);
    },
  };
}
