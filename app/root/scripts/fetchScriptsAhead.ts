import { getAccessToken } from '@/core/credentials/accessToken';
import { RoleEnum } from '@/core/enums/account';
import { appSnapshot, appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { afterFirstScreen } from './afterFirstScreen';
import { insistOnScript } from './scriptStore';

/** The home's script at once for somebody who is signed in; the other screens when the first one is up. */
export async function fetchScriptsAhead() {
  const [token] = await Promise.all([getAccessToken(), appSnapshot.restored]);
  if (token) void insistOnScript(appStore.getState().appView === 'host' ? 'host-home' : 'guest-home');

  await afterFirstScreen;
  await insistOnScript('guest');

  // Anybody else fetches the host's screens by opening one.
  const fetchForHost = () => {
    if (userStore.getState().user?.role === RoleEnum.Host || appStore.getState().appView === 'host')
      void insistOnScript('host');
  };
  fetchForHost();
  userStore.subscribe(fetchForHost);
  appStore.subscribe(fetchForHost);
}
