import { refuse } from '../context';
import { areaState } from '../data/areaState';
import { isDraft, type Listing, ListingStatus, stillsOf } from '../data/Listing';
import { userById } from '../data/lookups';
import type { World } from '../data/World';
import { beginToDos } from '../hosting/toDos';
import { startingPrice } from '../pricing/rates';
import { findUnpriced, fitPriceList } from '../pricing/savePrices';
import { beginBranding } from './branding';
import { firstSteps } from './firstSteps';
import { secondSteps } from './secondSteps';
import type { Words } from './words';

export interface Wish {
  onboardingV2?: boolean | null;
  /** The first generation leaves these two out unless they are asked for. */
  requestAvailabilityScreen?: boolean | null;
  requestVerificationScreen?: boolean | null;
}

export interface Step extends Words {
  name: string;
  /** From 1, without gaps. */
  order: number;
}

/** Those that open a phase. The app completes only the step behind them. */
const INTROS = ['V2_SpaceShowcaseIntro', 'V2_BookingSetupIntro'];
const PUBLISHING = ['StartDate', 'V2_ReadyToGoLive'];
/** It only celebrates, so a listing is finished without it. */
const CELEBRATION = 'V2_YouAreLive';
export const leastPhotos = ({ onboardingV2 }: Wish) => (onboardingV2 ? 5 : 1);

export function stepsFor(wish: Wish): Step[] {
  const leftOut = [
    !wish.onboardingV2 && !wish.requestAvailabilityScreen && 'Availability',
    !wish.onboardingV2 && !wish.requestVerificationScreen && 'Verification',
  ];
  return Object.entries<Words>(wish.onboardingV2 ? secondSteps : firstSteps)
    .filter(([name]) => !leftOut.includes(name))
    .map(([name, words], index) => ({ name, order: index + 1, ...words }));
}

/** The names of the steps that drafts have done, by listing. */
const doneOf = areaState((): Map<number, Set<string>> => new Map());

/** A draft has got as far as its percentage says. */
function doneIn(world: World, listing: Listing): Set<string> {
  const known = doneOf(world).get(listing.id);
  if (known) return known;
  const done = [true, false].flatMap((onboardingV2) => {
    const steps = stepsFor({
      onboardingV2,
      requestAvailabilityScreen: true,
      requestVerificationScreen: true,
    });
    const count = isDraft(listing)
      ? Math.floor((steps.length * listing.onboardingPercent) / 100)
      : steps.length;
    return steps.slice(0, count).map(({ name }) => name);
  });
  const seeded = new Set(done);
  doneOf(world).set(listing.id, seeded);
  return seeded;
}

/** In the steps of both generations. */
const PRICE_LISTS = ['Price', 'V2_FullPriceList'];

/**
 * Whoever has listed a space in one generation has nothing to do in the other. A draft's price list is open again
 * once it lacks a price.
 */
export function isDone(world: World, listing: Listing, { name }: Pick<Step, 'name'>): boolean {
  if (!isDraft(listing) && name !== CELEBRATION) return true;
  // Only pools have something to answer there.
  if (name === 'V2_ListingSubType' && listing.type !== 'pool') return true;
  const isOpenAgain = PRICE_LISTS.includes(name) && findUnpriced(listing).length > 0;
  return doneIn(world, listing).has(name) && !isOpenAgain;
}

/** What its host has answered there no longer holds. */
export function reopenSteps(world: World, listing: Listing, names: readonly string[]): void {
  const done = doneIn(world, listing);
  for (const name of names) done.delete(name);
}

function publish(world: World, listing: Listing, earlier: Step[], wish: Wish): void {
  if (earlier.some((step) => !isDone(world, listing, step)))
    refuse('There is still a step to do before your listing can go live.');
  const missing = findMissing(listing, leastPhotos(wish));
  if (missing) refuse(missing);
  fitPriceList(listing);
  listing.status = ListingStatus.Live;
  // The second generation publishes at once, whatever day was chosen in the first.
  if (wish.onboardingV2) listing.availability.pause = null;
  userById(world, listing.hostId).isHost = true;
  beginToDos(world, listing, wish.onboardingV2 ? ['Availability', 'GuestRules'] : undefined);
}

/** Marks a step as done. The last one before the celebration also puts the listing online. */
export function completeStep(world: World, listing: Listing, name: string, asked: Wish, now: Date): void {
  // A link can open a step of the generation that the app doesn't show.
  const wish = { ...asked, onboardingV2: Object.hasOwn(secondSteps, name) };
  const steps = stepsFor(wish);
  const index = steps.findIndex((step) => step.name === name);
  const step = steps[index] ?? refuse("We couldn't find this step.");
  if (step.name === 'V2_RestroomAccess' && !listing.arrival.restroom)
    refuse('Please choose one. If there is no restroom, guests like to know that, too.');
  if (PUBLISHING.includes(step.name) && isDraft(listing))
    publish(world, listing, steps.slice(0, index), wish);

  if (step.name === 'V2_AddPhotos') beginBranding(world, listing, now);

  const done = doneIn(world, listing).add(step.name);
  const before = steps[index - 1];
  if (before && INTROS.includes(before.name)) done.add(before.name);
  const count = steps.filter((each) => isDone(world, listing, each)).length;
  listing.onboardingPercent = isDraft(listing) ? Math.round((100 * count) / steps.length) : 100;
}

/** What a listing still lacks before guests may see it, in words for its host. */
function findMissing(listing: Listing, leastPhotos: number): string | undefined {
  const photos = leastPhotos - stillsOf(listing).length;
  if (!listing.address.city) return 'Please tell us where your listing is before you go live.';
  if (photos > 0) return `Please add ${photos} more ${photos === 1 ? 'photo' : 'photos'} before you go live.`;
  if (!listing.title.trim()) return 'Please give your listing a title before you go live.';
  if (listing.maxGuests < 1) return 'Please say how many guests you can host before you go live.';
  if (startingPrice(listing.pricing) < 1) return 'Please set a price before you go live.';
  return undefined;
}
