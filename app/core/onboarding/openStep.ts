import { CommonActions, StackActions } from '@react-navigation/native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes, RouteName } from '@/core/navigation/routes';
import { byLink } from '@/core/navigation/stackRules';
import { whereabouts } from '@/core/navigation/whereabouts';
import { type AloneParams, isStep } from './goesOnWithListing';
import { onboardingStore } from './onboardingStore';

type StepName = Extract<RouteName, `Onboarding${string}`> | 'AllSet';

/** The open screens of the flow in front, bottom first. They lie on each other. */
export function flowInFront() {
  const store = onboardingStore.inFront();
  return RootNavigation.openRoutes().filter(({ key }) => onboardingStore.isSharedBy(store, key));
}

/** Whether one can return to this step without leaving the flow in front. */
export const isStepOpen = (name: StepName) => flowInFront().some((step) => step.name === name);

/**
 * Opens a step of the flow in front, or returns to it there. `navigate` would also return to a step of the listing that
 * lies beneath.
 */
export function openStep<Name extends StepName>(name: Name, params?: RootRoutes[Name]) {
  const open = isStepOpen(name) ? CommonActions.navigate : StackActions.push;
  RootNavigation.dispatch(open(name, params));
}

/** Whether the screen in front is a step of this listing, or else the very step of one that is yet to be created. */
function isBegun(name: StepName, listingId?: string | number) {
  const { listingId: current } = onboardingStore.getState();
  if (!listingId) return !current && whereabouts.isInFront(name);
  return `${current}` === `${listingId}` && isStep(RootNavigation.openRoutes().at(-1)?.name);
}

/**
 * Begins a flow of its own, on top of whatever is open. Only then is it true, and the flow's stores are empty: where a
 * step of this listing is in front, that one's flow goes on. In a second one, an answer could be saved over a newer one.
 */
export function beginWithStep<Name extends StepName>(
  name: Name,
  params?: RootRoutes[Name],
  listingId?: string | number,
  isFromLink = false,
) {
  if (isBegun(name, listingId)) {
    openStep(name, params);
    return false;
  }
  const alone: AloneParams = { isAlone: true };
  const push = StackActions.push(name, { ...(params as object | undefined), ...alone });
  RootNavigation.dispatch(isFromLink ? byLink(push) : push);
  return true;
}
