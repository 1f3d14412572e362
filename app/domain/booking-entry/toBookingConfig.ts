import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import type { BookingFlowParams } from './BookingFlowParams';

/** The day, the hours and the party, out of the parameters that the steps hand on. */
export const toBookingConfig = (params: BookingFlowParams): BookingConfig => ({
  selectedDate: params.selectedDate,
  startTime: params.startTime,
  endTime: params.endTime,
  flexibleDuration: params.flexibleDuration,
  ...partyOf(params),
});
