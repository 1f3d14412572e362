/*
 * Puts together the settings that suit a type of space and gives them their ids. Shelves shared by
 * all types are overlaid with those of the type, then flattened in the order of their categories,
 * numbered and kept for the next call.
 */
import type { ListingType } from '../data/Listing';
import { listingTypes } from '../data/tables/listingTypes';
import type { Category, Setting } from './Setting';
import { basketball, pickleball, tennis } from './tables/courts';
import * as every from './tables/everySpace';
import { featuresOf } from './tables/features';
import { newPoolDetails, newWarmDetails, poolDetails, poolKind, warmDetails } from './tables/pools';
import { homeDetails, newHomeDetails, newOtherDetails, otherDetails, outdoorDetails } from './tables/rooms';

type Shelf = Partial<Record<Category, Setting[]>>;

const { restroom, privacy, newPrivacy, parking, petsCanSwim } = every;

const everySpace: Shelf = {
  SpaceDetails: otherDetails,
  V2SpaceDetails: newOtherDetails,
  Restroom: [restroom],
  V2Restroom: [restroom],
  Privacy: [privacy],
  V2Privacy: newPrivacy,
  Parking: parking,
  V2GuestParking: parking,
  V2Allowed: every.allowed,
  V2GuestRules: every.guestRules,
  V2Availability: every.availability,
  V2BookingPreferences: every.bookingPreferences,
  V2CancellationPolicy: [every.cancellation],
};

/**
 * Placed last, so that the question about swimming is numbered, and asked, after the one about
 * pets.
 */
const V2GuestRules = [...every.guestRules, petsCanSwim];

const outdoors: Shelf = { SpaceDetails: outdoorDetails, V2SpaceDetails: outdoorDetails };

/**
 * A category given here replaces the shared one whole and adds nothing to it. A type without an
 * entry keeps the shared shelves.
 */
const shelves: Partial<Record<ListingType, Shelf>> = {
  pool: {
    V2GuestRules,
    V2ListingPoolType: [poolKind],
    SpaceDetails: poolDetails,
    V2SpaceDetails: newPoolDetails,
  },
  nivlo: { V2GuestRules, SpaceDetails: warmDetails, V2SpaceDetails: newWarmDetails },
  home: { SpaceDetails: homeDetails, V2SpaceDetails: newHomeDetails },
  dockedBoat: outdoors,
  largeBackyard: outdoors,
  pcBackyard: outdoors,
  privateLake: outdoors,
  roofDeck: outdoors,
  pickleball,
  tennisCourt: tennis,
  basketballCourt: basketball,
};

export interface CataloguedSetting extends Setting {
  id: number;
  category: Category;
}

/**
 * Callers share these lists, so they must not change them.
 */
const catalogues = new Map<ListingType, CataloguedSetting[]>();

/** All that a host of such a space can settle. Both generations of a category have ids of their own. */
export function settingsOf(type: ListingType): CataloguedSetting[] {
  const known = catalogues.get(type);
  if (known) return known;
  const features = featuresOf(type);
  const shelf: Shelf = { ...everySpace, Features: features, V2Features: features, ...shelves[type] };
  // Ids follow position: the first setting of a type with id 2 is 2001, the next 2002. An
  // overridden category keeps its place, and new ones come last. Inserting a setting shifts the
  // ids of those behind it, and a thousand settings would run into the next type's ids.
  const settings = (Object.keys(shelf) as Category[])
    .flatMap((category) => (shelf[category] ?? []).map((setting) => ({ ...setting, category })))
    .map((setting, index) => ({ ...setting, id: listingTypes[type].id * 1000 + index + 1 }));
  catalogues.set(type, settings);
  return settings;
}
