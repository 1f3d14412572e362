import { freeSpans } from '../data/availability';
import { type Party, partySize } from '../data/Booking';
import type { Cents } from '../data/countries';
import type { Listing } from '../data/Listing';
import { priceBooking } from '../data/priceBooking';
import type { Review } from '../data/Review';
import { DAY, dayIn, HOUR, instantIn, shifted, weekdayOf } from '../data/time';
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
  /** For an hour, or for the day where it is let by the day. */
  price: Cents;
  discountedPrice: Cents;
  /** In whole units of the currency; a day's price is spread over the opening hours. */
  hourlyPrice: number;
  /** Of a featured code that can still be redeemed. It comes off at checkout, so it is not in the prices. */
  dealPercent: number | undefined;
}

const NEW_FOR_DAYS = 30;
/** A time without a day means "some day soon". */
const SOON_DAYS = 14;
const SATURDAY = 6;

const { max, min } = Math;

function wantedDays({ timeZone, availability }: Listing, { days, time }: Visit, now: Date) {
  const today = dayIn(timeZone, now);
  const lastBookable = today + availability.windowDays;
  if (!days) return { first: today, last: time ? today + SOON_DAYS : lastBookable };
  if ('first' in days) return { first: max(days.first, today), last: min(days.last, lastBookable) };
  const saturday = today + SATURDAY - weekdayOf(today) + 7 * days.weekendsAhead;
  return { first: max(saturday, today), last: saturday + 1 };
}

export function isFreeOn(listing: Listing, day: number, time: Visit['time'], survey: Survey): boolean {
  const { minHours } = listing.availability;
  const { from = 0, to = 24, hours = minHours } = time ?? {};
  return (
    hours >= minHours &&
    freeSpans(listing, day, survey.bookingsOf(listing), survey.now).some(
      (span) => min(span.to, to) - max(span.from, from) >= hours,
    )
  );
}

/** The first day that fits, and the cheapest in the week from then on, whose price is the one advertised. */
function chooseDays(listing: Listing, visit: Visit, survey: Survey) {
  const { first, last } = wantedDays(listing, visit, survey.now);
  const fits = (day: number) => isFreeOn(listing, day, visit.time, survey);
  const discountOn = (day: number) => listing.dayDiscounts[weekdayOf(day)] ?? 0;

  let freeDay = first;
  while (freeDay <= last && !fits(freeDay)) freeDay++;
  if (freeDay > last) return { freeDay: undefined, cheapestDay: first };

  let cheapestDay = freeDay;
  for (let day = freeDay + 1; day <= min(last, freeDay + 6); day++) {
    if (discountOn(day) > discountOn(cheapestDay) && fits(day)) cheapestDay = day;
  }
  return { freeDay, cheapestDay };
}

/** Every listing has an offer; `suitsVisit` says whether it is one to show. */
export function makeOffer(listing: Listing, visit: Visit, survey: Survey): Offer {
  const { availability, featuredPromo: promo, pricing } = listing;
  const { party } = visit;
  const { freeDay, cheapestDay } = chooseDays(listing, visit, survey);

  const start = instantIn(listing.timeZone, cheapestDay, availability.opens);
  const anHour = { start, end: shifted(start, HOUR), party };
  const priceAt = (priced: Listing) =>
    priceBooking(priced, anHour)[survey.allInPricing ? 'total' : 'subtotal'];
  const discountedPrice = priceAt(listing);
  const isDiscounted = listing.dayDiscounts[weekdayOf(cheapestDay)];
  const hoursPaidFor = pricing.scheme === 'DAILY' ? availability.closes - availability.opens : 1;
  const isRedeemable = promo && promo.timesRedeemed < promo.maxRedemptions && survey.now < promo.redeemBy;

  return {
    listing,
    party,
    reviews: survey.reviewsOf(listing),
    isNew: survey.now.getTime() - listing.createdAt.getTime() < NEW_FOR_DAYS * DAY,
    freeDay,
    price: isDiscounted ? priceAt({ ...listing, dayDiscounts: {} }) : discountedPrice,
    discountedPrice,
    hourlyPrice: discountedPrice / hoursPaidFor / 100,
    dealPercent: isRedeemable ? promo.percentOff : undefined,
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
