import type { EditBookingAnswer } from '@/domain/booking-changes/EditBookingValue';

const ACCEPTED = [
  'EDIT_BOOKING_SUCCESSFUL',
  'EDIT_BOOKING_READY_APPROVE',
  'EDIT_BOOKING_INSTANT_CHANGE_SUCCESSFUL',
  'EDIT_BOOKING_REQUEST_CHANGE_SUCCESSFUL',
];

/** The change is made, or the other side is asked for it. One that waits for a payment on the phone is neither. */
export const isAccepted = ({ status }: Pick<EditBookingAnswer, 'status'>) =>
  ACCEPTED.some((accepted) => status.includes(accepted));

/** A change that is made waits for nobody. Not every status says which it is, but the booking does. */
export function isRequested({ status, booking }: Pick<EditBookingAnswer, 'status' | 'booking'>) {
  if (status.includes('INSTANT_CHANGE')) return false;
  return status.includes('REQUEST_CHANGE') || !!booking?.edited_fields;
}
