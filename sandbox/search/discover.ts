import type { Listing } from '../data/Listing';
import type { Offer } from './Offer';
import type { Position } from './positions';
import { narrow, offersAround } from './runSearch';
import { readSearch } from './Search';
import type { Survey } from './Survey';
import { isMeantFor } from './spaceTypes';
import { carousels, collections, type Suggestion } from './suggestions';
import { toSearchPool } from './toSearchPool';

const MAX_COLLECTIONS = 6;
const MAX_CAROUSELS = 5;
const CAROUSEL_LENGTH = 10;
/** Fewer look lost in a row, unless the place has no more. */
const GOOD_LENGTH = 3;

/** The schema's `Discovery`. What an entry shows is found by running the very search that it hands out. */
export function discover(listings: Listing[], centre: Position, slug: string | null, survey: Survey) {
  const around = { ...centre, first: 50, page: 1, adults: 2, children: 0, infants: 0, pets: 0 };
  const offers = offersAround(listings, readSearch(around), survey);

  function tryOut({ title, text, useCase, filter }: Suggestion) {
    const filters = [...(filter ? [filter] : []), ...(slug ? [['space_type', slug] as const] : [])];
    const search_input = {
      ...around,
      space_type_slug: slug,
      use_case_slug: useCase,
      use_case_slugs: useCase ? [useCase] : null,
      filters:
        filters.length > 0 ? filters.map(([filter_key, value]) => ({ filter_key, values: [value] })) : null,
    };
    return { title, text, search_input, found: narrow(offers, readSearch(search_input), survey) };
  }

  function best(suggestions: Suggestion[], count: number) {
    const isShort = ({ found }: { found: Offer[] }) => Number(found.length < GOOD_LENGTH);
    return suggestions
      .filter(({ only }) => isMeantFor(only, slug))
      .map(tryOut)
      .filter(({ found }) => found.length > 0)
      .sort((a, b) => isShort(a) - isShort(b))
      .slice(0, count);
  }

  const usedPictures = new Set<string>();
  /** The cover of one of its own listings, or another view where the covers are taken. */
  function heroOf(found: Offer[]): string | undefined {
    const pools = found.slice(0, CAROUSEL_LENGTH).map((offer) => toSearchPool(offer, survey));
    const pictures = [
      ...pools.map((pool) => pool.cover_image_url),
      ...pools.flatMap((pool) => pool.image_urls),
    ];
    const hero = pictures.find((picture) => picture && !usedPictures.has(picture));
    if (hero) usedPictures.add(hero);
    return hero;
  }

  return {
    trending_collections: best(collections, MAX_COLLECTIONS).map(({ title, text, search_input, found }) => ({
      title,
      description: text,
      hero_image_url: heroOf(found),
      search_input,
    })),
    carousels: best(carousels, MAX_CAROUSELS).map(({ title, text, search_input, found }) => ({
      title,
      subtitle: text,
      search_input,
      pools: found.slice(0, CAROUSEL_LENGTH).map((offer) => toSearchPool(offer, survey, centre)),
    })),
  };
}
