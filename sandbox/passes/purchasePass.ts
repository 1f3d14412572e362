import { findCardProblem } from '../accounts/findCardProblem';
import { changeCredits, enter } from '../booking/ledger';
import { type Context, requireUser } from '../context';
import { findVisibleListing } from '../data/access';
import { countries } from '../data/countries';
import { isLive } from '../data/Listing';
import { type GuestPass, isKept } from '../data/Pass';
import type { User } from '../data/User';
import { tellOfPass } from '../messages/systemMessages';
import { isUnderAge } from '../resolvers/session';
import { addGuestPass } from './addGuestPass';
import { passesHeldFor } from './guestPassFor';
import { pricePass } from './pricePass';

export interface PurchaseInput {
  passId: string;
  paymentSourceId?: string | null;
  appleGooglePay?: boolean | null;
  useCredits?: boolean | null;
  isAutoRenew?: boolean | null;
  userId?: number | null;
  listingId?: string | null;
}

/** Charges a month of a pass, or says in a sentence why not. */
export function purchasePass(input: PurchaseInput, context: Context): GuestPass | string {
  const { world } = context;
  const user = requireUser(context);
  const now = context.now();
  const pass = world.passes.find(({ id }) => id === Number(input.passId));
  const listing = pass && findVisibleListing(context, pass.listingId);
  if (!listing || !isLive(listing) || pass.state !== 'ACTIVE') return 'This pass is no longer on sale.';
  if (input.listingId && Number(input.listingId) !== listing.id)
    return 'This pass is for another space. Please choose it again.';
  if (input.userId && input.userId !== user.id) return 'You can only buy a pass for yourself.';
  if (listing.hostId === user.id) return 'This is your own space: you need no pass for it.';
  if (isUnderAge(user, now)) return 'You must be at least 18 years old to buy a pass.';

  // One that was cancelled, or could not be paid for, makes way for the new one.
  const earlier = passesHeldFor(world, listing.id, user.id, now);
  if (earlier.some(isKept)) return 'You already have a pass for this space.';

  const problem = findCardProblem(user, cardIdOf(input), now, 'a pass');
  if (problem) return problem;

  const { total } = pricePass(pass, now);
  const creditsUsed = creditFor(user, total, input.useCredits);
  const hoursKept = earlier
    .filter(({ state }) => state === 'CANCELED')
    .reduce((hours, { hoursLeft }) => hours + hoursLeft, 0);
  for (const held of earlier) Object.assign(held, { end: now, hoursLeft: 0 });
  const { currency } = countries[listing.address.country];
  const entry = { purpose: 'pass', currency, bookingId: null, at: now } as const;
  changeCredits(world, user, { ...entry, amount: -creditsUsed });
  enter(world, {
    ...entry,
    kind: 'charge',
    amount: total - creditsUsed,
    userId: user.id,
    paidWith: input.paymentSourceId ?? '',
  });
  const bought = addGuestPass(world, {
    guestId: user.id,
    passId: pass.id,
    start: now,
    hoursLeft: pass.hoursPerMonth + hoursKept,
    paid: total - creditsUsed,
    creditsUsed,
    paymentSourceId: input.paymentSourceId ?? null,
    autoRenew: input.isAutoRenew ?? true,
  });
  tellOfPass(world, bought, { kind: 'PassPurchased', by: 'guest', at: now });
  return bought;
}

const cardIdOf = ({ appleGooglePay, paymentSourceId }: PurchaseInput) =>
  appleGooglePay ? undefined : paymentSourceId;

export const creditFor = (user: User | undefined, total: number, isWanted: boolean | null | undefined) =>
  isWanted ? Math.min(user?.credit ?? 0, total) : 0;
