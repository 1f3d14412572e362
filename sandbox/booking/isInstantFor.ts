import type { Context } from '../context';
import { instantUpToOn } from '../data/availability';
import { type Party, partySize } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { dayIn, HOUR, shifted } from '../data/time';
import { programmeFor } from '../resolvers/partnerships';

/** Whether the host lets somebody book that start without asking, or some start or other. */
export function meetsInstantTerms(
  { instantTerms }: Listing,
  { start, isVerified, now }: { start: Date | undefined; isVerified: boolean; now: Date },
): boolean {
  const { noticeHours = 0, verifiedOnly = false } = instantTerms ?? {};
  return (
    (!noticeHours || !start || start >= shifted(now, noticeHours * HOUR)) && (!verifiedOnly || isVerified)
  );
}

/** Whether the viewer's party books without asking the host. A partner's evenings are always asked for. */
export function isInstantFor(listing: Listing, party: Party, start: Date, context: Context): boolean {
  const isVerified = context.viewer?.identityVerified === true;
  return (
    partySize(party) <= instantUpToOn(listing, dayIn(listing.timeZone, start)) &&
    meetsInstantTerms(listing, { start, isVerified, now: context.now() }) &&
    !programmeFor(listing, context)
  );
}
