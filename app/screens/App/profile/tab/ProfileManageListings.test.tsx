/*
 * Checks what a press on the row for a new listing does when the host's listings cannot be loaded.
 * The helper renders the section in a stack, makes the myPools operation fail and returns the
 * means to press the row. A spy replaces RootNavigation.dispatch, so a call to it shows that the
 * way to a new listing was taken.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { UNANSWERED } from '@/core/toast/tellRefusal';
import { ListingStatus } from '../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../sandbox/data/lookups';
import { ProfileManageListings } from './ProfileManageListings';

const Stack = createNativeStackNavigator<RootStackParamList>();

// The microtask and tick queues stay real, so code that waits on them goes on without the clock
// being advanced.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'Date'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** As whom the host's listings do not load. */
async function open(as: 'host' | 'guest', failure: { status?: number }) {
  const isHost = as === 'host';
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="HostView">{() => null}</Stack.Screen>
      <Stack.Screen name="ProfileScreen">
        {() => <ProfileManageListings isHost={isHost} isHostView={isHost} />}
      </Stack.Screen>
    </Stack.Navigator>,
    { as },
  );
  // The fault is set while HostView, the first screen of the stack, is still open, so the section
  // already meets it on its first load.
  marketplace.faults.fail({ operation: 'myPools', ...failure });
  await act(async () => navigation.navigate('ProfileScreen'));
  await settleSheets();
  return {
    marketplace,
    dispatch: jest.spyOn(RootNavigation, 'dispatch').mockImplementation(() => {}),
    async listSpace() {
      // The pattern fits both titles of the row, "List a new space" and "List your space".
      fireEvent.press(screen.getByRole('button', { name: /^List (a new|your) space/ }));
      await settleSheets();
    },
  };
}

test.each([
  ['did not load', { status: 500 }],
  ['was refused', {}],
])('whoever has begun a listing is asked about it before the next, also if it %s', async (_, failure) => {
  const { marketplace, dispatch, listSpace } = await open('host', failure);
  const begun = { status: ListingStatus.Waitlisted, onboardingPercent: 40 };
  Object.assign(listingById(marketplace.world, 1), begun);

  await listSpace();
  screen.getByText(UNANSWERED);
  // With the fault gone, the second press gets the list and finds the listing that the first press
  // could not know of.
  marketplace.faults.clear();
  await listSpace();
  screen.getByText(/^It looks like you have (an )?unfinished listing/);
  expect(dispatch).not.toHaveBeenCalled();
});

// The failure has no status, which makes it a refusal. For somebody who is no host that counts as
// having no listings, so the first press already leads on.
test('whoever has none can list their first space, also if the server refuses a list of them', async () => {
  const { dispatch, listSpace } = await open('guest', {});
  await listSpace();
  expect(dispatch).toHaveBeenCalledTimes(1);
});
