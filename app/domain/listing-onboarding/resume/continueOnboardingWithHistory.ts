import type { HostAdditionalPoolDetailsEnteredEnteredFrom } from '@/core/analytics/plan/enums';
import type { ListingType } from '@/core/enums/listing';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { type Routes, viewOf, withView } from '@/core/navigation/stackRules';
import { type AloneParams, isStep } from '@/core/onboarding/goesOnWithListing';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';
import { viewAfterOnboarding } from '@/core/onboarding/navigateFromOnboarding';
import {
  findResumeIndex,
  type OnboardingScreenEntry,
  onboardingStore,
} from '@/core/onboarding/onboardingStore';
import { flowInFront } from '@/core/onboarding/openStep';
import { appStore } from '@/core/stores/appStore';
import { isPool } from '@/domain/listing-onboarding/isPool';
import { isKnownStep } from '@/domain/listing-onboarding/steps/openNextStep';

/** Only a pool is asked for its own kind. */
const firstQuestions = (type?: ListingType | null) =>
  isPool(type) ? (['V2_ListingType', 'V2_ListingSubType'] as const) : (['V2_ListingType'] as const);

/** For the first step: those of another space may lie beneath. */
const ALONE: AloneParams = { isAlone: true };

/** What stays open. The greeting, or whatever step the host has come from, gives way to the listing's own steps. */
function findBeneath(listingId: string | number): Routes {
  const open = RootNavigation.openRoutes();
  const { listingId: current = listingId } = onboardingStore.getState();
  const givesWay = isStep(open.at(-1)?.name) && `${current}` === `${listingId}`;
  const beneath = givesWay ? open.slice(0, -flowInFront().length) : open;
  const isBusy = !!viewOf(beneath) && !viewOf(beneath.slice(-1));
  // A host's links open on the host's tabs, and would close the steps with those of a guest.
  return isBusy ? beneath : withView(beneath, viewAfterOnboarding());
}

/**
 * Resumes a listing's onboarding on top of what is open. The steps that are done lie beneath the one to do
 * next, so that the host can go back through them. A step that this app is too old for leads to the host's tabs.
 * False, and no screen moves, where nothing is left to do.
 */
export function continueOnboardingWithHistory(
  steps: OnboardingScreenEntry[] | null | undefined,
  listingId: string | number,
  listingType: ListingType | null | undefined,
  enteredFrom: HostAdditionalPoolDetailsEnteredEnteredFrom,
): boolean {
  const path = steps ?? [];
  const index = findResumeIndex(path);
  const next = path[index];
  if (!next) return false;
  if (!isKnownStep(next.onboardingScreen.name)) {
    navigateOut();
    return true;
  }

  const done = path.slice(0, index).filter(({ isCompleted }) => isCompleted);
  const routes = [...done, next]
    .map(({ onboardingScreen }) => onboardingScreen.name)
    .filter(isKnownStep)
    .flatMap((name) => (name === OnboardingScreenName.V2_ListingSubType ? firstQuestions(listingType) : name))
    .map((name, place) => ({ name: `Onboarding_${name}`, params: place === 0 ? ALONE : undefined }));
  const beneath = findBeneath(listingId);
  appStore.getState().handleAppView(viewOf(beneath) ?? 'guest');
  const stack = [...beneath, ...routes];
  RootNavigation.reset({ index: stack.length - 1, routes: stack } as never);
  onboardingStore.getState().restoreOnboarding(listingId, listingType ?? undefined, path, enteredFrom, index);
  return true;
}
