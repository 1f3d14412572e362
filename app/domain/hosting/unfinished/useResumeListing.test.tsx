/*
 * Checks on four host screens that picking an unfinished listing shows a loader while its steps
 * load, and that a late answer does not carry off a host who has gone elsewhere. The steps query
 * is stalled to open that gap, and a spy on `RootNavigation.reset` tells whether onboarding was
 * opened. The same pick is then repeated without the stall, to show that it does work for a host
 * who stays.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { appStore } from '@/core/stores/appStore';
import { HostAnalyticsScreen } from '@/screens/App/host/analytics/HostAnalyticsScreen';
import { Calendar } from '@/screens/App/host/calendar/Calendar';
import { EarningsScreenV2 } from '@/screens/App/host/earnings/EarningsScreenV2';
import { ManageListingScreenV2 } from '@/screens/App/host/manage-listing/hub/ManageListingScreenV2';
import { ListingStatus } from '../../../../sandbox/data/Listing';
import { listingById } from '../../../../sandbox/data/lookups';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * An empty screen, to come from and to leave for.
 */
const Elsewhere = () => null;

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/**
 * Opens the picker and then presses the listing's card. Each pattern is anchored at one end only,
 * so the rest of the label is free to vary.
 */
const pickUnfinished = async () => {
  await settleAfter(() => fireEvent.press(screen.getByRole('button', { name: /select another listing$/ })));
  await settleAfter(() => fireEvent.press(screen.getByRole('button', { name: /^Jasmine Terrace/ })));
};
/**
 * Finds the loader by its accessibility label.
 */
const isHeld = () => !!screen.queryByLabelText('Please wait');

// `ComponentType<never>` lets screens with different props share one table; the cast at the route
// undoes it.
test.each<[string, ComponentType<never>]>([
  ['calendar', Calendar],
  ['dashboard', HostAnalyticsScreen],
  ['hub', ManageListingScreenV2],
  ['earnings', EarningsScreenV2],
])(
  'the %s waits for an unfinished listing, which leaves alone a host who has followed a link meanwhile',
  async (_name, Screen) => {
    const { marketplace, navigation } = await renderWithApp(
      <Stack.Navigator {...stackDefaults} initialRouteName="Notifications">
        <Stack.Screen name="Notifications" component={Elsewhere} />
        <Stack.Screen
          name="CalendarScreen"
          component={Screen as ComponentType}
          initialParams={{ isTab: true }}
        />
        <Stack.Screen name="ConversationScreen" component={Elsewhere} />
      </Stack.Navigator>,
      { as: 'host' },
    );
    const { world, faults } = marketplace;
    // With the flag on, the greeting would take over and the steps would not be asked for.
    appStore.setState({ onboardingV2: false });
    // Makes listing 2 an unfinished one, before the screen is entered and loads it.
    Object.assign(listingById(world, 2), { status: ListingStatus.Waitlisted, onboardingPercent: 60 });
    await settleAfter(() => navigation.navigate('CalendarScreen'));
    // Stubbed, so an opening is counted without leaving the screen under test.
    const open = jest.spyOn(RootNavigation, 'reset').mockImplementation();

    faults.stall({ operation: 'listingOnboardingScreens' });
    await pickUnfinished();
    expect(isHeld()).toBe(true);
    // The query is still pending at this point, so the loader can only go because the screen has
    // lost its focus.
    await settleAfter(() => navigation.navigate('ConversationScreen', {} as never));
    expect(isHeld()).toBe(false);
    // Releases the stalled answer, which must now be dropped.
    await settleAfter(() => faults.clear());
    expect(open).not.toHaveBeenCalled();

    await settleAfter(() => navigation.goBack());
    await pickUnfinished();
    // One call in all: the second pick made it, and the first added none.
    expect(open).toHaveBeenCalledTimes(1);
    expect(isHeld()).toBe(false);
  },
);
