import { meetsInstantTerms } from '../booking/isInstantFor';
import { freeSpans, instantUpToOn } from '../data/availability';
import { type Party, partySize } from '../data/Booking';
import type { Cents } from '../data/countries';
import type { Listing } from '../data/Listing';
import type { Review } from '../data/Review';
import { DAY, dayIn, instantIn, weekdayOf } from '../data/time';
import { dayOccasion } from '../pricing/Occasion';
import { canRedeem } from '../pricing/promos';
import { type Quote, quote, withGuestFee } from '../pricing/quote';
import { isDaily } from '../pricing/rates';
import type { Survey } from './Survey';
import type { Visit } from './Visit';

/** A listing as it stands for one visit: what filters test and results show. */
export interface Offer {
  listing: Listing;
  party: Party;
  reviews: Review[];
  isNew: boolean;
  /** The first of the wanted days on which the visit fits. */
  freeDay: number | undefined;
  /** The day whose price is advertised. */
  pricedDay: number;
  /** The largest party that books without asking, on that day if the visit names any. */
  instantUpTo: number;
  /** For an hour, or for the day where it is let by the day. */
  price: Cents;
  discountedPrice: Cents;
  /** In whole units of the currency; a day's price is spread over the opening hours. */
  hourlyPrice: number;
  /** Of a featured code that can still be redeemed. It comes off at checkout, so it is not in the prices. */
  dealPercent: number | undefined;
  /** Of the discount for first bookings, 0 without one. It comes off at checkout, too. */
  openingPercent: number;
}

const NEW_FOR_DAYS = 30;
/** A time without a day means "some day soon". */
const SOON_DAYS = 14;
const SATURDAY = 6;

const { abs, floor, max, min } = Math;

/** `target` is the one to come closest to, where the visit names days. */
function wantedDays({ timeZone, availability }: Listing, { days, time }: Visit, now: Date) {
  const today = dayIn(timeZone, now);
  const lastBookable = today + availability.windowDays;
  if (!days) return { first: today, last: time ? today + SOON_DAYS : lastBookable };
  if ('first' in days) {
    const target = floor((days.first + days.last) / 2);
    return { first: max(days.first, today), last: min(days.last, lastBookable), target };
  }
  const saturday = today + SATURDAY - weekdayOf(today) + 7 * days.weekendsAhead;
  return { first: max(saturday, today), last: saturday + 1, target: saturday };
}

/** The free hour of a day at which the visit would begin: the closest to the wanted one, as on the listing's page. */
function findStart(listing: Listing, day: number, time: Visit['time'], survey: Survey): number | undefined {
  const { minHours } = listing.availability;
  const { from = 0, to = 24, hours = minHours, start = 0 } = time ?? {};
  if (hours < minHours) return undefined;
  const starts = freeSpans(listing, day, survey.bookingsOf(listing), survey.now).flatMap((span) => {
    const [first, last] = [max(span.from, from), min(span.to, to) - hours];
    return first <= last ? max(first, min(start, last)) : [];
  });
  return starts.sort((a, b) => abs(a - start) - abs(b - start))[0];
}

export const isFreeOn = (...visit: Parameters<typeof findStart>): boolean =>
  findStart(...visit) !== undefined;

/** What the visit would cost on a day, for an hour or the whole day. */
function quoteOn(day: number, listing: Listing, { party, time }: Visit, survey: Survey): Quote {
  // V8 takes several times as long where the spread comes first.
  const occasion = { span: time, hours: time?.hours, ...dayOccasion(listing, day, survey.now) };
  return quote(listing, partySize(party), occasion);
}

function findFreeDay(listing: Listing, visit: Visit, survey: Survey): number | undefined {
  const { first, last } = wantedDays(listing, visit, survey.now);
  let day = first;
  while (day <= last && !isFreeOn(listing, day, visit.time, survey)) day++;
  return day > last ? undefined : day;
}

/**
 * The first day that fits, and the one whose price is advertised: of a range or a weekend the day on which the app opens
 * the listing's page, else the cheapest in the week from the first on.
 */
function chooseDays(listing: Listing, visit: Visit, survey: Survey) {
  const { first, last, target } = wantedDays(listing, visit, survey.now);
  const rankOf = (day: number) =>
    target === undefined ? quoteOn(day, listing, visit, survey).asked : abs(day - target);

  const freeDay = findFreeDay(listing, visit, survey);
  if (freeDay === undefined) return { freeDay, pricedDay: first };

  let pricedDay = freeDay;
  let lowest = rankOf(freeDay);
  const lastCompared = target === undefined ? min(last, freeDay + 6) : last;
  for (let day = freeDay + 1; day <= lastCompared; day++) {
    const rank = rankOf(day);
    if (rank < lowest && isFreeOn(listing, day, visit.time, survey)) [pricedDay, lowest] = [day, rank];
  }
  return { freeDay, pricedDay };
}

function findInstantUpTo(listing: Listing, { days, time }: Visit, day: number, survey: Survey): number {
  // Whoever names no hours may choose the first ones.
  const hour = days && findStart(listing, day, time, survey);
  const terms = {
    start: hour === undefined ? undefined : instantIn(listing.timeZone, day, hour),
    // A visitor may turn out to be.
    isVerified: survey.viewer?.identityVerified ?? true,
    now: survey.now,
  };
  if (!meetsInstantTerms(listing, terms) || survey.isWithPartner(listing)) return 0;
  return days ? instantUpToOn(listing, day) : listing.instantUpTo;
}

/** Every listing has an offer; `suitsVisit` says whether it is one to show. */
export function makeOffer(listing: Listing, visit: Visit, survey: Survey): Offer {
  const { availability, featuredPromo: promo, pricing } = listing;
  const { party } = visit;
  // Hours without a day don't reach the listing's page, which has to name the same price.
  const priced = visit.time && !visit.days ? { party } : visit;
  const { freeDay, pricedDay } = chooseDays(listing, priced, survey);

  const { full, asked } = quoteOn(pricedDay, listing, priced, survey);
  const shown = (amount: Cents) =>
    survey.allInPricing ? withGuestFee(amount, partySize(party), listing, survey.viewer) : amount;
  const hoursPaidFor = isDaily(pricing) ? availability.closes - availability.opens : 1;

  return {
    listing,
    party,
    reviews: survey.reviewsOf(listing),
    isNew: survey.now.getTime() - listing.createdAt.getTime() < NEW_FOR_DAYS * DAY,
    freeDay: priced === visit ? freeDay : findFreeDay(listing, visit, survey),
    pricedDay,
    instantUpTo: findInstantUpTo(listing, visit, pricedDay, survey),
    price: shown(full),
    discountedPrice: shown(asked),
    hourlyPrice: shown(asked) / hoursPaidFor / 100,
    dealPercent: promo && canRedeem(promo, survey.usedPromos, survey.now) ? promo.percentOff : undefined,
    openingPercent: survey.openingPercentOf(listing),
  };
}

/** The party is welcome and, where the visit names a day or a time, there is room for it then. */
export function suitsVisit({ listing: { maxGuests, rules }, freeDay }: Offer, visit: Visit): boolean {
  const { party, days, time } = visit;
  return (
    partySize(party) <= maxGuests &&
    (party.children === 0 || rules.children) &&
    (party.infants === 0 || rules.infants) &&
    (party.pets === 0 || rules.pets !== 'NotAllowed') &&
    (freeDay !== undefined || !(days || time))
  );
}
