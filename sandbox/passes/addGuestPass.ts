import type { GuestPass } from '../data/Pass';
import { DAY, shifted } from '../data/time';
import { nextId, type World } from '../data/World';

/** The app promises 30 days, and a renewal on the day after them. */
const MONTH_DAYS = 31;

export const monthFrom = (start: Date) => shifted(start, MONTH_DAYS * DAY);

type Purchase = Pick<GuestPass, 'guestId' | 'hoursLeft' | 'paid' | 'passId' | 'paymentSourceId' | 'start'> &
  Partial<GuestPass>;

export function addGuestPass(world: World, purchase: Purchase): GuestPass {
  const guestPass: GuestPass = {
    state: 'PAID',
    end: monthFrom(purchase.start),
    creditsUsed: 0,
    autoRenew: true,
    cancellation: null,
    createdAt: purchase.start,
    pastMonths: [],
    paidWith: purchase.paymentSourceId,
    ...purchase,
    id: purchase.id ?? nextId(world, 'guestPass'),
  };
  world.guestPasses.push(guestPass);
  return guestPass;
}
