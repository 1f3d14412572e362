import { SegmentService } from '@/core/analytics/SegmentService';
import { getCheckoutId } from '@/core/session/storedValues';
import type { EntryFlags } from './entryFlags';

type TimeRange = EntryFlags & {
  listingId?: string;
  /** Decimal hours. */
  beginTime: number;
  endTime: number;
  /** 0 where none is shown. */
  displayedPriceTotal: number;
  searchId?: string;
};

/** The guest has settled on a pair of times. */
export async function trackTimeRange({ searchId = '', ...range }: TimeRange) {
  const checkoutId = await getCheckoutId();
  SegmentService.client?.userSubmittedTimeRange({ ...range, checkoutId, searchId, isMultiDip: false });
}
