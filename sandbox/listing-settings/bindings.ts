/*
 * Translates between the strings of the form and the typed fields of a listing, with one pair of
 * read and write for a question. Small factories make the pairs for booleans, numbers and fixed
 * words, and the rest are written out. Writes change the listing in place and report no error, so
 * a value has to pass its control's `findFault` first. Several pairs share a field or cover the
 * same ground, such as `pets` and `swimmingPets` or `allDay` and `hours`. Their broad answer has
 * to be written before the detailed one.
 */
import { changePolicy } from '../booking/changePolicy';
import type { Arrival, Listing, ListingType, RuleSlug, SpaceDetails, Weekday } from '../data/Listing';
import { cancellationPolicies, houseRules } from '../data/tables/policies';
import { WEEKDAYS } from '../data/weekdays';
import { usualSeason } from '../general-availability/season';
import { itemsOf } from './controls';
import type { Binding } from './Setting';

const EVERY_DAY: Weekday[] = [1, 2, 3, 4, 5, 6, 7];

/**
 * Anything but the exact word 'true' is written as false, an empty string included.
 */
const truth = (
  read: (listing: Listing) => boolean,
  write: (listing: Listing, is: boolean) => void,
): Binding => ({
  read: (listing) => String(read(listing)),
  write: (listing, value) => write(listing, value === 'true'),
});

const number = (
  read: (listing: Listing) => number | undefined,
  write: (listing: Listing, number: number) => void,
): Binding => ({
  // A stored 0 is read as '0'. Null is kept for a number that is not there.
  read: (listing) => read(listing)?.toString() ?? null,
  // Number('') is 0 and Number('abc') is NaN, and either would be stored. The check of the control
  // has to come first.
  write: (listing, value) => write(listing, Number(value)),
});

/** The form's words for what the listing holds. */
function worded<Stored extends string>(
  words: Record<Stored, string>,
  read: (listing: Listing) => Stored | undefined,
  write: (listing: Listing, stored: Stored) => void,
): Binding {
  return {
    read(listing) {
      const stored = read(listing);
      return stored ? words[stored] : null;
    },
    write(listing, value) {
      // Looks the words up backwards: 'Sometimes' leads to MayGreet. Words that are not in the
      // table leave the listing as it was.
      const stored = (Object.keys(words) as Stored[]).find((key) => words[key] === value);
      if (stored) write(listing, stored);
    },
  };
}

/**
 * Names the details whose type, apart from undefined, fits Value. Other keys become never and drop
 * out of the union, and without `-?` the optional ones would add undefined to it.
 */
type KeysOf<Value> = {
  [Key in keyof SpaceDetails]-?: NonNullable<SpaceDetails[Key]> extends Value ? Key : never;
}[keyof SpaceDetails];

export const detail = (key: KeysOf<string>): Binding => ({
  read: ({ details }) => details[key] ?? null,
  // An emptied text is stored as undefined, so that it reads as null, like one that was never
  // given.
  write: ({ details }, value) => Object.assign(details, { [key]: value || undefined }),
});

export const detailCount = (key: KeysOf<number>) =>
  number(
    ({ details }) => details[key],
    ({ details }, count) => Object.assign(details, { [key]: count }),
  );

const DRY_KINDS = ['Cave', 'Fire-pit space', 'Sauna'];

export const poolType: Binding = {
  ...detail('poolType'),
  write({ details }, value) {
    details.poolType = value;
    // A dry kind has no water to treat. Going back to a wet kind does not bring the old system
    // back.
    if (DRY_KINDS.includes(value)) details.waterSystem = undefined;
  },
};

type PoolSide = keyof NonNullable<SpaceDetails['poolSize']>;

/**
 * The order of the spreads matters: zeros first, then what is stored, then the new sides. A first
 * length of 12 gives 12, 0, 0, 0, and a later width of 20 leaves the 12 alone.
 */
function measure({ details }: Listing, sides: Partial<Record<PoolSide, number>>) {
  // 0 stands for a side that is not known, and is not shown to guests.
  details.poolSize = { length: 0, width: 0, shallowEnd: 0, deepEnd: 0, ...details.poolSize, ...sides };
}

export const poolSide = (side: PoolSide) =>
  number(
    ({ details }) => details.poolSize?.[side] || undefined,
    (listing, feet) => measure(listing, { [side]: feet }),
  );

export const poolSides = (first: PoolSide, second: PoolSide): Binding => ({
  read({ details: { poolSize } }) {
    // One known side is not an answer to a question about two, so a 0 on either side reads as
    // null.
    return poolSize?.[first] && poolSize[second] ? `${poolSize[first]},${poolSize[second]}` : null;
  },
  write(listing, value) {
    // The value has to hold both numbers. With one, `end` would be undefined and replace the
    // stored side.
    const [start, end] = value.split(',').map(Number);
    measure(listing, { [first]: start, [second]: end });
  },
});

const restroomWords: Record<NonNullable<Arrival['restroom']>, string> = {
  ResidenceRestroom: 'Residence restroom',
  PrivateRestroom: 'Private restroom',
  PortableRestroom: 'Portable restroom',
  NoRestroom: 'No restroom',
};

export const restroom = worded(
  restroomWords,
  ({ arrival }) => arrival.restroom,
  ({ arrival }, stored) => Object.assign(arrival, { restroom: stored }),
);

export const privacy = worded(
  { Secluded: 'Secluded', Private: 'Private', 'Partly visible': 'Partly visible' },
  (listing) => listing.privacy,
  (listing, stored) => Object.assign(listing, { privacy: stored }),
);

export const privacyNote: Binding = {
  read: (listing) => listing.privacyNote ?? null,
  write: (listing, value) => Object.assign(listing, { privacyNote: value || undefined }),
};

export const homeDuringStays = worded(
  { WillGreet: 'Yes', MayGreet: 'Sometimes', WillNotGreet: 'No' },
  ({ arrival }) => arrival.greeting,
  ({ arrival }, stored) => Object.assign(arrival, { greeting: stored }),
);

export const cameras: Binding = {
  read: ({ rules }) => (rules.securityCameras ? 'Yes' : 'No'),
  write: ({ rules }, value) => Object.assign(rules, { securityCameras: value === 'Yes' }),
};

export const parkingSpaces = number(
  ({ arrival }) => arrival.parkingSpaces,
  ({ arrival }, spaces) => Object.assign(arrival, { parkingSpaces: spaces }),
);

export const parkingOptions: Binding = {
  // No options read as '', which `itemsOf` turns back into an empty list. As commas separate the
  // options, none may contain one.
  read: ({ arrival }) => arrival.parkingOptions.join(','),
  write: ({ arrival }, value) => Object.assign(arrival, { parkingOptions: itemsOf(value) }),
};

export const parkingNote: Binding = {
  read: ({ arrival }) => arrival.parkingNote,
  write: ({ arrival }, value) => Object.assign(arrival, { parkingNote: value }),
};

export const stepFree = truth(
  (listing) => listing.stepFree,
  (listing, stepFree) => Object.assign(listing, { stepFree }),
);

export const accessibilityNote: Binding = {
  read: (listing) => listing.accessibilityNote ?? null,
  write: (listing, value) => Object.assign(listing, { accessibilityNote: value || undefined }),
};

export const infants = truth(
  ({ rules }) => rules.infants,
  ({ rules }, allowed) => Object.assign(rules, { infants: allowed }),
);

export const children = truth(
  ({ rules }) => rules.children,
  ({ rules }, allowed) => Object.assign(rules, { children: allowed }),
);

/** Whether they may swim is asked at pools and hot tubs alone. Elsewhere, they may go where guests do. */
export const welcomePets = (type: ListingType) =>
  ['pool', 'nivlo'].includes(type) ? 'NotInSpace' : 'InSpace';

export const pets = truth(
  ({ rules }) => rules.pets !== 'NotAllowed',
  ({ rules, type }, allowed) => {
    // One field holds both answers about pets. A repeated yes keeps the permission to swim, and
    // the usual one for the type is chosen when coming from NotAllowed.
    if (!allowed) rules.pets = 'NotAllowed';
    else if (rules.pets === 'NotAllowed') rules.pets = welcomePets(type);
  },
);

/** Comes after `pets`: who allows none has none that swim. */
export const swimmingPets = truth(
  ({ rules }) => rules.pets === 'InSpace',
  ({ rules }, swim) => {
    // When both answers are no, writing NotInSpace here would let pets in again.
    if (rules.pets !== 'NotAllowed') rules.pets = swim ? 'InSpace' : 'NotInSpace';
  },
);

export const activities: Binding = {
  read: ({ rules }) =>
    houseRules
      .filter(({ slug }) => rules.allows[slug])
      .map(({ name }) => name)
      .join(','),
  write({ rules }, value) {
    // Gives each house rule an explicit true or false, so that unticking one turns it off instead
    // of leaving it as it was.
    const allowed = houseRules.map(({ slug, name }): [RuleSlug, boolean] => [
      slug,
      itemsOf(value).includes(name),
    ]);
    Object.assign(rules.allows, Object.fromEntries(allowed));
  },
};

export const additionalRules: Binding = {
  read: ({ rules }) => rules.additional,
  write: ({ rules }, value) => Object.assign(rules, { additional: value || null }),
};

export const cancellationPolicy: Binding = {
  read: (listing) => listing.cancellationPolicy.title,
  write(listing, value, world) {
    const policy = Object.values(cancellationPolicies).find(({ title }) => title === value);
    // Goes through `changePolicy` with the whole world, because those who have booked keep the
    // policy they booked under.
    if (policy) changePolicy(world, listing, policy);
  },
};

export const bookingDays: Binding = {
  // Counts the days without looking at them, so the list must not hold duplicates.
  read: ({ availability }) => (availability.days.length === EVERY_DAY.length ? 'Everyday' : 'Some days'),
  // Which days those are is the next answer.
  write({ availability }, value) {
    // A copy, so that a change to one listing's days cannot reach the constant or another listing.
    if (value === 'Everyday') availability.days = [...EVERY_DAY];
  },
};

export const blockedDays: Binding = {
  read: ({ availability }) =>
    EVERY_DAY.filter((day) => !availability.days.includes(day))
      .map((day) => WEEKDAYS[day - 1])
      .join(','),
  write({ availability }, value) {
    // The listing stores the open days, while the form asks for the closed ones. Days count from 1
    // and WEEKDAYS from 0, hence the `- 1`. An empty answer opens all seven.
    availability.days = EVERY_DAY.filter((day) => !itemsOf(value).includes(WEEKDAYS[day - 1] ?? ''));
  },
};

export const season: Binding = {
  read: ({ availability }) => (availability.season ? 'Seasonally' : 'All year'),
  // Its dates are saved by the calendar below. Until then, they are the usual ones.
  write(listing, value) {
    const { availability } = listing;
    // Answering 'Seasonally' again keeps the dates that are stored, while 'All year' drops them.
    availability.season = value === 'Seasonally' ? (availability.season ?? usualSeason(listing).dates) : null;
  },
};

export const allDay: Binding = {
  read: ({ availability: { opens, closes } }) => (opens === 0 && closes === 24 ? 'All day' : 'Set hours'),
  write({ availability }, value) {
    // 'Set hours' changes nothing here, as `hours` brings the numbers. Until then, a listing open
    // from 0 to 24 still reads as 'All day'.
    if (value === 'All day') Object.assign(availability, { opens: 0, closes: 24 });
  },
};

export const hours: Binding = {
  read: ({ availability: { opens, closes } }) => `${opens},${closes}`,
  write({ availability }, value) {
    // Half hours are fractions: '9.5,24' opens at 9.5 and closes at 24.
    const [opens, closes] = value.split(',').map(Number);
    Object.assign(availability, { opens, closes });
  },
};

export const term = (key: 'bufferMinutes' | 'minHours' | 'noticeHours' | 'windowDays') =>
  number(
    ({ availability }) => availability[key],
    ({ availability }, value) => Object.assign(availability, { [key]: value }),
  );
