/*
 * Describes the four listings of the demo host, each in two halves. The theme has the same shape
 * as the themes of a SpaceKind, and fixed() returns the listing fields that are set by hand. The
 * names are empty because the title comes from fixed(), and one pitch each leaves nothing to
 * choose from.
 */
import type { Listing, ListingType } from '../Listing';
import type { Theme } from './kinds/SpaceKind';
import { cancellationPolicies } from './policies';

interface DemoListing {
  /**
   * Not the same as the key of the entry: court is a 'pickleball' and lawn a 'largeBackyard'.
   */
  type: ListingType;
  theme: Theme;
  pastVisits: number;
  /** A function, so that no two worlds share what one of them may edit. */
  fixed(): Pick<Listing, 'title' | 'pricing' | 'instantUpTo'> & Partial<Listing>;
}

/** The demo host's garden. Tests rely on it, so what they are likely to read is not left to chance. */
export const demoListings = {
  pool: {
    type: 'pool',
    theme: {
      names: [],
      pitches: [
        'I design gardens for a living, and this is the one I made for my own family: a saltwater pool among olive trees, with the observatory peeking over the hedge.',
      ],
      details: { waterSystem: 'Saltwater', poolSize: { length: 40, width: 18, shallowEnd: 3, deepEnd: 8 } },
      has: ['loungers', 'shade', 'toys', 'wifi'],
      maxGuests: 20,
    },
    pastVisits: 23,
    // The tiers join without a gap, 1–5, 6–10, 11–15 and 16–20, and end at the maxGuests of the
    // theme. Change both together, or some group sizes will have no price.
    fixed: () => ({
      title: 'Olive Grove Saltwater Pool',
      instantUpTo: 10,
      pricing: {
        scheme: 'TIERED',
        tiers: [
          { minGuests: 1, maxGuests: 5, hourly: 6000 },
          { minGuests: 6, maxGuests: 10, hourly: 7500 },
          { minGuests: 11, maxGuests: 15, hourly: 9000 },
          { minGuests: 16, maxGuests: 20, hourly: 11000 },
        ],
      },
      deposit: { amount: 15000, fromGuests: 15 },
    }),
  },
  court: {
    type: 'pickleball',
    theme: {
      names: [],
      pitches: [
        'A cushioned regulation court on the lower terrace, with jasmine on the fence and lights for the evening.',
      ],
      details: { courtCount: 1, courtSize: 'Regulation', netType: 'Fixed net' },
      has: ['lights', 'water'],
      maxGuests: 8,
    },
    pastVisits: 6,
    // Four of the eight guests are included, so a full court has four extra guests: 3200 + 4 × 500
    // = 5200 an hour.
    fixed: () => ({
      title: 'Jasmine Terrace Pickleball',
      instantUpTo: 0,
      pricing: { scheme: 'PER_GUEST', hourly: 3200, includedGuests: 4, extraGuestHourly: 500 },
    }),
  },
  hotTub: {
    type: 'nivlo',
    theme: {
      names: [],
      pitches: [
        'A round cedar tub in the quietest corner of the garden, with lanterns in the fig tree above it.',
      ],
      details: { poolType: 'Hot tub', waterSystem: 'Saltwater' },
      has: ['hotTub', 'lights'],
      picture: 'hotTub',
      maxGuests: 6,
    },
    pastVisits: 5,
    // The only one of the four that names its own cancellation policy.
    fixed: () => ({
      title: 'Cedar Tub Under the Fig Tree',
      instantUpTo: 4,
      pricing: { scheme: 'PER_GUEST', hourly: 4500, includedGuests: 2, extraGuestHourly: 800 },
      cancellationPolicy: cancellationPolicies.flexible,
    }),
  },
  lawn: {
    type: 'largeBackyard',
    theme: {
      names: [],
      pitches: [
        'The top of our garden: a level lawn edged with wildflowers, and one long table under the pepper tree.',
      ],
      details: { squareFeet: 6000 },
      has: ['dining', 'games'],
      maxGuests: 30,
    },
    pastVisits: 3,
    fixed: () => ({
      title: 'Wildflower Party Lawn',
      instantUpTo: 0,
      pricing: { scheme: 'DAILY', daily: 38000 },
    }),
  },
} satisfies Record<string, DemoListing>;

/**
 * A booking row that names a listing missing from this table fails to compile, so renaming a key
 * means changing those rows as well.
 */
export type DemoListingKey = keyof typeof demoListings;
