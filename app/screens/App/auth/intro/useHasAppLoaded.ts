import { useNavigation } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';

/** Whether the second script has brought the other routes. `useNavigationState` misses that change. */
export function useHasAppLoaded() {
  const navigation = useNavigation();
  return useSyncExternalStore(
    (notify) => navigation.addListener('state', notify),
    () => navigation.getState()?.routeNames.includes('Authentication') ?? false,
  );
}
