/*
 * Holds the wording tables that the name and area functions look up by listing type. The tables
 * are partial, so each reader needs a fallback: `formatListingType` splits the type into words,
 * and `formatListingTypeArena` takes `ANY_OTHER_AREA`.
 */
import type { ListingType } from '@/core/enums/listing';

type Words = Readonly<Record<string, string>>;
/**
 * Checks the tables' keys through `satisfies`, while their declared type `Words` still lets any
 * string index them.
 */
type WordsByType = Partial<Record<ListingType, string>>;

export const DISPLAY_NAMES: Words = {
  pool: 'Swimming pool',
  home: 'Home',
  pickleball: 'Pickleball court',
  largeBackyard: 'Backyard',
  pcBackyard: 'Pet park',
  other: 'Custom space',
} satisfies WordsByType;

/** For the listing page and the waitlist. */
export const SHORT_AREA_WORDS: Words = {
  pool: 'pool',
  basketballCourt: 'court',
  pickleball: 'court',
  tennisCourt: 'court',
  largeBackyard: 'yard',
  dockedBoat: 'boat',
  home: 'home',
} satisfies WordsByType;

/** For sentences about a listing. */
export const AREA_WORDS: Words = {
  artStudio: 'studio',
  musicStudio: 'studio',
  basketballCourt: 'court',
  pickleball: 'court',
  tennisCourt: 'court',
  dockedBoat: 'boat',
  homeGym: 'gym',
  kitchen: 'kitchen',
  largeBackyard: 'backyard',
  pcBackyard: 'backyard',
  pool: 'pool',
  privateLake: 'lake',
  roofDeck: 'deck',
  home: 'home',
  nivlo: 'Nivlo',
} satisfies WordsByType;

/**
 * Has to stay in `AREAS_ONE_IS_IN`, or a type without an area word would read "on space".
 */
export const ANY_OTHER_AREA = 'space';

/** The areas that one is "in". One is "on" the others. */
export const AREAS_ONE_IS_IN = ['studio', 'space', 'kitchen', 'backyard', 'pool', 'lake', 'home'];
