import { RoleEnum } from '@/core/enums/account';
import { getAccessToken } from '@/core/session/accessToken';
import { appSnapshot, appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { links } from '@/platform/links';
import { fetchIntroPictures } from '@/screens/App/auth/intro/fetchIntroPictures';
import { afterFirstScreen } from './afterFirstScreen';
import { insistOnScript } from './scriptStore';

/** What the first screen needs at once: the home's script for somebody who is signed in. The others when it is up. */
export async function fetchScriptsAhead() {
  const [token] = await Promise.all([getAccessToken(), appSnapshot.restored]);
  if (token) void insistOnScript(appStore.getState().appView === 'host' ? 'host-home' : 'guest-home');
  else fetchIntroPictures();

  // A link goes on from the first screen at once.
  if (!(await links.getInitialLink())) await afterFirstScreen;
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
