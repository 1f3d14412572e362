import { GuestPassState } from '@/core/enums/passes';
import type { BookingFlowParams } from './BookingFlowParams';

/** The pass that is to pay for the booking, as far as it goes. One that has yet to begin does so only on request. */
export const passToUse = ({
  guestPass,
  withoutPass = guestPass?.state === GuestPassState.PENDING,
}: BookingFlowParams) => (withoutPass ? undefined : (guestPass ?? undefined));
