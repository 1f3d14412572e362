import type { ListingType } from '../data/Listing';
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
  | 'weekends'
  | 'holidays'
  | 'morningsOnly'
> & {
  /** The listing's paid extras come with it. */
  hasExtras?: boolean;
};

const starter = {
  hoursPerMonth: 8,
  discountPercent: 30,
  maxGuests: 5,
  maxVisitHours: 2,
  maxUpcoming: 2,
  weekends: false,
  holidays: false,
  morningsOnly: false,
};
const regular = { ...starter, hoursPerMonth: 12, discountPercent: 40, maxVisitHours: 3, weekends: true };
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

const earlyBird: PassTerms = {
  ...starter,
  type: 'EARLY_BIRD_V2',
  name: 'Early Bird',
  description: 'The water is still and the light is low. Come before the day begins.',
  discountPercent: 50,
  weekends: true,
  morningsOnly: true,
};
const family: PassTerms = {
  ...regular,
  type: 'FAMILY_AND_FRIENDS',
  name: 'Family & Friends',
  description: 'Bring the cousins, the neighbors and the big float. There is room for all of you.',
  hoursPerMonth: 8,
  maxGuests: 10,
};
const poolVip: PassTerms = {
  ...vip,
  type: 'VIP_ACCESS',
  name: 'VIP',
  description: 'Any day, any hour, holidays too, with all the extras. Treat the place as yours.',
};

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
const hourBundles = [hourBundle(8, 20), hourBundle(12, 30), hourBundle(16, 40)];

const weekday: PassTerms = {
  ...starter,
  type: 'WEEKDAY',
  name: 'Weekday',
  description: 'For the regulars who like the place best when everybody else is at work.',
};
const anytime: PassTerms = {
  ...regular,
  type: 'ALL_ACCESS',
  name: 'Anytime',
  description: 'No plans needed: whenever it is free, it is yours.',
  hoursPerMonth: 8,
  holidays: true,
};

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

/** The kinds that a client knows which does not ask for the newer ones. */
export const firstKinds: PassType[] = ['ALL_ACCESS', 'EARLY_BIRD', 'FIXED_HOURS', 'WEEKDAY'];
