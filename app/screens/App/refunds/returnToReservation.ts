import { isAboutSame } from '@/core/navigation/isAboutSame';
import type { RouteName } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';

const STEPS: readonly string[] = [
  'InitiateRefund',
  'SelectRefundReason',
  'EditBookingScreen',
  'RefundDetails',
] satisfies RouteName[];

/** Nobody comes back to the steps of a refund. Those of another booking stay. */
export const returnToReservation = (bookingId: number, isHost: boolean) =>
  whereabouts.returnFrom(
    ({ name, params }) => STEPS.includes(name) && isAboutSame(name, params, { bookingId }),
    'ReservationDetails',
    { bookingId, isHost },
  );
