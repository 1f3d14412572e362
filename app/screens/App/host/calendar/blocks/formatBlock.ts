import type { SliderRange } from 'korvane';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { formatHourToTimeString } from '@/domain/listing-availability/formatHourToTimeString';
import { timeToUTC } from '@/screens/App/host/calendar/constants';

/** Hours that nobody can book: in decimals of the listing's day, and as the server takes them. */
export type Block = { from: number; to: number; unavailableFrom: string; unavailableTo: string };

export const formatBlock = (
  [from, to]: SliderRange,
  { time_zone }: Pick<HostListing, 'time_zone'>,
): Block => ({
  from,
  to,
  unavailableFrom: timeToUTC(formatHourToTimeString(from), time_zone),
  unavailableTo: timeToUTC(formatHourToTimeString(to), time_zone),
});

export const isSameBlock = (one: Block, other: Block) => one.from === other.from && one.to === other.to;
