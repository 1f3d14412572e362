import { findCardProblem } from '../accounts/findCardProblem';
import { enter, openHoldsOf, release } from '../booking/ledger';
import { raisePrice } from '../booking/raisePrice';
import { refuse } from '../context';
import { type Booking, type BookingPrice, paidFor } from '../data/Booking';
import { type Cents, countries } from '../data/countries';
import { type Listing, takesBookings } from '../data/Listing';
import { userById } from '../data/lookups';
import type { GuestPass, HostPass, PaidMonth } from '../data/Pass';
import { DAY, shifted } from '../data/time';
import type { World } from '../data/World';
import { tellOfPass } from '../messages/systemMessages';
import { savedByUpsell, withoutUpsell } from '../pricing/priceBooking';
import { isDaily } from '../pricing/rates';
import { addGuestPass } from './addGuestPass';
import { hostPassById, listingOfPass } from './heldPasses';
import { isCutShort, monthEnd, wasCutShort } from './passSeason';
import { CLOSED_AT_ITS_TIME, hasItsTime } from './passTimes';
import { pricePass } from './pricePass';
import { tellOfClosure } from './tellingMembers';

/** The pass that began with a booking. */
export const trialOf = ({ guestPasses }: World, { id }: Pick<Booking, 'id'>): GuestPass | undefined =>
  guestPasses.find(({ trialBookingId, state }) => trialBookingId === id && state === 'PENDING');

const visitOf = ({ bookings }: World, { trialBookingId }: Pick<PaidMonth, 'trialBookingId'>) =>
  bookings.find(({ id }) => id === trialBookingId);

/** What the visit has cost with which a month began, credits included: it goes towards the price of that month. */
export function prepaidFor(world: World, month: Pick<PaidMonth, 'trialBookingId'>): Cents {
  const visit = visitOf(world, month);
  return visit ? paidFor(visit.price) : 0;
}

export function savedByTrial(world: World, trial: GuestPass): Cents {
  const visit = visitOf(world, trial);
  return visit ? savedByUpsell(visit.price) : 0;
}

/** What is still to pay of the first month. A limited-time offer is for those who buy the pass by itself. */
export function restOfTrial(world: World, trial: GuestPass): Cents {
  const { month, fee } = pricePass(hostPassById(world, trial.passId), trial.createdAt);
  return Math.max(0, month + fee - prepaidFor(world, trial) - (trial.givenBack ?? 0));
}

/** What the visit costs goes towards the first month, so it can't be more. */
export function refuseDearTrial(pass: HostPass, price: BookingPrice, now: Date): void {
  const { month, fee } = pricePass(pass, now);
  if (paidFor(price) > month + fee)
    refuse("A pass can't begin with a booking that costs more than its first month.");
}

/** Whether a first month that begins then is worth its price. */
export const isWorthIt = (listing: Listing, from: Date): boolean =>
  takesBookings(listing) && !isDaily(listing.pricing) && !isCutShort(listing, from);

/** The first month begins a day after the visit. */
const isFollowed = (listing: Listing, visit: Date) => isWorthIt(listing, shifted(visit, DAY));

const TOO_LATE = 'The season ends soon after this visit, so a pass cannot begin with it.';

export function refuseLateTrial(pass: HostPass, listing: Listing, start: Date): void {
  if (!hasItsTime(pass, listing)) refuse(CLOSED_AT_ITS_TIME);
  if (!isFollowed(listing, start)) refuse(TOO_LATE);
}

/** Where the first month is lost anyway, as the host has closed since, the visit may still be moved. */
export function refuseLateMove(listing: Listing, { from, to }: { from: Date; to: Date }): void {
  if (isFollowed(listing, from) && !isFollowed(listing, to)) refuse(TOO_LATE);
}

const currencyFor = (world: World, guestPass: GuestPass) =>
  countries[listingOfPass(world, guestPass).address.country].currency;

/** The visit is its first, and it goes on by itself from the day after. */
const afterVisit = ({ hoursPerMonth }: HostPass, { start, price }: Booking) => ({
  end: shifted(start, DAY),
  hoursLeft: Math.max(0, hoursPerMonth - price.hours),
});

export function startTrial(world: World, pass: HostPass, booking: Booking): void {
  const { id, guestId, cardId, createdAt } = booking;
  addGuestPass(world, {
    ...afterVisit(pass, booking),
    guestId,
    passId: pass.id,
    state: 'PENDING',
    start: createdAt,
    paid: 0,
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

/** After a change of the visit: the pass begins after the new time, and its card answers for the new price. */
export function updateTrial(world: World, booking: Booking, at: Date): void {
  const trial = trialOf(world, booking);
  if (!trial) return;
  Object.assign(trial, afterVisit(hostPassById(world, trial.passId), booking));
  releaseTrial(world, trial, at);
  holdForTrial(world, booking, at);
}

/** What a host gives back of the visit isn't charged again with the month. */
export function keepGift(world: World, { id }: Booking, amount: Cents): void {
  const waiting = world.guestPasses.find(
    ({ trialBookingId, state }) => trialBookingId === id && ['ACTIVATION_FAILED', 'PENDING'].includes(state),
  );
  if (waiting) waiting.givenBack = (waiting.givenBack ?? 0) + amount;
}

/** Without the pass, its visit costs what it costs anybody else. */
function payVisitInFull(
  world: World,
  trial: GuestPass,
  payment: { paidWith: string | null; at: Date },
): void {
  const visit = visitOf(world, trial);
  if (visit) raisePrice(world, visit, withoutUpsell(visit.price), payment);
}

/** The pass comes to nothing. A guest who turns it down pays the difference for the visit. */
export function endTrial(
  world: World,
  trial: GuestPass,
  ending: { at: Date; reason: string; paidWith?: string | null },
): void {
  const { at, reason, paidWith } = ending;
  releaseTrial(world, trial, at);
  if (paidWith !== undefined) payVisitInFull(world, trial, { paidWith, at });
  Object.assign(trial, {
    state: 'CANCELED',
    autoRenew: false,
    end: at,
    hoursLeft: 0,
    trialBookingId: undefined,
    cancellation: { at, reason },
  } satisfies Partial<GuestPass>);
}

const releaseTrial = (world: World, { trialBookingId = 0 }: GuestPass, at: Date): void =>
  release(world, openHoldsOf(world, trialBookingId, 'pass'), at);

/** Charges the rest of the first month, which begins now. */
export function activatePass(world: World, guestPass: GuestPass, at: Date): void {
  const { guestId, paymentSourceId, trialBookingId = 0 } = guestPass;
  const [held] = openHoldsOf(world, trialBookingId, 'pass');
  releaseTrial(world, guestPass, at);
  if (findCardProblem(userById(world, guestId), paymentSourceId, at, 'your pass')) {
    // What was held is taken, or a card that is gone by then would halve the price of any visit.
    payVisitInFull(world, guestPass, { paidWith: held?.paidWith ?? paymentSourceId, at });
    guestPass.state = 'ACTIVATION_FAILED';
    guestPass.end = monthEnd(listingOfPass(world, guestPass), at);
    tellOfPass(world, guestPass, { kind: 'PassStartFailed', by: 'host', at });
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
  const listing = listingOfPass(world, guestPass);
  const month = { start: at, end: monthEnd(listing, at) };
  Object.assign(guestPass, {
    ...month,
    state: 'PAID',
    paid: amount,
    paidWith: paymentSourceId,
    // Whoever pays late has read that it doesn't renew.
    autoRenew: guestPass.autoRenew && !wasCutShort(listing, month),
  } satisfies Partial<GuestPass>);
  tellOfPass(world, guestPass, { kind: 'PassPurchased', by: 'guest', at });
  tellOfClosure(world, guestPass, at);
}
