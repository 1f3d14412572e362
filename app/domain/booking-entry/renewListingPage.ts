import { whereabouts } from '@/core/navigation/whereabouts';

/** All that a booking uses up of what the page was opened with. The party may come again. */
const USED_UP = {
  selectedDate: undefined,
  startTime: undefined,
  endTime: undefined,
  flexibleDuration: undefined,
  flexibleStartRangeHours: undefined,
  weekend: undefined,
  flexibleStartDate: undefined,
  flexibleEndDate: undefined,
  purchasedPass: undefined,
};

/**
 * For a booking that was made from the listing's page: on their return, the guest finds a fresh choice there, in place
 * of the visit that is booked, and the discounts that are left.
 */
export const renewListingPage = (listingId: string, latestBookingId: number) =>
  whereabouts.updateParams(
    ['PoolDetailsLong'],
    { ...USED_UP, latestBookingId },
    ({ poolId }: { poolId?: string }) => String(poolId) === String(listingId),
  );
