/*
 * Stack with the host's home screen and the profile on top of it, each loaded on first use.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { HostHomeRoutes } from '@/screens/App/navigation/HostHomeRoutes';

/**
 * Made once for the module, since a navigator created during a render would lose its state with
 * the next one.
 */
const Stack = createNativeStackNavigator<HostHomeRoutes>();

export function HostHomeStack() {
  // The profile alone overrides the default animation and slides in from the left. Its name and
  // the home screen's must match the keys in HostHomeRoutes, which type their parameters.
  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen
        name="HostHomeScreen"
        getComponent={() => require('@/screens/App/host/home/HostHomeScreen').HostHomeScreen}
      />
      <Stack.Screen
        name="ProfileScreen"
        getComponent={() => require('@/screens/App/profile/ProfileScreen').ProfileScreen}
        options={{ animation: 'slide_from_left' }}
      />
    </Stack.Navigator>
  );
}
