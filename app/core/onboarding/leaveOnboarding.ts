import { StackActions } from '@react-navigation/native';
import { openHostHome } from '@/core/links/hostTargets';
import { openPlaces, type Place } from '@/core/navigation/places';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { viewOf } from '@/core/navigation/stackRules';
import { appStore } from '@/core/stores/appStore';
import { incompleteListingPromptStore } from './incompleteListingPromptStore';
import { navigateFromOnboarding } from './navigateFromOnboarding';
import { onboardingStore, type useOwnOnboarding } from './onboardingStore';
import { flowInFront } from './openStep';

/**
 * Leaves the steps of a listing. That leads to the tabs, unless they were opened over something that is not done yet.
 */
export function navigateOut() {
  leave(navigateFromOnboarding);
}

function leave(openTabs: () => void) {
  const steps = flowInFront().length;
  const beneath = RootNavigation.openRoutes().slice(0, -steps);
  const liesOnTabs = !!viewOf(beneath.slice(-1));
  const view = viewOf(beneath);
  if (view && !liesOnTabs) {
    // A host may have been doing something as a guest.
    appStore.getState().handleAppView(view);
    RootNavigation.dispatch(StackActions.pop(steps));
  } else {
    openTabs();
  }
  incompleteListingPromptStore.getState().reset();
}

/** For a button of these steps: pressed twice, it doesn't leave those beneath as well. */
export function navigateOutOf(steps: ReturnType<typeof useOwnOnboarding>) {
  if (steps === onboardingStore.inFront()) navigateOut();
}

/**
 * Like `navigateOut`, for somebody who has just listed a space. They are a host from now on, and what there is to do
 * next stands on their home tab.
 */
export function leaveForHostTabs() {
  appStore.getState().handleAppView('host');
  closeCoveredSteps();
  leave(openHostHome);
}

/** Nobody returns to the steps of a listing that is live, should some of them lie further down. */
function closeCoveredSteps() {
  const own = onboardingStore.inFront();
  const { listingId } = own.getState();
  const isDone = (place: Place) => {
    const other = onboardingStore.at(place);
    return other !== own && !!listingId && `${other.getState().listingId}` === `${listingId}`;
  };
  const done = openPlaces().flatMap(({ key, place }) => (isDone(place) ? [key] : []));
  if (done.length === 0) return;
  const routes = RootNavigation.openRoutes().filter(({ key }) => !done.includes(key));
  RootNavigation.reset({ index: routes.length - 1, routes } as never);
}

/** A step that the manage hub opened lies right on top of it. */
export function navigateBackToManage() {
  // Pressed twice, it still goes back one screen.
  if (RootNavigation.openRoutes().at(-1)?.name.startsWith('Onboarding_')) RootNavigation.goBack();
}
