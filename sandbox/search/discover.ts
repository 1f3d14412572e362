import type { Listing } from '../data/Listing';
import { listingPicturePath } from '../pictures/urls';
import type { Offer } from './Offer';
import type { Position } from './positions';
import { narrow, offersAround } from './runSearch';
import { readSearch } from './Search';
import type { Survey } from './Survey';
import { isMeantFor, spaceTypes } from './spaceTypes';
import { carousels, collections, type Suggestion } from './suggestions';
import { toSearchPool } from './toSearchPool';

const MAX_COLLECTIONS = 6;
const MAX_CAROUSELS = 5;
const CAROUSEL_LENGTH = 10;
/** Fewer look lost in a row, unless the place has no more. */
const GOOD_LENGTH = 3;
const CARDS_IN_SIGHT = 2;

/** The schema's `Discovery`. What an entry shows is found by running the very search that it hands out. */
export function discover(listings: Listing[], centre: Position, slug: string | null, survey: Survey) {
  // No distance is named: the app would take its number for one in the guest's own unit.
  const around = { ...centre, first: 50, page: 1, adults: 2, children: 0, infants: 0, pets: 0 };
  const offers = offersAround(listings, readSearch(around), survey);

  function searchFor({ useCase, filter }: Suggestion) {
    const filters = [...(filter ? [filter] : []), ...(slug ? [['space_type', slug] as const] : [])];
    return {
      ...around,
      space_type_slug: slug,
      use_case_slug: useCase,
      use_case_slugs: useCase ? [useCase] : null,
      filters:
        filters.length > 0 ? filters.map(([filter_key, value]) => ({ filter_key, values: [value] })) : null,
    };
  }

  function best<T extends Suggestion>(suggestions: T[], count: number) {
    const isShort = ({ found }: { found: Offer[] }) => Number(found.length < GOOD_LENGTH);
    return suggestions
      .filter(({ only }) => isMeantFor(only, slug))
      .map((suggestion) => {
        const search_input = searchFor(suggestion);
        return { ...suggestion, search_input, found: narrow(offers, readSearch(search_input), survey) };
      })
      .filter(({ found }) => found.length > 0)
      .sort((a, b) => isShort(a) - isShort(b))
      .slice(0, count);
  }

  // The best listings lead most searches, and no two rows should begin alike.
  const inSight = new Set<Offer>();
  function rowOf(found: Offer[]): Offer[] {
    const row = found
      .slice(0, CAROUSEL_LENGTH)
      .sort((a, b) => Number(inSight.has(a)) - Number(inSight.has(b)));
    for (const offer of row.slice(0, CARDS_IN_SIGHT)) inSight.add(offer);
    return row;
  }

  const usualSubject = spaceTypes.find((each) => each.slug === slug)?.listing_type ?? 'pool';
  return {
    trending_collections: best(collections, MAX_COLLECTIONS).map(
      ({ title, text, search_input, hero: [seed, index, subject = usualSubject] }) => ({
        title,
        description: text,
        hero_image_url: survey.origin + listingPicturePath(subject, seed, index),
        search_input,
      }),
    ),
    carousels: best(carousels, MAX_CAROUSELS).map(({ title, text, search_input, found }) => ({
      title,
      subtitle: text,
      search_input,
      pools: rowOf(found).map((offer) => toSearchPool(offer, survey, centre)),
    })),
  };
}
