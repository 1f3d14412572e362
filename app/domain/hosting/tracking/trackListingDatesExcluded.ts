/*
 * Reports the days on which a host takes no bookings, and sends nothing while there is no
 * analytics client.
 */
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Days } from '@/core/enums/availability';

type Excluded = { availableDays: readonly string[]; listingId?: string | number; pressedSaveExit?: boolean };

/**
 * Takes the open days and reports the rest of `Days`, so an empty list reports them all. The
 * strings have to equal the values of `Days`.
 */
export function trackListingDatesExcluded({ availableDays, listingId, pressedSaveExit = false }: Excluded) {
  SegmentService.client?.hostPoolAvailabilityDatesExcluded({
    datesExcludedBooking: Object.values(Days).filter((day) => !availableDays.includes(day)),
    enteredFrom: EnteredFrom.HostExistingListingManagement,
    listingId,
    poolId: listingId,
    pressedSaveExit,
  });
}
