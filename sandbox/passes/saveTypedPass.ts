import type { Context } from '../context';
import { countries } from '../data/countries';
import { isLive, isOffered, type Listing, type Weekday } from '../data/Listing';
import type { HostPass } from '../data/Pass';
import { WEEKDAYS } from '../data/weekdays';
import { percentOf } from '../pricing/fees';
import { addHostPass, hourlyFor } from './addHostPass';
import { changePass } from './changePass';
import { windowOf } from './passHours';
import { ANY_DAY, typedPasses, WEEKDAYS_ONLY } from './passKinds';
import { pricePass } from './pricePass';

export interface TypedPassInput {
  type: string;
  eligibleDays?: (typeof WEEKDAYS)[number][] | null;
  availableTimes?: { from: string; to: string }[] | null;
  maxDurationMinutes?: number | null;
  maxGuests?: number | null;
  passAmenities?: string[] | null;
  price?: { amount: number; currencyCode: string } | null;
  description?: string | null;
}

type TypedPassType = keyof typeof typedPasses;

interface Limits {
  required: Weekday[];
  barred: Weekday[];
  leastDays: number;
  earliest: number;
  latest: number;
  leastHours: number;
}

const limitsOf: Record<TypedPassType, Limits> = {
  EARLY_BIRD: { required: [], barred: [], leastDays: 5, earliest: 5, latest: 12, leastHours: 4 },
  WEEKDAY: {
    required: WEEKDAYS_ONLY,
    barred: [6, 7],
    leastDays: 4,
    earliest: 5.5,
    latest: 23.5,
    leastHours: 6,
  },
  ALL_ACCESS: { required: ANY_DAY, barred: [], leastDays: 7, earliest: 5.5, latest: 23.5, leastHours: 6 },
};
const MOST_PRICE = 200_000;
const LONGEST_NOTE = 200;
/** A pass is for one visit a week. */
const VISITS_A_MONTH = 4;

const isTyped = (type: string): type is TypedPassType => Object.hasOwn(typedPasses, type);

function hourOf(time: string): number {
  const [hours = Number.NaN, minutes = Number.NaN] = time.split(':').map(Number);
  return hours + minutes / 60;
}

/** What is given of the pass, in the world's words. */
function readChanges(input: TypedPassInput): Partial<HostPass> {
  const { eligibleDays, availableTimes, maxDurationMinutes, maxGuests, passAmenities, price, description } =
    input;
  const [window] = availableTimes ?? [];
  return {
    ...(eligibleDays && {
      days: [...new Set(eligibleDays)].map((day) => (WEEKDAYS.indexOf(day) + 1) as Weekday).sort(),
    }),
    ...(window && { hours: { from: hourOf(window.from), to: hourOf(window.to) } }),
    ...(maxDurationMinutes != null && {
      maxVisitHours: maxDurationMinutes / 60,
      hoursPerMonth: Math.ceil((VISITS_A_MONTH * maxDurationMinutes) / 60),
    }),
    ...(maxGuests != null && { maxGuests }),
    ...(passAmenities && { amenityIds: passAmenities.map(Number) }),
    ...(price && { ownPrice: price.amount }),
    ...(description != null && { description: description.trim() || null }),
  };
}

function findProblems(
  { days, hours, maxVisitHours, maxGuests, amenityIds, ownPrice, description }: Partial<HostPass>,
  type: TypedPassType,
  listing: Listing,
  current: HostPass | undefined,
): string[] {
  const { required, barred, leastDays, earliest, latest, leastHours } = limitsOf[type];
  const { name } = typedPasses[type];
  // What the pass has already may be offered no longer: its host doesn't see it, and cannot take it out.
  const isOwn = (id: number) =>
    current?.amenityIds.includes(id) ||
    listing.amenities.some((extra) => extra.id === id && isOffered(extra));
  const problems: [isWrong: boolean, message: string][] = [
    [
      !!days &&
        (days.length < leastDays ||
          days.some((day) => barred.includes(day)) ||
          required.some((day) => !days.includes(day))),
      `The ${name} can't be for these days.`,
    ],
    [
      !!hours && !(hours.from >= earliest && hours.to <= latest && hours.to - hours.from >= leastHours),
      `The ${name} needs at least ${leastHours} hours a day.`,
    ],
    [
      maxVisitHours !== undefined && !(maxVisitHours > 0 && maxVisitHours <= 24),
      'A visit lasts an hour or more.',
    ],
    [
      maxGuests !== undefined && !(maxGuests >= 1 && maxGuests <= listing.maxGuests),
      `Your space is for up to ${listing.maxGuests} guests.`,
    ],
    [!!amenityIds && !amenityIds.every(isOwn), 'One of these amenities is no longer offered at your space.'],
    [
      ownPrice !== undefined && !(ownPrice > 0 && ownPrice <= MOST_PRICE),
      `A month costs between 1 and ${MOST_PRICE / 100}.`,
    ],
    [(description?.length ?? 0) > LONGEST_NOTE, `A note has up to ${LONGEST_NOTE} characters.`],
  ];
  return problems.flatMap(([isWrong, message]) => (isWrong ? [message] : []));
}

/** Why guests could not use a pass that they buy now. */
export function findSaleProblems(pass: HostPass, listing: Listing): string[] {
  const { leastDays, leastHours } = isTyped(pass.type)
    ? limitsOf[pass.type]
    : { leastDays: 1, leastHours: 1 };
  const { availability } = listing;
  const { from, to } = windowOf(pass, listing);
  const openDays = pass.days.filter((day) => availability.days.includes(day));
  return [
    ...(isLive(listing) ? [] : ['Your space is not online, so nobody could use the pass.']),
    ...(to - from >= leastHours
      ? []
      : [`Your space is open for less than ${leastHours} hours in the time of this pass.`]),
    ...(openDays.length >= leastDays
      ? []
      : [
          `Your space is open on ${openDays.length} of the days of this pass. It takes at least ${leastDays}.`,
        ]),
  ];
}

/** Its price is the host's own, and the discount says what that saves. */
function withDiscount(pass: HostPass): void {
  const list = pass.hourly * pass.hoursPerMonth;
  pass.discountPercent = Math.max(0, Math.floor(100 - (100 * (pass.ownPrice ?? list)) / list));
}

/** Changes what is given of the listing's pass of a type, which the first save drafts at the recommended price. */
export function saveTypedPass(
  input: TypedPassInput,
  listing: Listing,
  { world, now }: Context,
): { problems: string[] } | { pass: HostPass } {
  const { type } = input;
  if (!isTyped(type)) return { problems: ['This kind of pass is set up elsewhere.'] };
  const hourly = hourlyFor(listing, typedPasses[type].maxGuests);
  if (hourly === undefined)
    return { problems: ['A space that is rented out by the day cannot have passes by the hour.'] };
  const changes = readChanges(input);
  const { currency } = countries[listing.address.country];
  const current = world.passes.findLast((pass) => pass.listingId === listing.id && pass.type === type);
  const problems = findProblems(changes, type, listing, current);
  if (input.price && input.price.currencyCode !== currency) problems.push(`Your price is in ${currency}.`);
  if (problems.length > 0) return { problems };

  const draft = () => {
    const pass = addHostPass(world, typedPasses[type], { listing, hourly, createdAt: now(), state: 'DRAFT' });
    const list = hourly * pass.hoursPerMonth;
    pass.ownPrice = Math.min(
      MOST_PRICE,
      Math.round((list - percentOf(list, pass.discountPercent)) / 100) * 100,
    );
    return pass;
  };
  const kept = current ?? draft();
  // Or a change of anything else would move a price that its host has never set.
  kept.ownPrice ??= pricePass(kept, now()).month;
  const { pass } = changePass(world, kept, changes, now());
  withDiscount(pass);
  if (pass.state === 'ACTIVE' && findSaleProblems(pass, listing).length > 0) pass.state = 'INACTIVE';
  return { pass };
}
