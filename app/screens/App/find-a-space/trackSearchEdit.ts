/*
 * Reports an edit of the guests or of the times to analytics, and does nothing for another panel
 * or none. Without a client the report is dropped silently.
 */
import { convertTimeStringToNumber } from '@/components/utils/time/clockTimes';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { FindASpaceSearchParams } from './FindASpaceParams';

/** The other panels either report by themselves or have nothing to report. */
export type TrackedPanel = 'guests' | 'time' | 'spaceType';

/**
 * A missing or empty time is passed on as it is, without being converted.
 */
const toHours = (time?: string) => time && convertTimeStringToNumber(time, { unit: 'hours and minutes' });

export function trackSearchEdit(panel: TrackedPanel | undefined, edit: FindASpaceSearchParams) {
  if (panel === 'guests') {
    // Each count goes out under two names, so a change to one has to reach both.
    const { adults, children, infants, pets } = edit;
    SegmentService.client?.userFindASpaceScreenEditWho({
      ...{ adults, children, infants, pets },
      adultGuests: adults,
      childGuests: children,
      infantGuests: infants,
      petGuests: pets,
    });
  }
  if (panel === 'time') {
    const { start_time, end_time, flexibleDuration, flexibleStartRangeHours } = edit;
    SegmentService.client?.userFindASpaceScreenEditTime({
      startTime: toHours(start_time),
      endTime: toHours(end_time),
      flexibleDuration,
      flexibleStartRangeHours,
    });
  }
}
