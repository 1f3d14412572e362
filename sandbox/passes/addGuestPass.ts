/*
 * Adds a bought pass to the world, with defaults for what the purchase leaves out.
 */
import type { GuestPass } from '../data/Pass';
import { nextId, type World } from '../data/World';
import { listingOfPass } from './heldPasses';
import { monthEnd } from './passSeason';

type Purchase = Pick<GuestPass, 'guestId' | 'hoursLeft' | 'paid' | 'passId' | 'paymentSourceId' | 'start'> &
  Partial<GuestPass>;

export function addGuestPass(world: World, purchase: Purchase): GuestPass {
  // The purchase is spread after the defaults, so its own values win. `id` follows it, or an
  // undefined one would replace the new id.
  const guestPass: GuestPass = {
    state: 'PAID',
    end: monthEnd(listingOfPass(world, purchase), purchase.start),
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
