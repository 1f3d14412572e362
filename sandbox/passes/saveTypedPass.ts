import type { Context } from '../context';
import { type Cents, countries } from '../data/countries';
import { isOffered, type Listing, type Weekday } from '../data/Listing';
import type { HostPass } from '../data/Pass';
import { WEEKDAYS } from '../data/weekdays';
import { percentOf } from '../pricing/fees';
import { addHostPass, hourlyFor } from './addHostPass';
import { changePass } from './changePass';
import { BY_THE_DAY, findSaleProblems } from './findSaleProblems';
import { typedPasses } from './passKinds';
import { pricePass } from './pricePass';
import { isTyped, limitsOf, type TypedPassType } from './typedPassLimits';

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

const [LEAST_PRICE, MOST_PRICE] = [100, 200_000];
const LONGEST_NOTE = 200;
/** A pass is for one visit a week. */
const VISITS_A_MONTH = 4;

/** NaN for what is no time of the day. */
function hourOf(time: string | undefined): number {
  const [, hours, minutes] = /^([01]\d|2[0-3]):([0-5]\d)$/.exec(time ?? '') ?? [];
  return Number(hours) + Number(minutes) / 60;
}

/** What is given of the pass, in the world's words. */
function readChanges(input: TypedPassInput): Partial<HostPass> {
  const { eligibleDays, availableTimes, maxDurationMinutes, maxGuests, passAmenities, price, description } =
    input;
  // There is room for one stretch of the day, and none is no answer either.
  const window = availableTimes?.length === 1 ? availableTimes[0] : undefined;
  return {
    ...(eligibleDays && {
      days: [...new Set(eligibleDays)].map((day) => (WEEKDAYS.indexOf(day) + 1) as Weekday).sort(),
    }),
    ...(availableTimes && { hours: { from: hourOf(window?.from), to: hourOf(window?.to) } }),
    ...(maxDurationMinutes != null && {
      maxVisitHours: maxDurationMinutes / 60,
      hoursPerMonth: Math.ceil((VISITS_A_MONTH * maxDurationMinutes) / 60),
    }),
    ...(maxGuests != null && { maxGuests }),
    ...(passAmenities && { amenityIds: [...new Set(passAmenities.map(Number))] }),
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
      maxVisitHours !== undefined && !(maxVisitHours >= 1 && maxVisitHours <= 24),
      'A visit lasts between 1 and 24 hours.',
    ],
    [
      maxGuests !== undefined && !(maxGuests >= 1 && maxGuests <= listing.maxGuests),
      `Your space is for up to ${listing.maxGuests} guests.`,
    ],
    [!!amenityIds && !amenityIds.every(isOwn), 'One of these amenities is no longer offered at your space.'],
    [
      ownPrice !== undefined && !(ownPrice >= LEAST_PRICE && ownPrice <= MOST_PRICE),
      `A month costs between ${LEAST_PRICE / 100} and ${MOST_PRICE / 100}.`,
    ],
    [(description?.length ?? 0) > LONGEST_NOTE, `A note has up to ${LONGEST_NOTE} characters.`],
  ];
  return problems.flatMap(([isWrong, message]) => (isWrong ? [message] : []));
}

/** In whole units, as a host types it. */
function recommendedPrice(type: TypedPassType, hourly: Cents, hoursPerMonth: number): Cents {
  const list = hourly * hoursPerMonth;
  const month = list - percentOf(list, typedPasses[type].discountPercent);
  return Math.min(MOST_PRICE, Math.round(month / 100) * 100);
}

/** The price is the host's own, and the discount says what it saves. */
function savedBy({ hourly, hoursPerMonth, ownPrice }: HostPass): number {
  const list = hourly * hoursPerMonth;
  return Math.max(0, Math.floor(100 - (100 * (ownPrice ?? list)) / list));
}

/** Changes what is given of the listing's pass of a type, which the first save drafts at the recommended price. */
export function saveTypedPass(
  input: TypedPassInput,
  listing: Listing,
  { world, now }: Context,
): { problems: string[] } | { pass: HostPass } {
  const { type } = input;
  if (!isTyped(type)) return { problems: ['This kind of pass is set up elsewhere.'] };
  const changes = readChanges(input);
  const current = world.passes.findLast((pass) => pass.listingId === listing.id && pass.type === type);
  const party = changes.maxGuests ?? (current ?? typedPasses[type]).maxGuests;
  const hourly = hourlyFor(listing, party);
  if (hourly === undefined) return { problems: [BY_THE_DAY] };
  const { currency } = countries[listing.address.country];
  const problems = findProblems(changes, type, listing, current);
  if (input.price && input.price.currencyCode !== currency) problems.push(`Your price is in ${currency}.`);
  if (problems.length > 0) return { problems };

  const at = now();
  const kept =
    current ?? addHostPass(world, typedPasses[type], { listing, hourly, createdAt: at, state: 'DRAFT' });
  if (kept.state === 'DRAFT' && !kept.isPriceNamed)
    kept.ownPrice = recommendedPrice(type, hourly, changes.hoursPerMonth ?? kept.hoursPerMonth);
  // Or a change of anything else would move a price that its host has never set.
  kept.ownPrice ??= pricePass(kept, at).month;
  const wasUsable = findSaleProblems(kept, listing, kept).length === 0;
  const { pass } = changePass(world, kept, changes, at);
  if (input.price) pass.isPriceNamed = true;
  pass.hourly = hourly;
  pass.discountPercent = savedBy(pass);
  // A place that is closed at its hours for a while opens again, whatever else its host changes meanwhile.
  if (pass.state === 'ACTIVE' && wasUsable && findSaleProblems(pass, listing, pass).length > 0)
    pass.state = 'INACTIVE';
  return { pass };
}
