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

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'Date'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('whoever has begun a listing is asked about it before the next, also if it did not load', async () => {
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="HostView">{() => null}</Stack.Screen>
      <Stack.Screen name="ProfileScreen">{() => <ProfileManageListings isHost isHostView />}</Stack.Screen>
    </Stack.Navigator>,
    { as: 'host' },
  );
  const begun = { status: ListingStatus.Waitlisted, onboardingPercent: 40 };
  Object.assign(listingById(marketplace.world, 1), begun);
  marketplace.faults.fail({ operation: 'myPools' });
  await act(async () => navigation.navigate('ProfileScreen'));
  await settleSheets();
  const dispatch = jest.spyOn(RootNavigation, 'dispatch').mockImplementation(() => {});
  const listSpace = async () => {
    fireEvent.press(screen.getByRole('button', { name: /^List a new space/ }));
    await settleSheets();
  };

  await listSpace();
  screen.getByText(UNANSWERED);
  marketplace.faults.clear();
  await listSpace();
  screen.getByText(/^It looks like you have (an )?unfinished listing/);
  expect(dispatch).not.toHaveBeenCalled();
});
