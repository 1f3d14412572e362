/*
 * Turns an accepted answer into the text of the status sheet: a change that is made is told apart
 * from one that waits, and the latter names who has to respond.
 */
import type { EditBookingAnswer, StatusSheetContent } from '@/domain/booking-changes/EditBookingValue';
import { describeDeadline } from './describeDeadline';
import { isAccepted, isRequested } from './readChangeAnswer';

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
  const asker = booking?.booking_update_request?.requested_by.id;
  // Without a special price or a known requester, the guest counts as the one who asked.
  const isHost = hasSpecialPrice || (!!asker && asker !== booking?.user.id);
  const deadline = describeDeadline(
    isHost ? 'guest' : 'host',
    booking,
    booking?.edited_fields?.start_datetime,
  );
  // A special price leaves the server's message out; otherwise the deadline only stands in for a
  // missing or empty one.
  return hasSpecialPrice
    ? { title: 'Change request sent!', description: deadline, ...end }
    : { title: 'Your request has been sent.', description: message || deadline, ...end };
}
