/*
 * Compares two versions of a pass and writes a sentence for each term that differs, leaving the
 * others `undefined`. Numeric terms go through `describe`, which picks the direction and the
 * wording; days, booking hours and amenities are compared by helpers of their own.
 */
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { formatPassMoney } from '@/domain/passes/prices/passFigures';
import { AllDays, shortDayName } from '@/domain/passes/terms/AllDays';
import { isForDay } from '@/domain/passes/terms/passDays';
import { shortTextForHours, textForLength } from '@/domain/passes/terms/passTexts';

export type ComparedPass = Pick<
  HostPassV2,
  | 'price'
  | 'fullPrice'
  | 'totalHours'
  | 'maxGuests'
  | 'maxDurationMinutes'
  | 'availableTimes'
  | 'eligibleDays'
  | 'passAmenities'
>;

export type PassUpdates = Partial<
  Record<
    'price' | 'monthlyHours' | 'addedDays' | 'removedDays' | 'hours' | 'length' | 'guestCount' | 'amenities',
    string
  >
>;

/**
 * Null means unlimited, so it must not be treated as zero.
 */
type Limit = number | null;

/** What a pass doesn't limit is more than any limit. */
const compare = (before: Limit, now: Limit) =>
  (now ?? Infinity) > (before ?? Infinity) ? 'increased' : 'decreased';

/** In words, unless it stayed or is limited no more. */
const describe = (what: string, before: Limit, now: Limit, write: (value: number) => string | number) =>
  now === null || now === before ? undefined : `${what} ${compare(before, now)} to ${write(now)}`;

/**
 * The full price wins where there is one, so a change in `price` alone goes unreported.
 */
const priceOf = ({ fullPrice, price }: ComparedPass) => (fullPrice ?? price).amount;
const windowsOf = ({ availableTimes }: ComparedPass) =>
  (availableTimes ?? []).map(({ from, to }) => `${from} ${to}`).join();
/**
 * Sorted in a copy, since `sort` would reorder the pass's own array. Both `['3', '12']` and
 * `['12', '3']` become "12,3" and count as equal.
 */
const amenitiesOf = ({ passAmenities }: ComparedPass) => [...(passAmenities ?? [])].sort().join();

/** What the host changed between the pass that a guest holds and the one that a renewal buys. */
export function usePassUpdates(oldPass: ComparedPass, newPass: ComparedPass): PassUpdates {
  // The days of one pass that the other isn't for. Null stands for all days: from Monday to Friday
  // to null, this gives "Sun, Sat" as added and nothing as removed.
  const daysOf = (one: ComparedPass, without: ComparedPass) =>
    (one.eligibleDays ?? AllDays)
      .filter((day) => !isForDay(without, day))
      .map(shortDayName)
      .join(', ');
  const added = daysOf(newPass, oldPass);
  const removed = daysOf(oldPass, newPass);
  // Stays falsy when the windows are the same, and also when the new pass has none, so neither
  // case gets a line.
  const window = windowsOf(newPass) !== windowsOf(oldPass) && shortTextForHours(newPass.availableTimes?.[0]);
  const length = describe(
    'Booking length',
    oldPass.maxDurationMinutes,
    newPass.maxDurationMinutes,
    textForLength,
  );

  // Amounts stay in cents until they are written, with the currency of the new price: 2500 to 3000
  // gives "Price increased to $30".
  return {
    price: describe('Price', priceOf(oldPass), priceOf(newPass), (cents) =>
      formatPassMoney({ ...newPass.price, amount: cents }),
    ),
    monthlyHours: describe('Monthly hours', oldPass.totalHours, newPass.totalHours, (hours) => hours),
    addedDays: added ? `Host included bookings on ${added}` : undefined,
    removedDays: removed ? `Host excluded bookings on ${removed}` : undefined,
    hours: window ? `Booking hours changed to ${window}` : undefined,
    length: length && `${length} per day`,
    guestCount: describe('Guest limit', oldPass.maxGuests, newPass.maxGuests, (guests) => guests),
    amenities: amenitiesOf(oldPass) === amenitiesOf(newPass) ? undefined : 'Amenities updated',
  };
}
