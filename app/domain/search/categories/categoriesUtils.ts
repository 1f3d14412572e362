/*
 * Helps the search screens with prices as shown, checks of place and day, the merging of two
 * search inputs, parameters for the listing page and map positions. `getPlpParams` takes the
 * current input from the search store when called; nothing here writes to a store or changes its
 * arguments.
 */
import { addDays, isSameDay, parseISO } from 'date-fns';
import { iconColor } from 'korvane';
import { convertTimeToDecimal } from '@/components/utils/time/clockTimes';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import type { ListingTypeName } from '@/core/enums/listing';
import { distanceFromLatLonInMiles } from '@/core/localization/distanceFromLatLonInMiles';
import { MILES_TO_KILOMETERS } from '@/core/localization/regionTables';
import { getPrice } from '@/domain/pricing/listingStatistics';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { getWeekendRanges } from '@/domain/search/searchDates';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import { categoriesConstants, hawaiiBounds } from './categoriesConstants';

/**
 * A type without an entry here gets green from `getNewBadgeColor`.
 */
const NEW_BADGE_COLORS: Record<string, keyof typeof iconColor> = {
  basketballCourt: 'red',
  pickleball: 'dark-blue',
  largeBackyard: 'dark-green',
};

/**
 * Rounds to whole units; a listing without a price counts as 0.
 */
export const getDisplayPrice = (listing: SearchPool) => Math.round(getPrice(listing) ?? 0);
export const getLowestPrice = getDisplayPrice;

/**
 * Each price is rounded before it is added, so the mean agrees with the prices on show, but the
 * mean itself may have a fraction. No list or an empty one gives 0 and avoids a division by zero.
 */
export const getAveragePrice = (listings?: readonly SearchPool[] | null) =>
  listings?.length ? listings.reduce((sum, each) => sum + getDisplayPrice(each), 0) / listings.length : 0;

export const getNewBadgeColor = (type: ListingTypeName) => iconColor[NEW_BADGE_COLORS[type ?? ''] ?? 'green'];

/**
 * Comparing west and east directly works because the box does not cross the 180th meridian.
 */
export function isInHawaii(latitude: number, longitude: number) {
  const { north, south, west, east } = hawaiiBounds;
  return latitude >= south && latitude <= north && longitude >= west && longitude <= east;
}

/**
 * `parseISO` reads a bare date as local midnight, which suits the local clock; `new Date` would
 * read it as UTC and could land on another day.
 */
export function isSearchForTodayOrTomorrow(date: string) {
  const [day, now] = [parseISO(date), readDeviceClock()];
  return isSameDay(day, now) || isSameDay(day, addDays(now, 1));
}

/** The overlay wins, but no number shrinks. */
export function composeSearchInputs(base: DynamicSearchInput, overlay: DynamicSearchInput) {
  const composed: Record<string, unknown> = { ...base };
  for (const [key, value] of Object.entries(overlay)) {
    const before = composed[key];
    // Adults of 4 under an overlay of 2 stay 4. Anything but a pair of numbers is overwritten,
    // even by an explicit undefined.
    composed[key] = typeof value === 'number' && typeof before === 'number' ? Math.max(before, value) : value;
  }
  return composed as DynamicSearchInput;
}

/** What the listing page is told of the search that led to it. */
export function getPlpParams({ distance }: Pick<SearchPool, 'distance'>) {
  // A one-time read: later changes of the search do not reach parameters already handed out.
  const input = useListingSearchStore.getState().searchInput?.input ?? {};
  const { adults, children, infants, pets, date, start_time, end_time } = input;
  const { flexibleDuration, flexibleStartRangeHours, weekend } = input;
  // The page may stay open until another weekend is the next one.
  const { flexibleStartDate, flexibleEndDate } = getWeekendRanges(weekend) ?? input;

  return {
    distance: distance ?? undefined,
    adults,
    children,
    infants,
    pets,
    fromScreen: 'FindPool',
    isSearched: true,
    ...(date && { selectedDate: date }),
    ...(start_time && { startTime: convertTimeToDecimal(start_time) }),
    ...(end_time && { endTime: convertTimeToDecimal(end_time) }),
    flexibleDuration,
    flexibleStartRangeHours,
    flexibleStartDate,
    flexibleEndDate,
  };
}

const distanceBetweenPoints = (a: SearchPool, b: SearchPool) =>
  MILES_TO_KILOMETERS *
  distanceFromLatLonInMiles(a.latitude_rounded, a.longitude_rounded, b.latitude_rounded, b.longitude_rounded);

type OffsetListing = SearchPool & { latitude_round?: number; longitude_round?: number };

/** Listings on one spot get positions of their own in `latitude_round` and `longitude_round`. */
function getOffsetListings(listings: readonly SearchPool[]): OffsetListing[] {
  const { offsetSimilarityDistance, offsetAmount } = categoriesConstants;
  const groups: SearchPool[][] = [];
  for (const listing of listings) {
    // Such listings are missing from the result altogether, and a coordinate of exactly 0 counts
    // as missing.
    if (!listing.id || !listing.latitude_rounded || !listing.longitude_rounded) continue;
    const isNear = (member: SearchPool) => distanceBetweenPoints(member, listing) < offsetSimilarityDistance;
    // Nearness to one member is enough, so a group can chain along and its ends may lie further
    // apart than the limit.
    const group = groups.find((members) => members.some(isNear));
    if (group) group.push(listing);
    else groups.push([listing]);
  }

  // The first member keeps its position, the second shifts by 0.003 degrees both ways, the third
  // by 0.006. A listing alone gets neither field, so readers must fall back to the `_rounded`
  // ones.
  const moved = (listing: SearchPool, place: number) => ({
    ...listing,
    latitude_round: listing.latitude_rounded + place * offsetAmount,
    longitude_round: listing.longitude_rounded + place * offsetAmount,
  });
  return groups.flatMap((group) => (group.length === 1 ? group : group.map(moved)));
}

export const categoriesUtils = { getOffsetListings };
