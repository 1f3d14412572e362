/*
 * Builds a native stack of its own, with the availability hub listed first and the other settings
 * screens beside it. The route's parameters are read here for the way back and the animation, then
 * handed on to the hub as its initial parameters. Each screen is required inside getComponent, so
 * its module loads when the screen is first rendered and not with the stack.
 */
import { createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { IndependentStack } from '@/core/navigation/IndependentStack';
import type { RootRoutes } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { HubParams } from './AvailabilitySettings';
import type { AdvancedSettingsParams } from './advanced/AdvancedSettings';
import { useOnWayBack } from './useOnWayBack';

/**
 * These four routes take their parameter types from RootRoutes, which other modules extend by
 * declaration merging.
 */
type SettingsRoutes = Pick<
  RootRoutes,
  'GeneralSettings' | 'ListingStatus' | 'PauseListing' | 'UnlistListing'
> & {
  AvailabilitySettingsSelector: HubParams | undefined;
  AdvancedSettings: AdvancedSettingsParams | undefined;
};

const Stack = createNativeStackNavigator<SettingsRoutes>();

/** Opens the stack's screens from outside. */
export const settingsNavigation = createNavigationContainerRef<SettingsRoutes>();

/**
 * The availability settings of one listing as a stack of its own. Going back through the root navigator closes the
 * whole stack.
 */
export function SettingsStack({ route: { params } }: { route: { params?: HubParams } }) {
  useOnWayBack(params?.onNavigateBack);
  // The option is set on the navigator, so with a forwardScreen the whole stack goes without
  // transitions. It comes after the spread of the default screen options and therefore overrides
  // an animation set there.
  const animation = params?.forwardScreen ? 'none' : 'default';

  return (
    <IndependentStack stack={settingsNavigation}>
      <Stack.Navigator {...stackDefaults} screenOptions={{ ...stackDefaults.screenOptions, animation }}>
        <Stack.Screen
          name="AvailabilitySettingsSelector"
          getComponent={() => require('./AvailabilitySettings').AvailabilitySettings}
          initialParams={params}
        />
        <Stack.Screen
          name="GeneralSettings"
          getComponent={() => require('./general/GeneralSettings').GeneralSettings}
        />
        <Stack.Screen
          name="AdvancedSettings"
          getComponent={() => require('./advanced/AdvancedSettings').AdvancedSettings}
        />
        <Stack.Screen
          name="ListingStatus"
          getComponent={() => require('./listing-status/ListingStatus').ListingStatus}
        />
        <Stack.Screen name="PauseListing" getComponent={() => require('./pause/PauseListing').PauseListing} />
        <Stack.Screen
          name="UnlistListing"
          getComponent={() => require('./unlist/UnlistListing').UnlistListing}
        />
      </Stack.Navigator>
    </IndependentStack>
  );
}
