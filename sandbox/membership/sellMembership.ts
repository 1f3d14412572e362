import { findCardProblem } from '../accounts/findCardProblem';
import { type Context, refuse, requireUser } from '../context';
import { type Cents, countries } from '../data/countries';
import type { User } from '../data/User';
import { nextId, type World } from '../data/World';
import { charge } from './invoices';
import { isOver, latestOf, type Premium, premiumsOf, runningOf, setBenefits } from './Premium';
import { type MembershipKind, monthsUntil, names, periodEnd, prices, seasonOf } from './terms';

export interface PremiumInput {
  type: MembershipKind;
  paymentSourceId?: string | null;
  appleGooglePay?: boolean | null;
  expectedPriceCents?: Cents | null;
}

interface Terms {
  price: Cents;
  /** What a month costs together with the earlier pass that counts towards it, if one does. */
  paid?: Cents;
  end: Date;
  label?: string;
}

const ALREADY_A_MEMBER = "You're already a member.";

/** What a kind costs this guest now. A Nivlo pass that runs counts towards the full membership, month by month. */
export function costOf(world: World, userId: number, kind: MembershipKind, now: Date) {
  const running = runningOf(world, userId);
  const { current, full } = prices[kind];
  if (kind !== 'REGULAR' || running?.type !== 'NIVLO') return { total: current, full };
  const months = monthsUntil(running.endDatetimeUtc, now);
  return { total: Math.max(0, current - running.paid) * months, full: full * months };
}

/** A first membership. */
export function startMembership(input: PremiumInput, context: Context): Premium {
  const { membership } = requireUser(context);
  if (membership) refuse(membership.active ? ALREADY_A_MEMBER : 'You have a membership to renew.');
  const { type } = input;
  return sell(input, { price: prices[type].current, end: periodEnd(type, context.now()) }, context);
}

/**
 * For somebody who has had one. A period that still runs is lengthened. One that goes on by itself is refused, so
 * that a repeated press pays nothing twice.
 */
export function renewMembership(input: PremiumInput, context: Context): Premium {
  const user = requireUser(context);
  if (!user.membership) refuse('You have no membership to renew.');
  const { type } = input;
  const running = runningOf(context.world, user.id);
  const canBeLengthened =
    running?.type === type && type !== 'SUMMER' && running.autoRenewState === 'DISABLED';
  if (user.membership.active && !canBeLengthened) refuse(ALREADY_A_MEMBER);
  const from = running?.endDatetimeUtc ?? context.now();
  return sell(input, { price: prices[type].current, end: periodEnd(type, from) }, context);
}

/** From a Nivlo pass that runs, until its end. */
export function upgradeMembership(input: PremiumInput, context: Context): Premium {
  const { id } = requireUser(context);
  const running = runningOf(context.world, id);
  if (running?.type !== 'NIVLO' || input.type !== 'REGULAR') refuse('Only a Nivlo pass can be upgraded.');
  const { total: price } = costOf(context.world, id, 'REGULAR', context.now());
  return sell(
    input,
    { price, paid: prices.REGULAR.current, end: running.endDatetimeUtc, label: 'Upgrade to Premium Pass' },
    context,
  );
}

/** Checks everything, charges the card, and puts the membership in the place of any other. */
function sell(input: PremiumInput, terms: Terms, context: Context): Premium {
  const { world } = context;
  const user = requireUser(context);
  const now = context.now();
  const { type, paymentSourceId = null, appleGooglePay, expectedPriceCents } = input;
  const { price, paid = price, end, label = names[type] } = terms;
  if (type === 'SUMMER' && seasonOf(now) === 'winter') refuse('The Zerazi Ziro is back in March.');
  if (expectedPriceCents !== price) refuse('The price has changed. Please check it and try again.');
  const problem = findCardProblem(user, appleGooglePay ? null : paymentSourceId, now, 'a membership');
  if (problem) refuse(problem);

  const premium = putInPlace(world, user, { type, paymentSourceId, paid, end, now });
  charge(world, premium, { amount: price, label, at: now });
  return premium;
}

/** The guest's membership from now on. The same kind is taken up again, and any other ends. */
export function putInPlace(
  world: World,
  user: User,
  terms: { type: MembershipKind; paymentSourceId: string | null; paid: Cents; end: Date; now: Date },
): Premium {
  const { type, paymentSourceId, paid, end, now } = terms;
  const running = runningOf(world, user.id);
  const former = latestOf(world, user.id, type);
  const latest = latestOf(world, user.id);
  if (latest && latest !== former && !isOver(latest)) {
    const endDatetimeUtc = latest === running ? now : latest.endDatetimeUtc;
    Object.assign(latest, { status: 'EXPIRED', autoRenewState: 'DISABLED', pausedAt: null, endDatetimeUtc });
  }

  const premium: Premium = {
    __typename: 'Premium',
    id: former?.id ?? nextId(world, 'premium'),
    userId: user.id,
    type,
    status: 'ACTIVE',
    autoRenewState: type === 'SUMMER' ? 'DISABLED' : 'ENABLED',
    startDatetimeUtc: running && running === former ? running.startDatetimeUtc : now,
    endDatetimeUtc: end,
    pausedAt: null,
    nextPauseFrom: former?.nextPauseFrom,
    paymentSourceId,
    price: { amount: prices[type].current, currencyCode: countries[user.country].currency },
    paid,
  };
  const premiums = premiumsOf(world);
  if (former) premiums.splice(premiums.indexOf(former), 1);
  premiums.push(premium);
  setBenefits(world, premium, true);
  return premium;
}
