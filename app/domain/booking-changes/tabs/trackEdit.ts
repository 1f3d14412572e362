import type { EventMethodName } from '@/core/analytics/plan/createClient';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';

type Edit = Pick<EditBookingContextValue, 'bookingId' | 'booking' | 'guestPass' | 'currentUserIsHost'>;

/** Tracks a step of a change, which has one event name for hosts and another for guests. */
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
