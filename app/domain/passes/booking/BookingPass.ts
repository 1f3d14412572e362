import type { GuestPass, HostPassV2 } from '@/domain/passes/passFragments';

type Terms = Pick<
  HostPassV2,
  | 'type'
  | 'name'
  | 'maxGuests'
  | 'maxActiveBookings'
  | 'maxDurationMinutes'
  | 'eligibleDays'
  | 'blackoutDays'
  | 'availableTimes'
  | 'enabledForWeekends'
  | 'enabledForHolidays'
  | 'passAmenities'
>;

/** What a booking step reads of the guest's pass. The checkout keeps no more than a part of it. */
export type BookingPass = Pick<GuestPass, 'id' | 'hoursLeft' | 'end'> &
  Partial<Pick<GuestPass, 'maxGuestCount' | 'state' | 'autoRenewState' | 'renewAvailable'>> & {
    pass?: Partial<Terms> | null;
  };
