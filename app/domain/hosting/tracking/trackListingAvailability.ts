/*
 * Reports the availability that a host has saved as one analytics event. Nothing is sent while
 * there is no analytics client.
 */
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { describeSave, type ListingSave } from './describeSave';

type Availability = ListingSave & {
  /** Minutes between two bookings. */
  bufferTime?: number;
  /** Decimal hours. */
  dailyStartTime?: number;
  dailyEndTime?: number;
  /** With its offset. */
  liveDate?: string;
};

/**
 * A value that is left out is reported as its default, so the event cannot tell the two apart. In
 * decimal hours, 5.5 is 5:30 and 23.5 is 23:30.
 */
export function trackListingAvailability({
  bufferTime = 30,
  dailyStartTime = 5.5,
  dailyEndTime = 23.5,
  liveDate,
  enteredFrom = EnteredFrom.HostExistingListingManagement,
  ...save
}: Availability) {
  SegmentService.client?.hostPoolAvailability({
    ...describeSave({ ...save, enteredFrom }),
    bufferTime,
    dailyStartTime,
    dailyEndTime,
    firstDayLive: liveDate,
  });
}
