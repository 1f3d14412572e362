import { findCardProblem } from '../accounts/findCardProblem';
import { enter } from '../booking/ledger';
import { isBarred } from '../data/access';
import { countries } from '../data/countries';
import { isLive, type Listing, takesBookings } from '../data/Listing';
import { listingById, userById } from '../data/lookups';
import { type GuestPass, type HostPass, isKept, isWaiting, type PaidMonth } from '../data/Pass';
import { DAY, HOUR, shifted } from '../data/time';
import type { World } from '../data/World';
import { tellOfPass } from '../messages/systemMessages';
import { isDaily } from '../pricing/rates';
import { currentOf, isSameKind } from './currentPass';
import { hostPassById, listingOfPass } from './heldPasses';
import { dayEnd, isCutShort, isLastOfSeason, monthEnd, wasCutShort } from './passSeason';
import { hasItsTime } from './passTimes';
import { pricePass } from './pricePass';
import { tellOfClosure } from './tellingMembers';
import { activatePass, endTrial, isWorthIt } from './trialPass';

const ROLL_OVER_MONTHS = 3;

/** Hours are spent oldest first, so those that are too old are whatever the later months don't account for. */
export const rolledOver = (hoursLeft: number, { hoursPerMonth }: HostPass): number =>
  Math.min(hoursLeft, ROLL_OVER_MONTHS * hoursPerMonth);

/**
 * What a renewal buys: the pass itself, or the one by which its host has replaced it. A pause ends the sale alone, but
 * hosts who take a bundle off sale read that it won't renew.
 */
export function renewalOf(world: World, pass: HostPass): HostPass | undefined {
  const listing = listingById(world, pass.listingId);
  const next = currentOf(world, pass);
  const goesOn = next.state === 'ACTIVE' || (next.type !== 'FIXED_HOURS' && !isDaily(listing.pricing));
  return takesBookings(listing) && goesOn ? next : undefined;
}

/** Nothing has to be bought for it to go on, though another card may have to pay. */
const isHeld = (guestPass: GuestPass, now: Date) =>
  guestPass.state === 'ACTIVATION_FAILED' || (isKept(guestPass) && guestPass.end > now);

/**
 * What a guest can go on with. Who has let a pass end would buy it anew, so it has to be on sale; a card that could not
 * pay has not ended it. Nothing is sold off season.
 */
export function renewalFor(world: World, guestPass: GuestPass, now: Date): HostPass | undefined {
  const next = renewalOf(world, hostPassById(world, guestPass.passId));
  const listing = listingOfPass(world, guestPass);
  if (!next || isBarred(world, listing, guestPass.guestId)) return undefined;
  const isForSale = next.state === 'ACTIVE' || guestPass.state === 'RENEWAL_FAILED';
  return isHeld(guestPass, now) || (isForSale && isLive(listing)) ? next : undefined;
}

/** Those who hold a pass that goes on as this one, now or once it is on sale again. */
export const holdersRenewingTo = (world: World, pass: HostPass, now: Date): GuestPass[] =>
  world.guestPasses.filter(
    (held) => isKept(held) && held.end > now && isSameKind(hostPassById(world, held.passId), pass),
  );

/** For the history: the record goes on with another month at that moment. */
export function monthOf(guestPass: GuestPass, until: Date): PaidMonth {
  const { passId, start, end, paid, paidWith, creditsUsed, trialBookingId, cancellation } = guestPass;
  return {
    passId,
    start,
    end: end < until ? end : until,
    paid,
    paidWith,
    creditsUsed,
    trialBookingId,
    cancellation,
  };
}

/** From now on, the guest is charged for no other month without asking for it, and reads why. */
export function endRenewal(
  world: World,
  guestPass: GuestPass,
  at: Date,
  kind: 'PassChanged' | 'PassRenewalEnded' | 'PassRenewalFailed',
): void {
  Object.assign(guestPass, { autoRenew: false, isLastSince: undefined } satisfies Partial<GuestPass>);
  tellOfPass(world, guestPass, { kind, by: 'host', at });
}

/** Another month is charged, and begins as the last one ends. */
function renewPass(world: World, guestPass: GuestPass, next: HostPass): void {
  const { end: at, guestId, hoursLeft, paymentSourceId, pastMonths } = guestPass;
  const isWallet = paymentSourceId === 'google_pay';
  if (!isWallet && findCardProblem(userById(world, guestId), paymentSourceId, at, 'your pass')) {
    guestPass.state = 'RENEWAL_FAILED';
    endRenewal(world, guestPass, at, 'PassRenewalFailed');
    return;
  }
  const { month, fee } = pricePass(next, at);
  const listing = listingById(world, next.listingId);
  enter(world, {
    kind: 'charge',
    purpose: 'pass',
    amount: month + fee,
    currency: countries[listing.address.country].currency,
    userId: guestId,
    bookingId: null,
    paidWith: paymentSourceId ?? '',
    at,
  });
  Object.assign(guestPass, {
    // Hosts look for their members among the paid passes.
    state: 'PAID',
    passId: next.id,
    start: at,
    end: monthEnd(listing, at),
    hoursLeft: next.hoursPerMonth + rolledOver(hoursLeft, next),
    paid: month + fee,
    paidWith: paymentSourceId,
    creditsUsed: 0,
    trialBookingId: undefined,
    pastMonths: [monthOf(guestPass, at), ...pastMonths],
  } satisfies Partial<GuestPass>);
  tellOfClosure(world, guestPass, at);
}

/** Its present month is the last, whatever the guest wants: the season is over by then, or nearly. */
export function endsWithSeason(world: World, guestPass: GuestPass): boolean {
  const next = renewalOf(world, hostPassById(world, guestPass.passId));
  // One that begins with a visit has no month yet that could be the last.
  if (!next || guestPass.state === 'PENDING') return false;
  const listing = listingById(world, next.listingId);
  return (
    (!!next.endsWithSeason && isLastOfSeason(listing, guestPass)) ||
    wasCutShort(listing, guestPass) ||
    isCutShort(listing, guestPass.end)
  );
}

/** What the guest is charged for as its time ends, also for the first time. Undefined where it would give them nothing. */
export function findNextMonth(world: World, guestPass: GuestPass): HostPass | undefined {
  const pass = hostPassById(world, guestPass.passId);
  const listing = listingOfPass(world, guestPass);
  if (isBarred(world, listing, guestPass.guestId)) return undefined;
  if (guestPass.state === 'PENDING') return isWorthIt(listing, guestPass.end) ? pass : undefined;
  return endsWithSeason(world, guestPass) ? undefined : renewalOf(world, pass);
}

/**
 * No other month will follow, whatever the guest wants. One that is still to begin can only be cancelled, and what
 * becomes of one that waits shows tonight.
 */
export const isLastMonth = (world: World, guestPass: GuestPass): boolean =>
  guestPass.state !== 'PENDING' && !isWaiting(guestPass) && !findNextMonth(world, guestPass);

/** While a pass, its listing or its host is missing, nobody can say how it goes on. */
function hasItsHost({ passes, listings, users }: World, { passId }: GuestPass): boolean {
  const pass = passes.find(({ id }) => id === passId);
  const listing = listings.find(({ id }) => id === pass?.listingId);
  return users.some(({ id }) => id === listing?.hostId);
}

/**
 * Guests read at once that no other month follows. That is to hold, also if the host opens again or sells the pass
 * again later; but whoever undoes a wrong press within the hour ends nobody's renewal.
 */
function holdToLastMonth(world: World, guestPass: GuestPass, now: Date): void {
  const { autoRenew, end } = guestPass;
  if (!autoRenew || !isKept(guestPass) || end <= now || !hasItsHost(world, guestPass)) return;
  const since = isLastMonth(world, guestPass) ? (guestPass.isLastSince ?? now) : undefined;
  guestPass.isLastSince = since;
  if (since && now.getTime() - since.getTime() >= HOUR) endRenewal(world, guestPass, now, 'PassRenewalEnded');
}

const LONGEST_WAIT = 14 * DAY;

/** Its hours may be closed for this day only. So the next month begins once they are open again, within two weeks. */
function waitForHours(guestPass: GuestPass, listing: Listing, now: Date): boolean {
  const { start, end: due, waitsSince: since = start } = guestPass;
  const waitsSince = since > start ? since : due;
  if (now.getTime() - waitsSince.getTime() > LONGEST_WAIT) return false;
  // In the last second of a day, that day has ended already.
  const end = dayEnd(listing, shifted(now, 1000));
  Object.assign(guestPass, { waitsSince, end } satisfies Partial<GuestPass>);
  return true;
}

function endMonth(world: World, guestPass: GuestPass, now: Date): void {
  const { end: at, state } = guestPass;
  const listing = listingOfPass(world, guestPass);
  const next = findNextMonth(world, guestPass);
  const isOpen = next && hasItsTime(next, listing);
  if (next && !isOpen && waitForHours(guestPass, listing, now)) return;

  const isFirst = state === 'PENDING';
  if (isOpen && isFirst) activatePass(world, guestPass, at);
  else if (isOpen) renewPass(world, guestPass, next);
  else if (isFirst) {
    // The visit keeps its price: it wasn't the guest who has turned the pass down.
    endTrial(world, guestPass, { at, reason: 'The space is closed for its first month.' });
    tellOfPass(world, guestPass, { kind: 'PassCanceled', by: 'host', at });
  } else endRenewal(world, guestPass, at, 'PassRenewalEnded');
}

/** Hosts are told that their passes go off sale with full-day prices. Closed hours may open again tomorrow. */
function closePasses({ passes, listings }: World): void {
  const byId = new Map(listings.map((listing) => [listing.id, listing]));
  for (const pass of passes) {
    const listing = pass.state === 'ACTIVE' ? byId.get(pass.listingId) : undefined;
    if (listing && isDaily(listing.pricing)) pass.state = 'INACTIVE';
  }
}

/** Also a first month whose guest wants no second one. */
const goesOn = (guestPass: GuestPass) =>
  guestPass.state === 'PENDING' || (isKept(guestPass) && guestPass.autoRenew);

/** Passes begin and go on by themselves, also several months at once. One that does not renew is simply over. */
export function settlePasses(world: World, now: Date): void {
  closePasses(world);
  for (const guestPass of world.guestPasses) {
    while (guestPass.end <= now && goesOn(guestPass)) endMonth(world, guestPass, now);
    holdToLastMonth(world, guestPass, now);
  }
}
