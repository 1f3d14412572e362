/*
 * Maps each kind of listing to the icon, colour and texts of its card. One table serves two
 * questions, what is being listed and which type of pool it is, and each entry takes its texts
 * from the copy of its own question.
 */
import { typeOfPool } from '../copy/onboarding/typeOfPool';
import { whatAreYouListing } from '../copy/onboarding/whatAreYouListing';
import type { IconName } from '../icons/iconNames';
import type { ColorToken } from '../tokens/colors';

/**
 * Each value repeats its key. The type below is built from the keys, so it describes the values
 * only as long as the two stay equal.
 */
export const ListingTypeCardVariant = {
  POOL: 'POOL',
  NIVLO: 'NIVLO',
  SPORTS_COURTS: 'SPORTS_COURTS',
  YARDS: 'YARDS',
  WELLNESS_SPACES: 'WELLNESS_SPACES',
  CREATIVE_SPACES: 'CREATIVE_SPACES',
  HOME_SPACES: 'HOME_SPACES',
  SOMETHING_ELSE: 'SOMETHING_ELSE',
  PICKLEBALL: 'PICKLEBALL',
  TENNIS: 'TENNIS',
  HOOPS: 'HOOPS',
  IN_GROUND: 'IN_GROUND',
  ABOVE_GROUND: 'ABOVE_GROUND',
  HOT_TUB: 'HOT_TUB',
  PLUNGE_POOL: 'PLUNGE_POOL',
  OTHERS: 'OTHERS',
} as const;

export type ListingTypeCardVariant = keyof typeof ListingTypeCardVariant;

type ListingType = { icon: IconName; color: ColorToken; copy: { title: string; description: string } };

/**
 * Shared by the general pool card and all the pool types, so a change here recolours them
 * together.
 */
const WATER = 'background-accent';

/**
 * The `Record` makes the compiler demand an entry for every variant, so a new one can't be added
 * without its look. Icons and colours are not unique: `SPORTS_COURTS` and `HOOPS` share an icon,
 * as do `IN_GROUND` and `OTHERS`, so neither can serve to identify a type.
 */
export const LISTING_TYPES: Record<ListingTypeCardVariant, ListingType> = {
  POOL: { icon: 'pool', color: WATER, copy: whatAreYouListing.pool },
  NIVLO: { icon: 'nivlo', color: 'listing-nivlo', copy: whatAreYouListing.nivlo },
  SPORTS_COURTS: { icon: 'hoop', color: 'green', copy: whatAreYouListing.sportsCourts },
  YARDS: { icon: 'backyard', color: 'dark-green', copy: whatAreYouListing.yards },
  WELLNESS_SPACES: { icon: 'barbell', color: 'accent-700', copy: whatAreYouListing.wellnessSpaces },
  CREATIVE_SPACES: { icon: 'guitar', color: 'listing-creative', copy: whatAreYouListing.creativeSpaces },
  HOME_SPACES: { icon: 'house-line', color: 'listing-homes', copy: whatAreYouListing.homeSpaces },
  SOMETHING_ELSE: { icon: 'sparkle', color: 'listing-other', copy: whatAreYouListing.somethingElse },
  PICKLEBALL: { icon: 'pickleball', color: 'dark-blue', copy: whatAreYouListing.pickleball },
  TENNIS: { icon: 'tennis', color: 'green', copy: whatAreYouListing.tennis },
  HOOPS: { icon: 'hoop', color: 'listing-hoops', copy: whatAreYouListing.hoops },
  IN_GROUND: { icon: 'in-ground', color: WATER, copy: typeOfPool.inGround },
  ABOVE_GROUND: { icon: 'above-ground', color: WATER, copy: typeOfPool.aboveGround },
  HOT_TUB: { icon: 'hot-tub', color: WATER, copy: typeOfPool.hotTub },
  PLUNGE_POOL: { icon: 'cold-plunge', color: WATER, copy: typeOfPool.plungePool },
  OTHERS: { icon: 'in-ground', color: WATER, copy: typeOfPool.other },
};
