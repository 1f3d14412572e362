import { colors } from 'korvane';
import type { SpaceType } from './categories';

export const categoriesConstants = {
  /** Kilometres within which listings count as standing on one spot. */
  offsetSimilarityDistance: 0.15,
  /** Degrees by which such listings are moved apart. */
  offsetAmount: 0.003,
  defaultHighPrice: 1000,
  defaultMapViewportMiles: 5,
  defaultSearchDistanceInMiles: 30,
  defaultSearchDistanceInMilesForHawaii: 50,
  maxDistance: 50,
  listingsQty: 25,
  maxWeatherDisplayDistanceInMiles: 30.1,
} as const;

export const hawaiiBounds = { north: 28.402123, south: 18.86557, west: -178.446081, east: -154.75579 };

export const DEFAULT_GUEST_COUNTS = { adults: 2, children: 0, infants: 0, pets: 0 };

export const SEARCH_PAGE_SIZE = 50;

export const DefaultSpaceTypeName = 'All spaces';
export const DefaultSpaceTypeSlug = 'all';

/** Stands in while no space type is selected. */
export const DEFAULT_SPACE_TYPE: SpaceType = {
  id: 1,
  slug: DefaultSpaceTypeSlug,
  name: DefaultSpaceTypeName,
  color: colors['accent-500'],
  listing_type: 'pool',
  waitlist_listing_type: 'POOL',
};

/** The waitlist card follows the result of this index… */
export const DEFAULT_INSERT_POINT = 4;
/** …unless there are fewer results than this: then it closes the list. */
export const DEFAULT_EXIT_POINT = 6;

export const ENTRY_DEFAULT_SPACE_TYPE_SLUG = 'pool';

export const resolveEntrySpaceTypeSlug = (slug?: string | null) => slug ?? ENTRY_DEFAULT_SPACE_TYPE_SLUG;
