import { getInstantOfHour } from '@/components/utils/time/zones';
import type { Submission } from './Submission';

/** Where and when. Nobody can book the same hours twice, so this tells one booking from another. */
export type Stay = { listingId: string; start: number; end: number };

export function stayOf({ listing, choices }: Pick<Submission, 'choices' | 'listing'>): Stay {
  const { selectedDate, startTime = 0, endTime = 0 } = choices.bookingConfig;
  const at = (hours: number) => getInstantOfHour(selectedDate, hours, listing.time_zone);
  return { listingId: String(listing.id), start: at(startTime), end: at(endTime) };
}

export const isSameStay = (one: Stay, other: Stay) =>
  one.listingId === other.listingId && one.start === other.start && one.end === other.end;
