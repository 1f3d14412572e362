import type { BookingFlowParams } from './BookingFlowParams';

/** The pass that is to pay for the booking, as far as it goes. */
export const passToUse = ({ guestPass, withoutPass }: BookingFlowParams) =>
  withoutPass ? undefined : (guestPass ?? undefined);
