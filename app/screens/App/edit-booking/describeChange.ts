import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import { getEditBookingEventProperties } from '@/domain/booking-changes/eventPropertyHelpers';
import type { GuestPriceDifference } from '@/domain/booking-changes/useGetGuestPriceDifference';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';

/** What the events of a change tell: the booking, what the given values make of it, and what that costs. */
export const describeChange = (
  { booking, guestPass }: EditBookingContextValue,
  { difference = 0, guestHasFinancialChanges }: GuestPriceDifference,
  ...wanted: [
    config: EditBookingContextValue['requestedBookingConfig'],
    amenityIds?: EditBookingContextValue['pendingAmenityEdits'],
  ]
) => ({
  ...getEditBookingEventProperties(booking, ...wanted),
  hasTotalPriceChange: guestHasFinancialChanges,
  isRefund: difference < 0,
  newCharges: difference,
  ...getBookingPassTrackingAttributes(booking, guestPass),
});
