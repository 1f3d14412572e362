import type { EventMethodName } from '@/core/analytics/plan/createClient';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';

type Edit = Pick<EditBookingContextValue, 'bookingId' | 'booking' | 'guestPass' | 'currentUserIsHost'>;

/** One thing that either side does to a change, under the name that the plan has for it. */
export function trackEdit(
  { bookingId, booking, guestPass, currentUserIsHost }: Edit,
  names: { host: EventMethodName; guest: EventMethodName },
  properties?: object,
) {
  SegmentService.client?.[currentUserIsHost ? names.host : names.guest]({
    bookingId,
    ...properties,
    ...getBookingPassTrackingAttributes(booking, guestPass),
  });
}
