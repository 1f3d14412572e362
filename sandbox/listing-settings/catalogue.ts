import type { ListingType } from '../data/Listing';
import { listingTypes } from '../data/tables/listingTypes';
import type { Category, Setting } from './Setting';
import * as every from './tables/everySpace';
import { poolDetails } from './tables/pools';

type Shelf = Partial<Record<Category, Setting[]>>;

const everySpace: Shelf = {
  Restroom: [every.restroom],
  V2Restroom: [every.restroom],
  Privacy: [every.privacy],
  V2Privacy: every.newPrivacy,
  Parking: every.parking,
  V2GuestParking: every.parking,
  V2Allowed: every.allowed,
  V2GuestRules: every.guestRules,
  V2Availability: every.availability,
  V2BookingPreferences: every.bookingPreferences,
  V2CancellationPolicy: [every.cancellation],
};

const pool: Shelf = { SpaceDetails: poolDetails };

const shelves: Partial<Record<ListingType, Shelf>> = { pool };

export interface CataloguedSetting extends Setting {
  id: number;
  category: Category;
}

const catalogues = new Map<ListingType, CataloguedSetting[]>();

/** All that a host of such a space can settle. Both generations of a category have ids of their own. */
export function settingsOf(type: ListingType): CataloguedSetting[] {
  const known = catalogues.get(type);
  if (known) return known;
  const shelf = { ...everySpace, ...shelves[type] };
  const settings = (Object.keys(shelf) as Category[])
    .flatMap((category) => (shelf[category] ?? []).map((setting) => ({ ...setting, category })))
    .map((setting, index) => ({ ...setting, id: listingTypes[type].id * 1000 + index + 1 }));
  catalogues.set(type, settings);
  return settings;
}
