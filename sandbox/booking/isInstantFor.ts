import type { Context } from '../context';
import { instantUpToOn } from '../data/availability';
import { type Party, partySize } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { dayIn, HOUR, shifted } from '../data/time';
import { programmeFor } from '../resolvers/partnerships';

/** Whether the viewer's party books without asking the host. A partner's evenings are always asked for. */
export function isInstantFor(listing: Listing, party: Party, start: Date, context: Context): boolean {
  const { noticeHours = 0, verifiedOnly = false } = listing.instantTerms ?? {};
  return (
    partySize(party) <= instantUpToOn(listing, dayIn(listing.timeZone, start)) &&
    (!noticeHours || start >= shifted(context.now(), noticeHours * HOUR)) &&
    (!verifiedOnly || context.viewer?.identityVerified === true) &&
    !programmeFor(listing, context)
  );
}
