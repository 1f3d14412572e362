/*
 * Holds the terms of the kinds of pass and says which of them each kind of space offers. The terms
 * build on each other by spreading: regular starts from starter and vip from regular, and a named
 * kind then overrides what differs. A change to a base therefore reaches all kinds that don't set
 * that field themselves. The copies are shallow, so kinds share their arrays of days, which must
 * not be changed in place.
 */
import type { Span } from '../data/availability';
import type { ListingType, Weekday } from '../data/Listing';
import type { HostPass, PassType } from '../data/Pass';

export type PassTerms = Pick<
  HostPass,
  | 'type'
  | 'name'
  | 'description'
  | 'hoursPerMonth'
  | 'discountPercent'
  | 'maxGuests'
  | 'maxVisitHours'
  | 'maxUpcoming'
  | 'days'
  | 'holidays'
  | 'hours'
> & {
  /** The listing's paid extras come with it. */
  hasExtras?: boolean;
};

/**
 * The weekend begins with day 5 here, so a pass for weekdays holds on four days.
 */
export const WEEKDAYS_ONLY: Weekday[] = [1, 2, 3, 4];
export const WEEKEND_DAYS: Weekday[] = [5, 6, 7];
export const ANY_DAY: Weekday[] = [...WEEKDAYS_ONLY, ...WEEKEND_DAYS];
/**
 * In hours of the day. Kinds without such a span have null, which the forms show as all day.
 */
export const MORNINGS: Span = { from: 0, to: 11 };

/**
 * The 8 hours make four visits of the longest length, 2 hours. The other two bases keep that
 * ratio: 12 hours at 3, and 16 at 4.
 */
const starter = {
  hoursPerMonth: 8,
  discountPercent: 30,
  maxGuests: 5,
  maxVisitHours: 2,
  maxUpcoming: 2,
  days: WEEKDAYS_ONLY,
  holidays: false,
  hours: null,
};
const regular = { ...starter, hoursPerMonth: 12, discountPercent: 40, maxVisitHours: 3, days: ANY_DAY };
/**
 * A null for maxUpcoming has to be written out, or the 2 from starter would come through.
 */
const vip = {
  ...regular,
  hoursPerMonth: 16,
  discountPercent: 50,
  maxGuests: 10,
  maxVisitHours: 4,
  maxUpcoming: null,
  holidays: true,
  hasExtras: true,
};

/**
 * Any day, but still no holidays, as starter's false stays in force.
 */
const earlyBird: PassTerms = {
  ...starter,
  type: 'EARLY_BIRD_V2',
  name: 'Early Bird',
  description: 'All is quiet and the light is low. Come before the day begins.',
  discountPercent: 50,
  days: ANY_DAY,
  hours: MORNINGS,
};
/**
 * Only 8 hours, while visits of up to 3 hours come from regular: two long visits leave 2 hours
 * over.
 */
const family: PassTerms = {
  ...regular,
  type: 'FAMILY_AND_FRIENDS',
  name: 'Family & Friends',
  description: 'Bring the cousins, the neighbors and their friends. There is room for all of you.',
  hoursPerMonth: 8,
  maxGuests: 10,
};
const poolVip: PassTerms = {
  ...vip,
  type: 'VIP_ACCESS',
  name: 'VIP',
  description: 'Any day, any hour, holidays too, with all the extras. Treat the place as yours.',
};

/**
 * The endings matter beyond this list: passForms knows a VIP kind by its _VIP. For 'TENNIS' the
 * types are TENNIS_STANDARD, TENNIS_PRO and TENNIS_VIP, named in the order of the tuple.
 */
const sport = (
  key: 'BASKETBALL' | 'PICKLEBALL' | 'TENNIS',
  names: [standard: string, pro: string, vip: string],
): PassTerms[] => [
  {
    ...starter,
    type: `${key}_STANDARD`,
    name: names[0],
    description: 'A weekly game on quiet weekdays.',
  },
  {
    ...regular,
    type: `${key}_PRO`,
    name: names[1],
    description: 'For those who keep score: weekends included, and time for a rematch.',
  },
  {
    ...vip,
    type: `${key}_VIP`,
    name: names[2],
    description: 'The court whenever it is free, with the extras ready for you.',
  },
];

/** A bundle of hours, with nothing else to remember. */
export const hourBundle = (hoursPerMonth: number, discountPercent: number): PassTerms => ({
  ...regular,
  type: 'FIXED_HOURS',
  name: `${hoursPerMonth} hours a month`,
  description: null,
  hoursPerMonth,
  discountPercent,
  maxGuests: 10,
  maxVisitHours: hoursPerMonth,
  maxUpcoming: null,
});
/**
 * All three have the type FIXED_HOURS, so a search by type finds just the first; their names and
 * hours tell them apart. Each allows a visit as long as the whole bundle.
 */
const hourBundles = [hourBundle(8, 20), hourBundle(12, 30), hourBundle(16, 40)];

const weekday: PassTerms = {
  ...starter,
  type: 'WEEKDAY',
  name: 'Weekday Pass',
  description: 'For the regulars who like the place best when everybody else is at work.',
};
/**
 * Has regular's 40% and visits of 3 hours, but fewer hours, and holidays on top.
 */
const anytime: PassTerms = {
  ...regular,
  type: 'ALL_ACCESS',
  name: 'Anytime Pass',
  description: 'No plans needed: whenever it is free, it is yours.',
  hoursPerMonth: 8,
  holidays: true,
};

/** The first kinds, each of which a host sets up step by step. */
export const typedPasses = {
  EARLY_BIRD: {
    ...starter,
    type: 'EARLY_BIRD',
    name: 'Early Bird Pass',
    description: null,
    discountPercent: 50,
    days: ANY_DAY,
    hours: { from: 5, to: 12 },
  },
  WEEKDAY: { ...weekday, description: null },
  ALL_ACCESS: { ...anytime, description: null, maxGuests: 10 },
} satisfies Partial<Record<PassType, PassTerms>>;

/** What the hosts of a kind of space sell, where they sell passes at all. */
export const passesByListingType: Partial<Record<ListingType, PassTerms[]>> = {
  pool: [earlyBird, family, poolVip],
  nivlo: [
    { ...weekday, type: 'STANDARD_ACCESS', name: 'Soak', description: 'A slow evening every week.' },
    poolVip,
  ],
  pickleball: sport('PICKLEBALL', ['Dinker', 'Dinker Pro', 'Dinker VIP']),
  basketballCourt: sport('BASKETBALL', ['Hooper', 'Baller', 'All-Star']),
  tennisCourt: sport('TENNIS', ['Player', 'Player Pro', 'Player VIP']),
  home: [weekday, anytime],
  largeBackyard: [weekday],
  dockedBoat: [anytime],
  artStudio: hourBundles,
  homeGym: hourBundles,
  kitchen: hourBundles,
  musicStudio: hourBundles,
};

/** What the host of any other space can sell. */
export const commonPasses: PassTerms[] = [
  earlyBird,
  {
    ...regular,
    type: 'STANDARD_ACCESS',
    name: 'Regular',
    description: 'A standing date with a place that you like.',
    hoursPerMonth: 8,
  },
  family,
  poolVip,
];

/** The kinds that a client knows which does not ask for the newer ones. */
export const firstKinds: PassType[] = ['ALL_ACCESS', 'EARLY_BIRD', 'FIXED_HOURS', 'WEEKDAY'];
