import type { Context } from '../context';
import { type Party, partySize } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { dayIn, dayText, HOUR, shifted } from '../data/time';
import { programmeFor } from '../resolvers/partnerships';

/** Whether the viewer's party books without asking the host. A partner's evenings are always asked for. */
export function isInstantFor(listing: Listing, party: Party, start: Date, context: Context): boolean {
  const { noticeHours = 0, verifiedOnly = false } = listing.instantTerms ?? {};
  const mode = listing.availability.dayModes?.[dayText(dayIn(listing.timeZone, start))];
  const upTo = { INSTANT_BOOK: listing.instantUpTo || listing.maxGuests, REQUEST_BOOK: 0 };
  return (
    partySize(party) <= (mode ? upTo[mode] : listing.instantUpTo) &&
    (!noticeHours || start >= shifted(context.now(), noticeHours * HOUR)) &&
    (!verifiedOnly || context.viewer?.identityVerified === true) &&
    !programmeFor(listing, context)
  );
}
