/*
 * Keeps track of the one search boost that a listing gets, and tells whether it can be used, is
 * running or is over. The date set by `boost` decides everything after that; before it, the
 * listing must be live and meet the prerequisites.
 */
import { areaState } from '../data/areaState';
import { isLive, type Listing } from '../data/Listing';
import { DAY, shifted } from '../data/time';
import type { World } from '../data/World';
import {
  type PostOnboardingStep,
  type PostOnboardingStepName,
  postOnboardingSteps,
} from './postOnboardingSteps';

const BOOST_DAYS = 14;

/** When each listing was boosted. It is once for each. */
const boostsOf = areaState(() => new Map<number, Date>());

/** What makes the visits worth it that a boost brings. */
const PRE_REQS: PostOnboardingStepName[] = ['Photos', 'Description', 'Amenities', 'Access'];

export const boostPreReqs = (world: World, listing: Listing) =>
  PRE_REQS.map((name) => {
    // A step without an `isMet` cannot be checked and counts as completed.
    const { title, description, isMet }: PostOnboardingStep = postOnboardingSteps[name];
    return { name: title, description, completed: isMet?.(listing, world) ?? true };
  });

export function boostStatus(world: World, listing: Listing, now: Date) {
  const usedAt = boostsOf(world).get(listing.id);
  // Once used, the prerequisites no longer matter.
  if (usedAt) return isBoosted(world, listing, now) ? 'in_use' : 'used';
  const isReady = isLive(listing) && boostPreReqs(world, listing).every(({ completed }) => completed);
  return isReady ? 'available' : 'not_available';
}

export const boostedAt = (world: World, { id }: Listing) => boostsOf(world).get(id);

export function isBoosted(world: World, { id }: Listing, now: Date): boolean {
  const usedAt = boostsOf(world).get(id);
  // The end is exclusive: boosted on May 1 at 10:00, it is over on May 15 at 10:00.
  return !!usedAt && now < shifted(usedAt, BOOST_DAYS * DAY);
}

export const boost = (world: World, { id }: Listing, now: Date) => void boostsOf(world).set(id, now);
