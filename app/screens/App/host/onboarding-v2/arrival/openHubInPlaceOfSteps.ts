import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RouteName } from '@/core/navigation/routes';
import { whereabouts } from '@/core/navigation/whereabouts';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { appStore } from '@/core/stores/appStore';

/** The set-up is over: going back from the hub leads to the host's tabs, and not through the steps again. */
export function openHubInPlaceOfSteps(listingId: string) {
  appStore.getState().handleAppView('host');
  if (whereabouts.view() !== 'host') whereabouts.openHome('host');

  const steps = RootNavigation.openRoutes()
    .map(({ name }) => name as RouteName)
    .filter((name) => name.startsWith('Onboarding_'));
  whereabouts.returnFrom(steps, 'ManageListingScreenV2', { listingId });
  onboardingStore.getState().reset();
}
