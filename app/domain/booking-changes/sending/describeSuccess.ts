import type { EditBookingAnswer, StatusSheetContent } from '@/domain/booking-changes/EditBookingValue';

const TITLES: Partial<Record<string, string>> = {
  EDIT_BOOKING_INSTANT_CHANGE_SUCCESSFUL: 'Your reservation was changed',
  EDIT_BOOKING_REQUEST_CHANGE_SUCCESSFUL: 'Your request has been sent.',
};

/** Nothing for a change that still waits, for a payment on the phone. */
export function describeSuccess(
  { status, message }: EditBookingAnswer,
  hasSpecialPrice: boolean,
): StatusSheetContent | undefined {
  const title = TITLES[status];
  if (!title) return undefined;
  const told = hasSpecialPrice
    ? {
        title: 'Change request sent!',
        description: 'Your guest has 24 hours to respond before your request expires.',
      }
    : { title, description: message || 'The reservation details have been updated' };
  return { ...told, ctaText: 'Okay', statusType: 'success' };
}
