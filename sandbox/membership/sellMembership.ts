import { findCardProblem } from '../accounts/findCardProblem';
import { enter } from '../booking/ledger';
import { type Context, requireUser } from '../context';
import { areaState } from '../data/areaState';
import { type Cents, countries } from '../data/countries';
import type { User } from '../data/User';
import { nextId } from '../data/World';
import { type MembershipKind, periodEnd, prices } from './terms';

export interface PremiumInput {
  type: MembershipKind;
  paymentSourceId?: string | null;
  appleGooglePay?: boolean | null;
  expectedPriceCents?: Cents | null;
}

export interface Premium {
  __typename: 'Premium';
  id: number;
  userId: number;
  type: MembershipKind;
  status: 'ACTIVE' | 'EXPIRED';
  autoRenewState: 'DISABLED' | 'ENABLED';
  startDatetimeUtc: Date;
  endDatetimeUtc: Date;
  paymentSourceId: PremiumInput['paymentSourceId'];
  price: { amount: Cents; currencyCode: string };
}

/** Every membership ever sold, oldest first. */
export const premiumsOf = areaState((): Premium[] => []);

export const turnDown = (message: string) => ({ __typename: 'PurchasePremiumError', message });

/** Charges the card, and puts the new membership in the place of any that runs. */
export function sellMembership(input: PremiumInput, context: Context) {
  const { world } = context;
  const user = requireUser(context);
  const now = context.now();
  const problem = findPaymentProblem(user, input, now);
  if (problem) return turnDown(problem);

  for (const earlier of premiumsOf(world)) if (earlier.userId === user.id) earlier.status = 'EXPIRED';
  const { type, paymentSourceId } = input;
  const premium: Premium = {
    __typename: 'Premium',
    id: nextId(world, 'premium'),
    userId: user.id,
    type,
    status: 'ACTIVE',
    autoRenewState: type === 'SUMMER' ? 'DISABLED' : 'ENABLED',
    startDatetimeUtc: now,
    endDatetimeUtc: periodEnd(type, now),
    paymentSourceId,
    price: { amount: prices[type].current, currencyCode: countries[user.country].currency },
  };
  premiumsOf(world).push(premium);
  enter(world, {
    kind: 'charge',
    purpose: 'membership',
    amount: premium.price.amount,
    currency: premium.price.currencyCode,
    userId: user.id,
    bookingId: null,
    paidWith: paymentSourceId ?? '',
    at: now,
  });
  user.membership = { kind: type, active: true };
  return premium;
}

function findPaymentProblem(user: User, input: PremiumInput, now: Date): string | undefined {
  const cardId = input.appleGooglePay ? undefined : input.paymentSourceId;
  if (input.expectedPriceCents !== prices[input.type].current)
    return 'The price has changed. Please check it and try again.';
  return findCardProblem(user, cardId, now, 'a membership');
}
