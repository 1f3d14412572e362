import type { Context } from '../context';
import { countries } from '../data/countries';
import { isLive, type Listing } from '../data/Listing';
import { MAX_PRICE } from './filters';
import { makeOffer, type Offer, suitsVisit } from './Offer';
import { milesBetween, roundedPosition } from './positions';
import type { Search } from './Search';
import type { Survey } from './Survey';
import { isMeantFor, spaceTypes } from './spaceTypes';
import { toSearchPool } from './toSearchPool';
import { useCases } from './useCases';

const BAR_WIDTH = 10;
/** A listing with few reviews counts as if it also had these. */
const ASSUMED = { reviews: 3, rating: 4.6 };
/** Taken off for each better listing of its neighbourhood, so that a first page spreads over the map. */
const CROWDING = 0.35;

const { floor, log1p, max, min, sqrt } = Math;

export function searchableListings({ world, region }: Context): Listing[] {
  return world.listings.filter(
    (listing) =>
      isLive(listing) && !listing.stealth && countries[listing.address.country].endpoint === region,
  );
}

/** Good and near. It leaves out what is free and at what price, so that a booking does not reshuffle pages. */
function meritOf({ reviews, isNew, listing }: Offer, miles: number, survey: Survey): number {
  const stars = reviews.reduce((sum, { rating }) => sum + rating, ASSUMED.reviews * ASSUMED.rating);
  const rating = stars / (reviews.length + ASSUMED.reviews);
  const standing = 2 * rating + 0.4 * log1p(reviews.length) + (isNew ? 0.5 : 0);
  const look = listing.photos.length > 0 ? 0 : -2;
  const boost = survey.isBoosted(listing) ? 1 : 0;
  return standing + look + boost + (listing.instantUpTo > 0 ? 0.1 : 0) - 0.7 * sqrt(miles);
}

type Ranked = { offer: Offer; merit: number };
const bestFirst = (a: Ranked, b: Ranked) => b.merit - a.merit || a.offer.listing.id - b.offer.listing.id;

/** Of every space type: those within reach that suit the visit, the best first. */
export function offersAround(listings: Listing[], { centre, miles, visit }: Search, survey: Survey): Offer[] {
  const ranked = listings.flatMap((listing) => {
    const distance = centre ? milesBetween(centre, roundedPosition(listing)) : 0;
    if (distance > miles) return [];
    const offer = makeOffer(listing, visit, survey);
    return { offer, merit: meritOf(offer, distance, survey) };
  });

  const better = new Map<string, number>();
  for (const entry of ranked.sort(bestFirst)) {
    const { neighbourhood } = entry.offer.listing.address;
    const count = better.get(neighbourhood) ?? 0;
    entry.merit -= CROWDING * count;
    better.set(neighbourhood, count + 1);
  }
  return ranked.sort(bestFirst).flatMap(({ offer }) => (suitsVisit(offer, visit) ? offer : []));
}

function atAnyPrice(offers: Offer[], search: Search, spaceType: string | null, survey: Survey): Offer[] {
  const type = spaceTypes.find(({ slug }) => slug === spaceType)?.listing_type;
  const passesFilters = search.filtersFor(spaceType);
  return offers.filter(
    (offer) =>
      (spaceType === null || offer.listing.type === type) &&
      passesFilters(offer) &&
      search.useCases.every((useCase) => useCase.fits(offer, survey)),
  );
}

/** Those of `offersAround` that the search finds. */
export function narrow(
  offers: Offer[],
  search: Search,
  survey: Survey,
  spaceType = search.spaceType,
): Offer[] {
  return atAnyPrice(offers, search, spaceType, survey).filter(search.fitsPrice);
}

/** The last bar also holds all that is dearer, as the slider's end does. */
function histogramOf(offers: Offer[]) {
  const bars = Array.from({ length: MAX_PRICE / BAR_WIDTH }, (_, index) => ({
    x_min: index * BAR_WIDTH,
    x_max: (index + 1) * BAR_WIDTH,
    y: 0,
  }));
  for (const { hourlyPrice } of offers) {
    const bar = bars[min(floor(hourlyPrice / BAR_WIDTH), bars.length - 1)];
    if (bar) bar.y++;
  }
  return {
    data_points: bars,
    initial_x_min_selection: 0,
    initial_x_max_selection: MAX_PRICE,
    x_min: 0,
    x_max: MAX_PRICE,
    y_max: max(...bars.map(({ y }) => y)),
  };
}

/** The schema's `DynamicSearchResult`. Each count is the total that choosing its entry would give. */
export function runSearch(listings: Listing[], search: Search, survey: Survey) {
  const { page, pageSize, spaceType, centre } = search;
  const offers = offersAround(listings, search, survey);
  const unpriced = atAnyPrice(offers, search, spaceType, survey);
  const found = unpriced.filter(search.fitsPrice);
  return {
    total: found.length,
    all_in_pricing: survey.allInPricing,
    current_page: page,
    last_page: max(1, Math.ceil(found.length / pageSize)),
    data: found
      .slice((page - 1) * pageSize, page * pageSize)
      .map((offer) => toSearchPool(offer, survey, centre)),
    histogram_data: histogramOf(unpriced),
    space_types: spaceTypes.map((space_type) => ({
      space_type,
      listing_count: narrow(offers, search, survey, space_type.slug).length,
    })),
    // One that is chosen stays listed under any space type, or it could not be taken back.
    use_cases: useCases
      .filter((useCase) => isMeantFor(useCase.only, spaceType) || search.useCases.includes(useCase))
      .map((use_case) => ({
        use_case,
        listing_count: found.filter((offer) => use_case.fits(offer, survey)).length,
      })),
  };
}
