/*
 * Turns the raw search input into a Search whose defaults are filled in and whose filters are
 * ready to test offers. Filter values are first grouped by key; distance, price and space type are
 * then taken out by name, while the others wait until filtersFor is called with a space type.
 */
import { refuse } from '../context';
import { DEFAULT_MILES } from './filterSets';
import { ownFilters, priceFilter, sharedFilters } from './filters';
import { anything, type OfferTest } from './offerTests';
import { KM_PER_MILE, type Position, readPosition } from './positions';
import { isMeantFor } from './spaceTypes';
import { type UseCase, useCases } from './useCases';
import { type Nullable, readVisit, type Visit, type VisitInput } from './Visit';

export type SearchInput = VisitInput &
  Nullable<{
    first: number;
    page: number;
    latitude: number;
    longitude: number;
    filters: { filter_key: string; values: string[] }[];
    space_type_slug: string;
    use_case_slugs: string[];
    favorite_collection_id: number;
  }>;

/** A search input, checked and understood. */
export interface Search {
  visit: Visit;
  centre: Position | undefined;
  miles: number;
  /** Null for every type. */
  spaceType: string | null;
  useCases: UseCase[];
  fitsPrice: OfferTest;
  /** The other filters, as far as this space type has them. */
  filtersFor(spaceType: string | null): OfferTest;
  page: number;
  pageSize: number;
}

const DEFAULT_PAGE_SIZE = 25;
const MAX_PAGE_SIZE = 1000;
const MILES_PER_UNIT = new Map([
  ['mi', 1],
  ['miles', 1],
  ['km', 1 / KM_PER_MILE],
  ['kilometers', 1 / KM_PER_MILE],
]);

const testedFilters = [...sharedFilters, ...ownFilters];
/**
 * The three named here are handled by readSearch itself; a key missing from this set is refused.
 */
const knownKeys = new Set([
  'price',
  'distance',
  'space_type',
  ...testedFilters.map((each) => each.filter_key),
]);

function readValues({ filters }: SearchInput): Map<string, string[]> {
  const byKey = new Map<string, string[]>();
  for (const { filter_key, values } of filters ?? []) {
    if (!knownKeys.has(filter_key)) refuse(`There is no filter "${filter_key}".`);
    const given = values.map((value) => value.trim()).filter(Boolean);
    // A filter with only blank values counts as not given. When a key comes twice, the last entry
    // with a value replaces the earlier one.
    if (given.length > 0) byKey.set(filter_key, given);
  }
  return byKey;
}

function readMiles([amount, unit = 'mi']: string[]): number {
  // An unknown unit yields NaN, which fails the comparison below just as a negative or unreadable
  // amount does. For example, ['10', 'km'] becomes 10 / KM_PER_MILE miles.
  const miles = Number(amount) * (MILES_PER_UNIT.get(unit) ?? Number.NaN);
  return miles >= 0 ? miles : refuse('A distance must be a number of miles or kilometers.');
}

/** Refuses what makes no sense. An unknown space type has no listings; an unknown use case narrows nothing. */
export function readSearch(input: SearchInput): Search {
  const { latitude, longitude, use_case_slugs } = input;
  // Only null or undefined takes the default, so an explicit 0 is refused below.
  const [page, pageSize] = [input.page ?? 1, input.first ?? DEFAULT_PAGE_SIZE];
  if (page < 1) refuse('Pages count from 1.');
  if (pageSize < 1 || pageSize > MAX_PAGE_SIZE) refuse(`A page holds from 1 to ${MAX_PAGE_SIZE} listings.`);

  const values = readValues(input);
  const [distance, price] = [values.get('distance'), values.get('price')];
  // The input's own slug wins over the filter, and an empty one falls through to it.
  const slug = input.space_type_slug || values.get('space_type')?.[0] || 'all';
  // A list of favorites may span the country.
  const usualMiles = input.favorite_collection_id == null ? DEFAULT_MILES : Infinity;

  return {
    visit: readVisit(input),
    centre: latitude == null && longitude == null ? undefined : readPosition(latitude, longitude),
    miles: distance ? readMiles(distance) : usualMiles,
    spaceType: slug === 'all' ? null : slug,
    useCases: useCases.filter((useCase) => use_case_slugs?.includes(useCase.slug)),
    fitsPrice: price ? priceFilter.read(price) : anything,
    // The parameter hides the search's own spaceType, so the same values can be read for another
    // type. A filter that this type lacks is skipped without its values being checked, and with no
    // tests left each offer passes.
    filtersFor(spaceType) {
      const tests = testedFilters.flatMap(({ filter_key, only, read }) => {
        const given = values.get(filter_key);
        return given && isMeantFor(only, spaceType) ? read(given) : [];
      });
      return (offer) => tests.every((test) => test(offer));
    },
    page,
    pageSize,
  };
}
