/*
 * Keeps which steps and seasonal reviews are done for each listing, and finds a host's listings
 * with steps still open. A step is completed if it was marked or if its own `isMet` holds, so
 * `stepsOf` joins the stored marks with the listing's present state. `beginToDos` replaces all
 * marks of a listing, while `mark` changes a single one.
 */
import { areaState } from '../data/areaState';
import { type Listing, ListingStatus } from '../data/Listing';
import { demoUser, listingsOfHost } from '../data/lookups';
import type { User } from '../data/User';
import type { World } from '../data/World';
import {
  type PostOnboardingStep,
  type PostOnboardingStepName,
  postOnboardingSteps,
} from './postOnboardingSteps';
import type { WakeupItemName } from './wakeupItems';

type ToDoName = PostOnboardingStepName | WakeupItemName;

/**
 * The order of the keys is the order in which `stepsOf` returns the steps.
 */
const STEP_NAMES = Object.keys(postOnboardingSteps) as PostOnboardingStepName[];

const LEFT_IN_HOT_TUB: ToDoName[] = ['Photos', 'Availability', 'GuestRules', 'Videos', 'Calendar'];
const REVIEWED_AT_POOL: ToDoName[] = ['ReviewGeneralAvailabilitySettings', 'ReviewNotificationSetting'];

/**
 * What hosts have marked as done, by listing. Whoever has hosted for long is through with all steps, new ones too: only
 * the demo hot tub has some left.
 */
const markedOf = areaState((world) => {
  const demoListings = listingsOfHost(world, demoUser(world, 'host').id);
  const [pool, hotTub] = (['pool', 'nivlo'] as const).map((kind) =>
    demoListings.find(({ type }) => type === kind),
  );
  // Each listing needs a Set of its own, or a mark on one would show on all.
  const marked = new Map(world.listings.map(({ id }) => [id, new Set<ToDoName>(STEP_NAMES)]));
  // Without such a demo listing, 0 is looked up, and the `?.` passes over a miss.
  for (const name of LEFT_IN_HOT_TUB) marked.get(hotTub?.id ?? 0)?.delete(name);
  for (const name of REVIEWED_AT_POOL) marked.get(pool?.id ?? 0)?.add(name);
  return marked;
});

export const isMarked = (world: World, { id }: Listing, name: ToDoName) =>
  markedOf(world).get(id)?.has(name) ?? false;

export function mark(world: World, { id }: Listing, name: ToDoName, isDone = true): void {
  // A listing added after this state was built may have no Set yet. The new one has to be stored
  // below, or the mark would be lost.
  const marked = markedOf(world).get(id) ?? new Set();
  marked[isDone ? 'add' : 'delete'](name);
  markedOf(world).set(id, marked);
}

/** For a listing that has just gone online. What its host was asked on the way there is done. */
export const beginToDos = (world: World, { id }: Listing, asked: readonly PostOnboardingStepName[] = []) =>
  void markedOf(world).set(id, new Set(asked));

/**
 * Taking a mark away does not reopen a step whose `isMet` holds.
 */
export const stepsOf = (world: World, listing: Listing) =>
  STEP_NAMES.map((name) => ({ name, ...(postOnboardingSteps[name] as PostOnboardingStep) }))
    .filter(({ suits }) => suits?.(listing) ?? true)
    .map((step) => ({
      ...step,
      isCompleted: isMarked(world, listing, step.name) || (step.isMet?.(listing, world) ?? false),
    }));

/**
 * Also true when no step suits the listing.
 */
export const isThroughSteps = (world: World, listing: Listing) =>
  stepsOf(world, listing).every(({ isCompleted }) => isCompleted);

const WITH_TO_DOS: ListingStatus[] = [
  ListingStatus.Live,
  ListingStatus.AwaitingApproval,
  ListingStatus.Paused,
];

export const listingsWithOpenSteps = (world: World, host: User) =>
  listingsOfHost(world, host.id).filter(
    (listing) => WITH_TO_DOS.includes(listing.status) && !isThroughSteps(world, listing),
  );
