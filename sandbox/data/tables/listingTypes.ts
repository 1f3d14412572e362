/*
 * Gives every listing type a fixed number, an optional search slug and the reasons a guest can
 * book it for.
 */
import type { ListingType } from '../Listing';
import type { ReasonKey } from './bookingReasons';

/**
 * Ids are written out, not taken from position, so rows can move without renumbering.
 */
interface ListingTypeInfo {
  id: number;
  /** Set for the types that have a tab of their own in search. */
  spaceTypeSlug?: string;
  /**
   * Types may share one array, so a change in place reaches them all. Every list includes other.
   */
  reasons: ReasonKey[];
}

/**
 * Shared by the three court types.
 */
const play: ReasonKey[] = [
  'casualPlay',
  'competitivePlay',
  'lessons',
  'training',
  'family',
  'friends',
  'other',
];
/**
 * Shared by eight types, from home to other.
 */
const gather: ReasonKey[] = ['family', 'friends', 'party', 'date', 'corporate', 'photoshoot', 'other'];
/**
 * Has no family or party.
 */
const work: ReasonKey[] = ['lessons', 'training', 'friends', 'photoshoot', 'other'];

/**
 * The slug can differ from the key: tennisCourt has tennis and basketballCourt has hoops.
 */
export const listingTypes: Record<ListingType, ListingTypeInfo> = {
  pool: {
    id: 1,
    spaceTypeSlug: 'pool',
    reasons: ['family', 'friends', 'party', 'date', 'exercise', 'lessons', 'petSwim', 'photoshoot', 'other'],
  },
  pickleball: { id: 2, spaceTypeSlug: 'pickleball', reasons: play },
  tennisCourt: { id: 3, spaceTypeSlug: 'tennis', reasons: play },
  basketballCourt: { id: 4, spaceTypeSlug: 'hoops', reasons: play },
  home: { id: 5, spaceTypeSlug: 'home', reasons: gather },
  largeBackyard: { id: 6, spaceTypeSlug: 'yard', reasons: gather },
  dockedBoat: { id: 7, spaceTypeSlug: 'boat', reasons: gather },
  nivlo: { id: 8, spaceTypeSlug: 'nivlo', reasons: ['date', 'friends', 'family', 'exercise', 'other'] },
  artStudio: { id: 9, reasons: work },
  homeGym: { id: 10, reasons: ['exercise', 'training', 'other'] },
  kitchen: { id: 11, reasons: work },
  leisurespace: { id: 12, reasons: gather },
  musicStudio: { id: 13, reasons: work },
  pcBackyard: { id: 14, reasons: gather },
  privateLake: { id: 15, reasons: gather },
  roofDeck: { id: 16, reasons: gather },
  other: { id: 17, reasons: gather },
  pending: { id: 18, reasons: ['other'] },
};
