import { ledgerOf, openHoldsOf } from '../../../sandbox/booking/ledger';
import { type Booking, BookingStatus } from '../../../sandbox/data/Booking';
import { bookingById } from '../../../sandbox/data/lookups';
import type { Dice } from '../../../sandbox/data/seed/Dice';
import type { World } from '../../../sandbox/data/World';
import type { Course } from '../Course';
import type { WalletAnswer } from '../phone/wallet';
import { inMoney } from '../sums';
import { holdTruth, type Wish } from '../Wish';

export interface Price {
  /** Below 0 where money comes back. */
  charges: number;
  deposit: number;
}

const nameCharges = (charges: number) => (charges < 0 ? `${inMoney(-charges)} back` : inMoney(charges));

export const namePrice = ({ charges, deposit }: Price) =>
  `${nameCharges(charges)}${deposit > 0 ? `, and a deposit of ${inMoney(deposit)}` : ''}`;

const WALLETS = 0.4;

/** How Google Pay answers, where the guest takes it. It only pays what there is to pay. */
export const someWallet = (dice: Dice, { charges }: Price): WalletAnswer | undefined =>
  dice.chance(WALLETS) && charges > 0 ? dice.pick(['approve', 'approve', 'cancel', 'decline']) : undefined;

export const nameWallet = (answer?: WalletAnswer) => (answer ? ` by Google Pay (${answer})` : '');

/** The change that the guest has asked the host for. Before its payment nobody has been asked. */
export const askedOf = ({ change }: Booking) =>
  change?.by === 'guest' && !change.isUnpaid ? change : undefined;

const UNPAID: number[] = [BookingStatus.Pending, BookingStatus.Approved];

const sumOf = (entries: { amount: number }[]) => entries.reduce((sum, { amount }) => sum + amount, 0);

/** What has been taken from the guest for a booking and its lifeguard, or is held for it. */
function readTaken(world: World, id: number): Price {
  const entries = ledgerOf(world).filter(
    ({ bookingId, purpose }) => bookingId === id && (purpose === 'booking' || purpose === 'service'),
  );
  const moved = (wanted: 'charge' | 'refund') => sumOf(entries.filter(({ kind }) => kind === wanted));
  const { status, price } = bookingById(world, id);
  // The ledger begins with the course, so what was held for an older request is only to be read off its price.
  const isOlder = entries.length === 0 && UNPAID.includes(status);
  // A deposit is held as soon as the host has said yes, and the books are held to that in the end.
  const asked = askedOf(bookingById(world, id))?.terms;
  return {
    charges: isOlder
      ? price.total
      : moved('charge') - moved('refund') + sumOf(openHoldsOf(world, id, 'booking')),
    deposit: (asked?.price ?? price).deposit,
  };
}

type Wanted = Pick<Wish, 'look' | 'name'> & { price: Price; isDone(): boolean };

/** A press that changes a booking, for a price that is on the screen. */
export async function payFor(
  course: Course,
  bookingId: number,
  { name, price, isDone, look }: Wanted,
  press: () => Promise<unknown>,
): Promise<Wish> {
  const { world } = course;
  const before = readTaken(world, bookingId);
  const wasDone = isDone();
  // It was so before this press, by an earlier one or another phone, so this price is not what it has cost.
  const sums = wasDone ? undefined : namePrice(price);
  const wish = await course.ask({ name, sums, look, readTruth: () => ({}) }, press);
  if (wasDone) return wish;

  const after = readTaken(world, bookingId);
  const charges = after.charges - before.charges;
  // Nothing comes back before the host has agreed.
  const isAwaited = price.charges < 0 && charges === 0 && !!askedOf(bookingById(world, bookingId));
  const taken = namePrice({
    charges: isAwaited ? price.charges : charges,
    deposit: after.deposit - before.deposit,
  });
  wish.readTruth = holdTruth(() => ({ isDone: isDone(), sums: taken }));
  return wish;
}
