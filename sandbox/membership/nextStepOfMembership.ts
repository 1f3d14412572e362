/*
 * Works out when time next changes a membership and which function does it, without changing
 * anything until take is called.
 */
import type { World } from '../data/World';
import { continueMembership, endMembership } from './moveMembership';
import { isOver, isRenewing, type Premium, runningOf, setBenefits } from './Premium';
import { pauseEnd } from './terms';

/** The next thing that time alone does to a membership. */
export function nextStepOfMembership(world: World, premium: Premium) {
  const { status, pausedAt, endDatetimeUtc: end } = premium;
  if (isOver(premium) || status === 'PAYMENT_FAILED') return undefined;
  // A pause has two steps: benefits go when the paid time ends, and once it no longer runs, the
  // next step is its renewal on 1 May.
  if (pausedAt) {
    return runningOf(world, premium.userId) === premium
      ? { at: end, take: () => setBenefits(world, premium, false) }
      : { at: pauseEnd(pausedAt), take: (at: Date) => continueMembership(world, premium, at) };
  }
  const take = isRenewing(premium) ? continueMembership : endMembership;
  return { at: end, take: (at: Date) => take(world, premium, at) };
}
