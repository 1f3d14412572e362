import { RoleEnum } from '@/core/enums/account';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';

/** Leaves the listing onboarding for the host's tabs. Somebody who leaves before becoming a host stays a guest. */
export function navigateFromOnboarding(navigation = RootNavigation) {
  const { appView, handleAppView } = appStore.getState();
  const isHost = appView === 'host' || userStore.getState().user?.role === RoleEnum.Host;
  const home = isHost ? 'HostView' : 'GuestView';
  handleAppView(isHost ? 'host' : 'guest');

  if (navigation.openRoutes().some(({ name }) => name === home)) navigation.navigate(home);
  else navigation.resetTo(home);
}
