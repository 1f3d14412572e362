/*
 * Listens to the app's state while the calling component is mounted, and reloads a signed-in user
 * at the first "active" that follows a "background".
 */
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useApolloClient } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { userStore } from '@/core/stores/userStore';
import { refreshUser } from './refreshUser';

/** Refreshes the user and the badge each time the app comes back from the background. */
export function useClearAppBadge() {
  const client = useApolloClient();

  useEffect(() => {
    let wasInBackground = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') wasInBackground = true;
      // The flag is cleared only below this line, so a return without a user keeps it, and a later
      // "active" can still refresh.
      if (state !== 'active' || !wasInBackground || !userStore.getState().user?.id) return;
      wasInBackground = false;
      refreshUser(client, ownErrors).catch(() => {});
    });
    return () => subscription.remove();
  }, [client]);
}
