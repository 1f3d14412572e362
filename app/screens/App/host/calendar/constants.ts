import type { Zone } from '@/components/utils/time/zones';
import { ListingAvailabilityOverrideStatus } from '@/core/enums/availability';
import { getListingTzOffset } from '@/domain/availability/getListingTzOffset';

/** "HH:mm:ss", followed by how far the zone is from UTC today. The server reads only the clock. */
export const timeToUTC = (time: string, zone: Zone) => `${time}${getListingTzOffset(zone)}`;

export type AvailabilityOption = {
  /** As a choice. Without it, it isn't one. */
  label?: string;
  /** Where the selected days have it already. */
  subheadline: string;
};

type AvailabilityKey = ListingAvailabilityOverrideStatus | 'MIXED';

export const availabilityOptionsMap: Record<AvailabilityKey, AvailabilityOption> = {
  [ListingAvailabilityOverrideStatus.INSTANT_BOOK]: {
    label: 'Turn on Instant Book',
    subheadline: 'Block / Open Dates ',
  },
  [ListingAvailabilityOverrideStatus.REQUEST_BOOK]: {
    label: 'Turn off Instant Book',
    subheadline: 'These dates are available for request book only.',
  },
  [ListingAvailabilityOverrideStatus.PARTIALLY_UNAVAILABLE]: {
    label: 'Block hours',
    subheadline: 'These dates are partially available.',
  },
  [ListingAvailabilityOverrideStatus.UNAVAILABLE]: {
    label: 'Block Entire dates',
    subheadline: 'These dates are currently not available.',
  },
  MIXED: { subheadline: 'These dates have different availability statuses.' },
};

/** The names are the wrong way round: `multiple` is for one reservation. */
export const overlapModalInfo = {
  single:
    'You have conflicting reservation(s) that occurs within the blocked time. Blocking this time will not cancel your reservation(s).',
  multiple:
    'You have a conflicting reservation on {bookingDate} that occurs within the block time of {bookingTime}. Adding this time block will not cancel your reservation.',
};
