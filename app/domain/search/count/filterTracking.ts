import { SegmentService } from '@/core/analytics/SegmentService';
import { debounce } from '@/core/debounce';

const QUIET_MS = 500;

/** The fields of an edit that have a report of their own, chosen by the edit's name. */
export type ReportedEdit = {
  amenities?: string[];
  pool_type?: string;
  high_price?: number;
  low_price?: number;
  water_system?: string;
};

const REPORTS: Record<string, (edit: ReportedEdit) => void> = {
  amenities: ({ amenities }) => SegmentService.client?.userSelectedPopularFilter({ amenities }),
  'pool type': ({ pool_type }) => SegmentService.client?.userEditedPoolType({ poolType: pool_type }),
  price: ({ high_price, low_price }) =>
    SegmentService.client?.userEditedFilterPrice({ highPrice: high_price, lowPrice: low_price }),
  'water system': ({ water_system }) =>
    SegmentService.client?.userEditedWaterType({ waterType: water_system }),
};

// One for the whole app: the report of a closed screen still goes out.
export const trackDistance = debounce(
  (maxDistance?: number) => SegmentService.client?.userEditedFilterDistance({ maxDistance }),
  QUIET_MS,
);

export const trackEdit = debounce((name: string | undefined, edit: ReportedEdit) => {
  REPORTS[name ?? '']?.(edit);
}, QUIET_MS);
