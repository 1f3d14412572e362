import { findCardProblem } from '../accounts/findCardProblem';
import { enter, openHoldsOf, release } from '../booking/ledger';
import type { Booking } from '../data/Booking';
import { type Cents, countries } from '../data/countries';
import { listingById, userById } from '../data/lookups';
import type { GuestPass, HostPass } from '../data/Pass';
import { DAY, shifted } from '../data/time';
import type { World } from '../data/World';
import { tellOfPass } from '../messages/systemMessages';
import { addGuestPass, monthFrom } from './addGuestPass';
import { hostPassById } from './guestPassFor';
import { pricePass } from './pricePass';

/** The pass that began with a booking. */
export const trialOf = ({ guestPasses }: World, { id }: Pick<Booking, 'id'>): GuestPass | undefined =>
  guestPasses.find(({ trialBookingId, state }) => trialBookingId === id && state === 'PENDING');

/** What the booking was cheaper for the pass: due again if the guest turns the pass down. */
export function savedByTrial({ bookings }: World, { trialBookingId }: GuestPass): Cents {
  const booking = bookings.find(({ id }) => id === trialBookingId);
  return booking?.price.cuts.find(({ kind }) => kind === 'upsell')?.amount ?? 0;
}

/** What is still to pay of the first month. A limited-time offer is for those who buy the pass by itself. */
export function restOfTrial(world: World, { passId, createdAt, paid }: GuestPass): Cents {
  const { month, fee } = pricePass(hostPassById(world, passId), createdAt);
  return Math.max(0, month + fee - paid);
}

const currencyFor = (world: World, { passId }: GuestPass) =>
  countries[listingById(world, hostPassById(world, passId).listingId).address.country].currency;

/** The visit is its first, and it goes on by itself from the day after. */
const afterVisit = ({ hoursPerMonth }: HostPass, { start, price }: Booking) => ({
  end: shifted(start, DAY),
  hoursLeft: Math.max(0, hoursPerMonth - price.hours),
  paid: price.total,
});

export function startTrial(world: World, pass: HostPass, booking: Booking): void {
  const { id, guestId, cardId, createdAt } = booking;
  addGuestPass(world, {
    ...afterVisit(pass, booking),
    guestId,
    passId: pass.id,
    state: 'PENDING',
    start: createdAt,
    creditsUsed: 0,
    paymentSourceId: cardId,
    trialBookingId: id,
  });
}

/** The guest's card answers for the discount until the pass is paid for or turned down. */
export function holdForTrial(world: World, booking: Booking, at: Date): void {
  const trial = trialOf(world, booking);
  if (!trial) return;
  enter(world, {
    kind: 'hold',
    purpose: 'pass',
    amount: savedByTrial(world, trial),
    currency: currencyFor(world, trial),
    userId: trial.guestId,
    bookingId: booking.id,
    paidWith: trial.paymentSourceId ?? '',
    at,
  });
}

/** Its visit was changed. Once the first month is charged, which was less what the visit cost, that is fixed. */
export function updateTrial(world: World, booking: Booking, at: Date): void {
  const trial = trialOf(world, booking);
  const begun = world.guestPasses.find(
    ({ trialBookingId, state }) => trialBookingId === booking.id && state === 'PAID',
  );
  if (begun && booking.former) begun.paid += booking.price.total - booking.former.terms.price.total;
  if (!trial) return;
  Object.assign(trial, afterVisit(hostPassById(world, trial.passId), booking));
  releaseTrial(world, trial, at);
  holdForTrial(world, booking, at);
}

/** The pass comes to nothing. A guest who turns it down pays the difference; otherwise the hold ends. */
export function endTrial(
  world: World,
  trial: GuestPass,
  ending: { at: Date; reason: string; paidWith?: string },
): void {
  const { at, reason, paidWith } = ending;
  const { guestId, trialBookingId = 0 } = trial;
  if (paidWith)
    enter(world, {
      kind: 'charge',
      purpose: 'pass',
      amount: savedByTrial(world, trial),
      currency: currencyFor(world, trial),
      userId: guestId,
      bookingId: trialBookingId,
      paidWith,
      at,
    });
  else releaseTrial(world, trial, at);
  Object.assign(trial, {
    state: 'CANCELED',
    autoRenew: false,
    end: at,
    hoursLeft: 0,
    cancellation: { at, reason },
  } satisfies Partial<GuestPass>);
}

function releaseTrial(world: World, { trialBookingId = 0 }: GuestPass, at: Date): void {
  release(world, openHoldsOf(world, trialBookingId, 'pass'), at);
}

/** Charges the rest of the first month, which begins now. */
export function activatePass(world: World, guestPass: GuestPass, at: Date): void {
  const { guestId, paymentSourceId } = guestPass;
  releaseTrial(world, guestPass, at);
  if (findCardProblem(userById(world, guestId), paymentSourceId, at, 'your pass')) {
    guestPass.state = 'ACTIVATION_FAILED';
    guestPass.end = monthFrom(at);
    return;
  }
  const amount = restOfTrial(world, guestPass);
  enter(world, {
    kind: 'charge',
    purpose: 'pass',
    amount,
    currency: currencyFor(world, guestPass),
    userId: guestId,
    bookingId: null,
    paidWith: paymentSourceId ?? '',
    at,
  });
  Object.assign(guestPass, {
    state: 'PAID',
    start: at,
    end: monthFrom(at),
    paid: guestPass.paid + amount,
  } satisfies Partial<GuestPass>);
  tellOfPass(world, guestPass, { kind: 'PassPurchased', by: 'guest', at });
}
