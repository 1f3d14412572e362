import type { Cents } from '../data/countries';
import { isOffered, type Listing } from '../data/Listing';
import type { HostPass } from '../data/Pass';
import { nextId, type World } from '../data/World';
import { isDaily, rateFor } from '../pricing/rates';
import type { PassTerms } from './passKinds';

/** What an hour costs a party of this size, before any discount. Undefined where a listing is let by the day. */
export function hourlyFor({ pricing }: Listing, guests: number): Cents | undefined {
  return isDaily(pricing) ? undefined : rateFor(pricing, guests).base;
}

/**
 * What is on sale keeps its price while its host changes something else. Any other pass goes by the price of the day.
 */
export const hourlyToSell = (pass: HostPass | undefined, listing: Listing, guests: number) =>
  pass?.state === 'ACTIVE' ? pass.hourly : hourlyFor(listing, guests);

interface Sale {
  listing: Listing;
  hourly: Cents;
  createdAt: Date;
  state?: HostPass['state'];
}

export function addHostPass(
  world: World,
  { hasExtras, maxGuests, ...terms }: PassTerms,
  { listing, hourly, createdAt, state = 'ACTIVE' }: Sale,
): HostPass {
  const extras = hasExtras ? listing.amenities.filter((extra) => isOffered(extra) && extra.price > 0) : [];
  const pass: HostPass = {
    id: nextId(world, 'pass'),
    listingId: listing.id,
    state,
    hourly,
    maxGuests: Math.min(maxGuests, listing.maxGuests),
    amenityIds: extras.map(({ id }) => id),
    offer: null,
    createdAt,
    ...terms,
  };
  world.passes.push(pass);
  return pass;
}
