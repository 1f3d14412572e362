/*
 * Answers a host's questions about prices and carries out the saves of prices, promotions and
 * discounts. Each resolver first finds the listing among the caller's own, and the saves then
 * change that listing object in place. Before prices, promotions or day discounts are written,
 * keepRates is called on the still unchanged listing, and that order must stay. Depending on the
 * field, a refusal becomes an empty list, an error member, a status or a thrown error.
 */
import { attempt, type Context, orRefusal, type Resolvers, refuse, requireUser } from '../context';
import { findOwnershipProblem, findOwnListing, NOT_FOUND } from '../data/access';
import type { Listing, Weekday } from '../data/Listing';
import { keepRates } from '../pricing/keepRates';
import { describeOwnTiers } from '../pricing/listingPrice';
import {
  MOST_PERCENT,
  type PromotionChoice,
  promotionsFor,
  savePromotions,
} from '../pricing/promotionChoices';
import { saveBasePrice, saveDaily, saveDailyTiers, savePerGuest, saveTiers } from '../pricing/savePrices';
import { judgePrices, suggestDailyTiers, suggestTiers } from '../pricing/suggestPrices';

type OfListing = { listingId: string };
type OfTier = OfListing & { tierId: number };

/**
 * For fields whose answer has no error member: it throws where findOwnListing would return
 * nothing, so callers can use the result without a check.
 */
const ownListing = (context: Context, id: number) => findOwnListing(context, id) ?? refuse(NOT_FOUND.message);

const describePromotions = ({ world }: Context, listing: Listing) => ({
  __typename: 'ListingPromotionsResponse',
  promotions: promotionsFor(world, listing),
});

/**
 * Builds the resolver shared by the four price list saves. idOf is needed because some inputs name
 * the listing by pool_id and others by listing_id. The listing is returned after the save, so the
 * answer already shows the new prices.
 */
function saving<Data extends object>(
  idOf: (data: Data) => number,
  save: (listing: Listing, data: Data) => void,
) {
  return (_root: unknown, { data }: { data: Data }, context: Context) => {
    const listing = ownListing(context, idOf(data));
    keepRates(context.world, listing);
    save(listing, data);
    return listing;
  };
}

export const resolvers: Resolvers = {
  Query: {
    defaultAvailablePriceTiers(_root, { listingId }: { listingId?: string | null }, context) {
      // A missing id and a listing that is not the caller's both give an empty list instead of an
      // error.
      const listing = listingId && findOwnListing(context, listingId);
      if (!listing) return [];
      return suggestTiers(listing).map(({ id, title, minGuests, maxGuests, hourly }) => ({
        id,
        title,
        min_guests: minGuests,
        max_guests: maxGuests,
        default_price: hourly,
      }));
    },

    defaultDailyPriceTiers(_root, { listing_id }: { listing_id: number }, context) {
      return suggestDailyTiers(ownListing(context, listing_id)).map(
        ({ id, minGuests, maxGuests, daily }) => ({
          id,
          min_guests: minGuests,
          max_guests: maxGuests,
          default_price: daily,
        }),
      );
    },

    listingPriceTiers(_root, { data }: { data: { pool_id: number } }, context) {
      const listing = ownListing(context, data.pool_id);
      return describeOwnTiers(listing);
    },

    basePrice(_root, { input }: { input: OfTier }, context) {
      const listing = findOwnListing(context, input.listingId);
      // A tier that can't be judged is answered just like a listing that isn't found.
      const judged = listing && judgePrices(listing, input.tierId);
      return judged ? { __typename: 'GetBasePriceResponse', ...judged } : NOT_FOUND;
    },

    listingPromotions(_root, { input }: { input: OfListing }, context) {
      const listing = findOwnListing(context, input.listingId);
      return listing ? describePromotions(context, listing) : findOwnershipProblem(context, input.listingId);
    },
  },

  Mutation: {
    setBasePrice(_root, { input }: { input: OfTier & { targetPriceMajor: number } }, context) {
      const listing = findOwnListing(context, input.listingId);
      if (!listing) return findOwnershipProblem(context, input.listingId);
      keepRates(context.world, listing);
      // There is no attempt around this, so a refused price, such as 0, reaches the caller as an
      // error of the request and not as a union member.
      saveBasePrice(listing, input.targetPriceMajor);
      return { __typename: 'SetBasePriceResponse', succeeded: true };
    },

    saveTieredPricing: saving(
      ({ pool_id }: { pool_id: number; tiers: Parameters<typeof saveTiers>[1] }) => pool_id,
      (listing, { tiers }) => saveTiers(listing, tiers),
    ),

    savePerGuestPricing: saving(
      ({ pool_id }: { pool_id: number } & Parameters<typeof savePerGuest>[1]) => pool_id,
      savePerGuest,
    ),

    saveDailyPricing: saving(
      ({ listing_id }: { listing_id: number; daily_price: number }) => listing_id,
      (listing, { daily_price }) => saveDaily(listing, daily_price),
    ),

    saveDailyTieredPricing: saving(
      ({ listing_id }: { listing_id: number; tiers: Parameters<typeof saveDailyTiers>[1] }) => listing_id,
      (listing, { tiers }) => saveDailyTiers(listing, tiers),
    ),

    setListingPromotions(
      _root,
      { input }: { input: OfListing & { promotions: PromotionChoice[] } },
      context,
    ) {
      const listing = findOwnListing(context, input.listingId);
      if (!listing) return findOwnershipProblem(context, input.listingId);
      // Ownership is settled before this, so what is caught here becomes the error about the
      // promotion data and not the one about the listing.
      return attempt(
        () => {
          keepRates(context.world, listing);
          savePromotions(context.world, listing, input.promotions, context.now());
          return describePromotions(context, listing);
        },
        (message) => ({ __typename: 'InvalidPromotionDataError', message }),
      );
    },

    savePoolDiscountDays(_root, { data }: { data: { pool_id: string; discount_days: string } }, context) {
      // It stands outside orRefusal, so a caller who isn't signed in does not get the status of a
      // failed save.
      requireUser(context);
      return orRefusal('POOL_DISCOUNT_DAYS_NOT_SAVED', () => {
        const listing = ownListing(context, Number(data.pool_id));
        keepRates(context.world, listing);
        saveDiscountDays(listing, data.discount_days);
        return { status: 'POOL_DISCOUNT_DAYS_SAVED' };
      });
    },

    setPoolsDiscountFirstBooking(_root, { data }: { data: { discount: boolean; pool_id: number } }, context) {
      requireUser(context);
      return orRefusal('POOL_DATA_NOT_SAVED', () => {
        ownListing(context, data.pool_id).hasOpeningOffer = data.discount;
        return { status: 'POOL_DATA_SAVED' };
      });
    },
  },
};

type DiscountDay = { day_number: number; discount_percentage: number | string };

function readDays(text: string): DiscountDay[] {
  try {
    const days = JSON.parse(text);
    // The check for truthy entries keeps null out, which the destructuring in saveDiscountDays
    // could not take. An empty array passes and clears all discounts. Broken JSON and anything but
    // an array end at the refusal below.
    if (Array.isArray(days) && days.every(Boolean)) return days;
  } catch {}
  return refuse('The discounts must be a list of days.');
}

/** The days that are not named have none. */
function saveDiscountDays(listing: Listing, text: string): void {
  const percentages = readDays(text).map(({ day_number: day, discount_percentage }) => {
    // Percentages may come as text, so '25' becomes 25. Text that is no number becomes NaN, which
    // fails the integer check.
    const percent = Number(discount_percentage);
    if (!(Number.isInteger(day) && day >= 1 && day <= 7)) refuse('A week has the days 1 to 7.');
    if (!(Number.isInteger(percent) && percent >= 0 && percent <= MOST_PERCENT))
      refuse(`A discount can be ${MOST_PERCENT}% at most.`);
    return [day as Weekday, percent] as const;
  });
  // Assigned only once every day has passed, so one bad entry leaves the old discounts untouched.
  // The object is replaced as a whole: day 4 at '25' alone gives { 4: 25 }. If a day is named
  // twice, the later entry wins.
  listing.dayDiscounts = Object.fromEntries(percentages);
}
