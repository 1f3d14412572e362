import { delayWithValue } from '@/core/delay';
import { clientRef } from '@/core/graphql/clientRef';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useAuthStore } from '@/core/session/authStore';
import { refreshUser } from '@/core/session/refreshUser';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';

/** Loads the user and makes their home view the only route. On a rejection the caller clears `loading`. */
export async function handleAuthUser() {
  useAuthStore.getState().setLoading(true);
  if (clientRef.client) await refreshUser(clientRef.client);
  const { user } = userStore.getState();
  if (!user) throw new Error('Something went wrong.');

  const isHost = user.role === 'Host';
  appStore.getState().handleAppView(isHost ? 'host' : 'guest');
  const home = await delayWithValue(250, isHost ? ('HostView' as const) : ('GuestView' as const));
  RootNavigation.resetTo(home);
}
