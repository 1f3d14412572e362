import { findCardProblem } from '../accounts/findCardProblem';
import { enter } from '../booking/ledger';
import { isBarred } from '../data/access';
import { countries } from '../data/countries';
import { isLive, type Listing } from '../data/Listing';
import { listingById, userById } from '../data/lookups';
import { type GuestPass, type HostPass, isKept, type PaidMonth } from '../data/Pass';
import type { World } from '../data/World';
import { isDaily } from '../pricing/rates';
import { currentOf, isSameKind } from './currentPass';
import { hostPassById } from './heldPasses';
import { isCutShort, isLastOfSeason, monthEnd } from './passSeason';
import { hasDaysFrom, hasItsTime } from './passTimes';
import { pricePass } from './pricePass';
import { activatePass } from './trialPass';

const ROLL_OVER_MONTHS = 3;

/** Hours are spent oldest first, so those that are too old are whatever the later months don't account for. */
export const rolledOver = (hoursLeft: number, { hoursPerMonth }: HostPass): number =>
  Math.min(hoursLeft, ROLL_OVER_MONTHS * hoursPerMonth);

/** Not while its host has closed the listing at its hours, or lets it by the day. */
const canBeUsed = (pass: HostPass, listing: Listing) =>
  !isDaily(listing.pricing) && hasItsTime(pass, listing);

/**
 * What a renewal buys: the pass itself, or the one by which its host has replaced it. A pause ends the sale alone, but
 * hosts who take a bundle off sale read that it won't renew.
 */
export function renewalOf(world: World, pass: HostPass): HostPass | undefined {
  const listing = listingById(world, pass.listingId);
  const next = currentOf(world, pass);
  const goesOn = next.state === 'ACTIVE' || (next.type !== 'FIXED_HOURS' && canBeUsed(next, listing));
  return isLive(listing) && goesOn ? next : undefined;
}

/** A card that could not pay has not ended it. */
const isHeld = (guestPass: GuestPass, now: Date) =>
  ['ACTIVATION_FAILED', 'RENEWAL_FAILED'].includes(guestPass.state) ||
  (isKept(guestPass) && guestPass.end > now);

/** What a guest can go on with. Who has let a pass end would buy it anew, so it has to be on sale. */
export function renewalFor(world: World, guestPass: GuestPass, now: Date): HostPass | undefined {
  const next = renewalOf(world, hostPassById(world, guestPass.passId));
  return next?.state === 'ACTIVE' || isHeld(guestPass, now) ? next : undefined;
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

/** Another month is charged, and begins as the last one ends. */
function renewPass(world: World, guestPass: GuestPass, next: HostPass): void {
  const { end: at, guestId, hoursLeft, paymentSourceId, pastMonths } = guestPass;
  const isWallet = paymentSourceId === 'google_pay';
  if (!isWallet && findCardProblem(userById(world, guestId), paymentSourceId, at, 'your pass')) {
    Object.assign(guestPass, { state: 'RENEWAL_FAILED', autoRenew: false } satisfies Partial<GuestPass>);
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
}

/** Its present month is the last, whatever the guest wants: the season is over by then, or nearly. */
export function endsWithSeason(world: World, guestPass: GuestPass): boolean {
  const next = renewalOf(world, hostPassById(world, guestPass.passId));
  if (!next) return false;
  const listing = listingById(world, next.listingId);
  return (
    (!!next.endsWithSeason && isLastOfSeason(listing, guestPass)) ||
    [guestPass.start, guestPass.end].some((start) => isCutShort(listing, start)) ||
    !hasDaysFrom(next, listing, guestPass.end)
  );
}

function endMonth(world: World, guestPass: GuestPass): void {
  const pass = hostPassById(world, guestPass.passId);
  const next = renewalOf(world, pass);
  const mayGoOn =
    !endsWithSeason(world, guestPass) &&
    !isBarred(world, listingById(world, pass.listingId), guestPass.guestId);
  if (next && mayGoOn) renewPass(world, guestPass, next);
  else guestPass.autoRenew = false;
}

/** A pass that nobody could use is not on sale. */
function closePasses({ passes, listings }: World): void {
  const byId = new Map(listings.map((listing) => [listing.id, listing]));
  for (const pass of passes) {
    const listing = pass.state === 'ACTIVE' ? byId.get(pass.listingId) : undefined;
    if (listing && !canBeUsed(pass, listing)) pass.state = 'INACTIVE';
  }
}

/** Passes begin and go on by themselves, also several months at once. One that does not renew is simply over. */
export function settlePasses(world: World, now: Date): void {
  closePasses(world);
  for (const guestPass of world.guestPasses) {
    while (guestPass.state === 'PENDING' && guestPass.end <= now)
      activatePass(world, guestPass, guestPass.end);
    while (isKept(guestPass) && guestPass.autoRenew && guestPass.end <= now) endMonth(world, guestPass);
  }
}
