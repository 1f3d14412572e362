/*
 * Resolves price questions about a listing. pricingDetails turns the requested dates into an
 * occasion, from which both the discounts and the price rows are computed, and puts the listing in
 * its result so that smart_pricing_display can start from it. The two summary queries share one
 * function and differ in that pricingSummary demands a signed-in user.
 */
import { type Context, type Resolvers, refuse, requireUser } from '../context';
import { findVisibleListing } from '../data/access';
import type { Listing } from '../data/Listing';
import { readDay } from '../data/readDay';
import { readInstant } from '../data/readInstant';
import { answerSummary } from '../pricing/answerSummary';
import { dayOccasion, type Occasion, visitOccasion } from '../pricing/Occasion';
import { offeredDiscounts } from '../pricing/offeredDiscounts';
import { openingPercentOf } from '../pricing/openingOffer';
import { priceRowsOf } from '../pricing/priceRows';
import { promosUsedBy } from '../pricing/promos';
import type { SummaryInput } from '../pricing/SummaryInput';
import { smartPricingOn } from '../pricing/smartPricing';
import { makeOffer } from '../search/Offer';
import { takeSurvey } from '../search/Survey';
import { type Nullable, readVisit } from '../search/Visit';

type When = Nullable<{ date: string; start_datetime: string; end_datetime: string }>;
type DetailsInput = When & { pool_id: number; skip_service_fees?: boolean | null };

/**
 * Callers need no null check, because a listing that isn't found ends in a refusal.
 */
function listingFor(context: Context, id: number): Listing {
  return findVisibleListing(context, id) ?? refuse('Listing not found.');
}

/** Without a day, that of the price which search results advertise. */
function readOccasion(listing: Listing, when: When, context: Context): Occasion {
  const { date, start_datetime, end_datetime } = when;
  // A visit needs both ends. With just one of them, or an empty string, the times are ignored and
  // the date decides. With both, the date is ignored.
  if (start_datetime && end_datetime) {
    const [start, end] = [readInstant(start_datetime), readInstant(end_datetime)];
    // Equal instants are refused as well, so a visit has a length above zero.
    if (end <= start) refuse('The end must be after the start.');
    return visitOccasion(listing, start, end, context.now());
  }
  const day = date ? readDay(date) : makeOffer(listing, readVisit({}), takeSurvey(context)).pricedDay;
  return dayOccasion(listing, day, context.now());
}

export const resolvers: Resolvers = {
  Query: {
    pricingDetails(_root, { data }: { data: DetailsInput }, context) {
      const { world, viewer, now } = context;
      const listing = listingFor(context, data.pool_id);
      const occasion = readOccasion(listing, data, context);
      return {
        listing,
        pricing_scheme: listing.pricing.scheme,
        discounts: offeredDiscounts(listing, occasion, {
          usedPromos: promosUsedBy(world, viewer),
          openingPercent: openingPercentOf(world, listing),
          now: now(),
        }),
        pricing: priceRowsOf(listing, occasion, { viewer, withFees: !data.skip_service_fees }),
      };
    },
    pricingSummaryPublic: (_root, { data }: { data: SummaryInput }, context) => answerSummary(data, context),
    pricingSummary(_root, { data }: { data: SummaryInput }, context) {
      // Called for its refusal alone, so the result is dropped.
      requireUser(context);
      return answerSummary(data, context);
    },
  },

  PricingDetails: {
    // Here the dates are the field's own arguments, not those given to pricingDetails. A query
    // that leaves them out here gets the default day.
    smart_pricing_display({ listing }: { listing: Listing }, when: When, context) {
      const bookings = context.world.bookings.filter(({ listingId }) => listingId === listing.id);
      return smartPricingOn(listing, readOccasion(listing, when, context), bookings, context.now());
    },
  },
};
