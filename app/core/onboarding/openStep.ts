import { CommonActions, StackActions } from '@react-navigation/native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes, RouteName } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';
import type { AloneParams } from './goesOnWithListing';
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

/**
 * Begins a flow of its own, on top of whatever is open. Only then is it true, and the flow's stores are empty: a step
 * that is in front for this listing already is just handed the parameters.
 */
export function beginWithStep<Name extends StepName>(
  name: Name,
  params?: RootRoutes[Name],
  listingId?: string | number,
) {
  const isOpen = whereabouts.isInFront(name) && `${onboardingStore.getState().listingId}` === `${listingId}`;
  const alone: AloneParams = { isAlone: true };
  RootNavigation.dispatch(
    isOpen
      ? CommonActions.navigate(name, params)
      : StackActions.push(name, { ...(params as object | undefined), ...alone }),
  );
  return !isOpen;
}
