import { RoleEnum } from '@/core/enums/account';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { VIEW_ROUTES } from '@/core/navigation/stackRules';
import { whereabouts } from '@/core/navigation/whereabouts';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';

/** Leaves the listing onboarding for the host's tabs. Somebody who leaves before becoming a host stays a guest. */
export function navigateFromOnboarding(navigation = RootNavigation) {
  const { appView, handleAppView } = appStore.getState();
  const isHost = appView === 'host' || userStore.getState().user?.role === RoleEnum.Host;
  const view = isHost ? 'host' : 'guest';
  handleAppView(view);

  if (whereabouts.view() === view) navigation.navigate(VIEW_ROUTES[view]);
  else navigation.resetTo(VIEW_ROUTES[view]);
}
