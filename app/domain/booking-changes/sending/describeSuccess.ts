import type { EditBookingAnswer, StatusSheetContent } from '@/domain/booking-changes/EditBookingValue';
import { isAccepted, isRequested } from './readChangeAnswer';

const HOST_IS_ASKED = 'Your host has 24 hours to respond before your request expires.';
const GUEST_IS_ASKED = 'Your guest has 24 hours to respond before your request expires.';

/** Nothing for a change that still waits, for a payment on the phone. */
export function describeSuccess(
  answer: EditBookingAnswer,
  hasSpecialPrice: boolean,
): StatusSheetContent | undefined {
  if (!isAccepted(answer)) return undefined;
  const { message, booking } = answer;
  const end = { ctaText: 'Okay', statusType: 'success' } as const;
  if (!isRequested(answer))
    return {
      title: 'Your reservation was changed',
      description: message || 'The reservation details have been updated',
      ...end,
    };
  if (hasSpecialPrice) return { title: 'Change request sent!', description: GUEST_IS_ASKED, ...end };
  const isHost = !!booking && booking.booking_update_request?.requested_by.id === booking.pool.user.id;
  return {
    title: 'Your request has been sent.',
    description: message || (isHost ? GUEST_IS_ASKED : HOST_IS_ASKED),
    ...end,
  };
}
