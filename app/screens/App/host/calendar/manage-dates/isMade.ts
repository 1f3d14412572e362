import { readIso } from '@/components/utils/time/readTime';
import { getInstantOfHour, type Zone } from '@/components/utils/time/zones';
import { ListingAvailabilityOverrideStatus } from '@/core/enums/availability';
import { readOpeningHours } from '@/domain/listing-availability/openingHours';
import type { DetailedSchedule, OverrideInput } from '@/screens/App/host/calendar/scheduleDocuments';
import { describeAvailability } from './describeSchedule';

/** Whether the days of a change are as it wanted them. Nothing where their schedule doesn't tell. */
export function isMade(schedule: DetailedSchedule, change: OverrideInput, zone: Zone): boolean | undefined {
  if (change.listingStatus === ListingAvailabilityOverrideStatus.PARTIALLY_UNAVAILABLE)
    return areBlocked(schedule, change, zone);
  const { currentState } = describeAvailability(schedule);
  // Also where one of the days is closed anyway.
  return currentState === 'MIXED' ? undefined : currentState === change.listingStatus;
}

/** Hours that touch are one block, which may be longer. */
function areBlocked({ schedules }: DetailedSchedule, { days, unavailableTimes }: OverrideInput, zone: Zone) {
  const blocks = schedules.flatMap(({ events }) => events).filter(({ bookingId }) => !bookingId);
  const isBlocked = (start: number, end: number) =>
    blocks.some(({ from, to }) => readIso(from) <= start && end <= readIso(to));
  const wanted = (unavailableTimes ?? []).map((time) =>
    readOpeningHours(time.unavailableFrom, time.unavailableTo),
  );
  return days.every((day) =>
    wanted.every(([from, to]) =>
      isBlocked(getInstantOfHour(day, from, zone), getInstantOfHour(day, to, zone)),
    ),
  );
}
