import { findCardProblem, wantsConfirmation } from '../accounts/findCardProblem';
import { type Context, requireUser } from '../context';
import { findVisibleListing, isBarred } from '../data/access';
import type { Cents } from '../data/countries';
import { isLive, type Listing } from '../data/Listing';
import { type HostPass, isKept, isRunning } from '../data/Pass';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { isUnderAge } from '../resolvers/session';
import { paidUntil, passesHeldFor } from './heldPasses';
import { isCutShort, SEASON_ENDS } from './passSeason';
import { findClosure } from './passTimes';
import { pricePass } from './pricePass';
import { renewalFor, renewalOf } from './renewPass';

export interface PurchaseInput {
  passId: string;
  paymentSourceId?: string | null;
  appleGooglePay?: boolean | null;
  useCredits?: boolean | null;
  isAutoRenew?: boolean | null;
  userId?: number | null;
  listingId?: string | null;
}

/** A month of a pass that the guest may have at this price. */
export interface PassPurchase {
  pass: HostPass;
  listing: Listing;
  guest: User;
  /** In money. */
  due: Cents;
  credits: Cents;
  /** A saved card's id, or "google_pay". */
  paidWith: string;
  autoRenew: boolean;
  /** The guest confirms the payment on the phone first. */
  isToConfirm: boolean;
}

/** The app's name for the wallet where it stands among the saved cards. */
const WALLET = 'google-pay';

export const creditFor = (user: User | undefined, total: number, isWanted: boolean | null | undefined) =>
  isWanted ? Math.min(user?.credit ?? 0, total) : 0;

/** Since it was planned, the guest may have bought another pass, or spent the credits. */
export const isStillOpen = (
  world: World,
  { guest, listing, credits }: Pick<PassPurchase, 'credits' | 'guest' | 'listing'>,
  now: Date,
): boolean => guest.credit >= credits && !passesHeldFor(world, listing.id, guest.id, now).some(isKept);

/** Checks everything and takes nothing, or says in a sentence why the guest can't have the pass. */
export function planPurchase(input: PurchaseInput, context: Context): PassPurchase | string {
  const { world } = context;
  const guest = requireUser(context);
  const now = context.now();
  const pass = world.passes.find(({ id }) => id === Number(input.passId));
  const listing = pass && findVisibleListing(context, pass.listingId);
  if (!listing || !isLive(listing)) return 'This pass is no longer on sale.';
  if (input.listingId && Number(input.listingId) !== listing.id)
    return 'This pass is for another space. Please choose it again.';
  if (input.userId && input.userId !== guest.id) return 'You can only buy a pass for yourself.';
  if (listing.hostId === guest.id) return 'This is your own space: you need no pass for it.';
  if (isBarred(world, listing, guest.id)) return "You can't buy this pass at the moment.";
  if (isUnderAge(guest, now)) return 'You must be at least 18 years old to buy a pass.';
  // One that was cancelled, or could not be paid for, makes way for the new one.
  if (!isStillOpen(world, { guest, listing, credits: 0 }, now))
    return 'You already have a pass for this space.';
  const own = world.guestPasses.filter(
    (held) => held.guestId === guest.id && renewalFor(world, held, now) === pass,
  );
  if (pass.state !== 'ACTIVE' && own.length === 0)
    return renewalOf(world, pass)?.state === 'ACTIVE'
      ? "The host has changed this pass. You'll find its new terms on the page of the space."
      : 'This pass is no longer on sale.';
  // Who brings back a pass that still runs buys the month after. Another one holds from today.
  const isBroughtBack = own.some((held) => isRunning(held, now));
  const from = isBroughtBack ? paidUntil(world, listing.id, guest.id, now) : now;
  if (isBroughtBack && isCutShort(listing, from)) return SEASON_ENDS;
  const closure = findClosure(pass, listing, from);
  if (closure) return closure;

  const { total } = pricePass(pass, now);
  const credits = creditFor(guest, total, input.useCredits);
  const due = total - credits;
  const { paymentSourceId = null } = input;
  // Where credits pay for all of it, the wallet has nothing to confirm.
  const isInWallet = !!input.appleGooglePay || (due === 0 && paymentSourceId === WALLET);
  const problem = isInWallet ? undefined : findCardProblem(guest, paymentSourceId, now, 'a pass');
  if (problem) return problem;
  return {
    pass,
    listing,
    guest,
    due,
    credits,
    paidWith: isInWallet ? 'google_pay' : (paymentSourceId ?? ''),
    autoRenew: input.isAutoRenew ?? true,
    isToConfirm: due > 0 && (isInWallet || wantsConfirmation(guest, paymentSourceId)),
  };
}
