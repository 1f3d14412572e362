import type { Zone } from '@/components/utils/time/zones';
import { ListingAvailabilityOverrideStatus } from '@/core/enums/availability';
import { getListingTzOffset } from '@/domain/availability/getListingTzOffset';

/** "HH:mm:ss" and the zone's current offset from UTC. The server reads only the time. */
export const timeToUTC = (time: string, zone: Zone) => `${time}${getListingTzOffset(zone)}`;

export type AvailabilityOption = {
  /** The text of the choice. A status without one can't be chosen. */
  label?: string;
  /** Describes days that have this status. */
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

/** The keys are the wrong way round: `multiple` is the text for one reservation. */
export const overlapModalInfo = {
  single:
    'You have conflicting reservation(s) that occurs within the blocked time. Blocking this time will not cancel your reservation(s).',
  multiple:
    'You have a conflicting reservation on {bookingDate} that occurs within the block time of {bookingTime}. Adding this time block will not cancel your reservation.',
};
