/*
 * Decides between host and guest for somebody leaving the onboarding, stores that view, and then
 * opens its route.
 */
import { RoleEnum } from '@/core/enums/account';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { VIEW_ROUTES } from '@/core/navigation/stackRules';
import { whereabouts } from '@/core/navigation/whereabouts';
import { type AppView, appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';

/** Somebody who leaves before becoming a host stays a guest. */
export function viewAfterOnboarding(): AppView {
  // Either sign is enough: a user with the Host role gets the host view even while appView is
  // 'guest'.
  const isHost = appStore.getState().appView === 'host' || userStore.getState().user?.role === RoleEnum.Host;
  return isHost ? 'host' : 'guest';
}

/** Leaves the listing onboarding for the tabs. */
export function navigateFromOnboarding(navigation = RootNavigation) {
  const view = viewAfterOnboarding();
  appStore.getState().handleAppView(view);

  // Compared with the view in front, since the store already holds the new one.
  if (whereabouts.view() === view) navigation.navigate(VIEW_ROUTES[view]);
  else navigation.resetTo(VIEW_ROUTES[view]);
}
