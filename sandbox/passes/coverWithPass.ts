import { type Party, partySize } from '../data/Booking';
import type { Listing } from '../data/Listing';
import type { GuestPass, HostPass } from '../data/Pass';
import { dayIn, instantIn, MINUTE } from '../data/time';
import type { PassUses } from './heldPasses';
import { holdsOn, isInMonth, visitHoursOf, windowOf } from './passTimes';

export interface PassVisit {
  start: Date;
  end: Date;
  party: Party;
  /** The extras that the guest wants; free ones are of no concern here. */
  amenityIds?: number[];
  /** From `usesOf`; without them, the pass counts as unused. */
  uses?: PassUses;
}

export interface PassCover {
  /** Whose terms it goes by. */
  passId: number;
  status: 'FullyCovered' | 'NotCovered' | 'PartiallyCovered';
  bookedMinutes: number;
  /** 0 where nothing is covered. Guests, extras and minutes beyond the pass are paid for as usual. */
  coveredMinutes: number;
  excludedGuests: number;
  coveredAmenityIds: number[];
  excludedAmenityIds: number[];
  /** Why it is not covered, or not all of it. */
  limits: {
    isOutsidePeriod: boolean;
    isOutsideDays: boolean;
    hours: 'inside' | 'outside' | 'partly inside';
    /** For the pass, or for what is left of its month. */
    isTooLong: boolean;
    isUsedThatDay: boolean;
    isOverUpcoming: boolean;
  };
}

const HOUR_MINUTES = 60;
const minutesBetween = (start: Date, end: Date) =>
  Math.max(0, Math.round((end.getTime() - start.getTime()) / MINUTE));
const later = (a: Date, b: Date) => (a > b ? a : b);
const earlier = (a: Date, b: Date) => (a < b ? a : b);

/** What a guest's pass covers of one visit. Whether the guest may use that pass is the caller's question. */
export function coverWithPass(
  pass: HostPass,
  guestPass: GuestPass,
  { start, end, party, amenityIds = [], uses = { days: [], upcoming: 0 } }: PassVisit,
  listing: Listing,
): PassCover {
  const { timeZone } = listing;
  const day = dayIn(timeZone, start);
  const window = windowOf(pass, listing);
  const bookedMinutes = minutesBetween(start, end);
  const minutesInside = minutesBetween(
    later(start, instantIn(timeZone, day, window.from)),
    earlier(end, instantIn(timeZone, day, window.to)),
  );
  const hoursLeft = guestPass.hoursLeft + (uses.hoursBack ?? 0) - (uses.hoursHeld ?? 0);
  const allowance = Math.round(Math.max(0, Math.min(visitHoursOf(pass, listing), hoursLeft)) * HOUR_MINUTES);

  const limits: PassCover['limits'] = {
    isOutsidePeriod: !isInMonth(guestPass, listing, start),
    isOutsideDays: !holdsOn(pass, listing, day),
    hours: minutesInside === 0 ? 'outside' : minutesInside < bookedMinutes ? 'partly inside' : 'inside',
    isTooLong: bookedMinutes > allowance,
    isUsedThatDay: uses.days.includes(day),
    // A visit that the pass pays for already has its place.
    isOverUpcoming: !uses.hoursBack && pass.maxUpcoming !== null && uses.upcoming >= pass.maxUpcoming,
  };
  // A pass without hours left is no reason here: the guest is told so in words of their own.
  const isRefused =
    limits.isOutsidePeriod ||
    limits.isOutsideDays ||
    limits.hours === 'outside' ||
    limits.isUsedThatDay ||
    limits.isOverUpcoming;

  const coveredMinutes = isRefused ? 0 : Math.min(minutesInside, allowance);
  const isIncluded = (id: number) => coveredMinutes > 0 && pass.amenityIds.includes(id);
  const paidExtras = listing.amenities
    .filter(({ id, price }) => price > 0 && amenityIds.includes(id))
    .map(({ id }) => id);
  const excludedAmenityIds = paidExtras.filter((id) => !isIncluded(id));
  const excludedGuests = Math.max(0, partySize(party) - pass.maxGuests);
  const isWhole = coveredMinutes === bookedMinutes && excludedGuests === 0 && excludedAmenityIds.length === 0;
  return {
    passId: pass.id,
    status: isRefused ? 'NotCovered' : isWhole ? 'FullyCovered' : 'PartiallyCovered',
    bookedMinutes,
    coveredMinutes,
    excludedGuests,
    coveredAmenityIds: paidExtras.filter(isIncluded),
    excludedAmenityIds,
    limits,
  };
}
