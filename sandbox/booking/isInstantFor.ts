import type { Context } from '../context';
import { type Party, partySize } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { programmeFor } from '../resolvers/partnerships';

/** Whether this party books without asking the host. A partner's evenings are always asked for. */
export function isInstantFor(listing: Listing, party: Party, context: Context): boolean {
  return partySize(party) <= listing.instantUpTo && !programmeFor(listing, context);
}
