import type { RouteName } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';

const STEPS: readonly RouteName[] = [
  'InitiateRefund',
  'SelectRefundReason',
  'EditBookingScreen',
  'RefundDetails',
];

/** Nobody comes back to the steps of a refund. */
export const returnToReservation = (bookingId: number, isHost: boolean) =>
  whereabouts.returnFrom(STEPS, 'ReservationDetails', { bookingId, isHost });
