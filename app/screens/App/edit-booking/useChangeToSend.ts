import { SegmentService } from '@/core/analytics/SegmentService';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import {
  convertAmenities,
  getEditBookingEventProperties,
} from '@/domain/booking-changes/eventPropertyHelpers';
import { useGetGuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';

/** What both buttons that send a change know of it. */
export function useChangeToSend() {
  const edit = useEditBookingContext();
  const price = useGetGuestPriceDifference();
  const { booking, currentUserIsHost, pendingAmenityEdits } = edit;
  const { difference = 0, guestHasFinancialChanges } = price;
  const pass = getBookingPassTrackingAttributes(booking, edit.guestPass);

  return {
    price,
    pass,
    /** A wallet has a button of its own, and only for what is still to pay. */
    paysByWallet: edit.guestIsUsingAppleGooglePay && difference > 0,
    /** Nobody pays what no price was shown for. */
    isUnpriced: price.hasFailed && (!currentUserIsHost || !!edit.isFromRefund),

    send(note?: string) {
      const properties = {
        ...getEditBookingEventProperties(booking, edit.localPendingBookingConfig, pendingAmenityEdits),
        hasTotalPriceChange: guestHasFinancialChanges,
        isRefund: difference < 0,
        newCharges: difference,
        ...pass,
      };
      if (currentUserIsHost) {
        SegmentService.client?.hostPressedSendChangeRequest({
          ...properties,
          requestMessage: note ?? '',
          originalAmenities: convertAmenities(booking?.current_premium_amenities),
        });
      } else SegmentService.client?.guestPressedToConfirmBookingEdit(properties);
      void edit.submitChangeRequest(note);
    },
  };
}
