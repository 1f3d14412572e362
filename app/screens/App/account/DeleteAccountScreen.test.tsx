import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { SegmentService } from '@/core/analytics/SegmentService';
import { PRIVACY_POLICY } from '@/core/constants';
import { delay } from '@/core/delay';
import { REGION_KEY } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { getAccessToken } from '@/core/session/accessToken';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { userStore } from '@/core/stores/userStore';
import { pressBackButton } from '@/platform/backButton';
import { storage } from '@/platform/storage';
import { DeleteAccountConfirmationScreen } from './DeleteAccountConfirmationScreen';
import { DeleteAccountScreen } from './DeleteAccountScreen';

const Stack = createNativeStackNavigator();
const Blank = () => null;
const forgotten = jest.spyOn(SegmentService, 'reset');

beforeEach(() => forgotten.mockClear());

const openDeletion = (options?: SandboxOptions) =>
  renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="DeleteAccountScreen" component={DeleteAccountScreen} />
      <Stack.Screen name="DeleteAccountConfirmationScreen" component={DeleteAccountConfirmationScreen} />
      <Stack.Screen name="WebViewComponent" component={Blank} />
      <Stack.Screen name="IntroScreen" component={Blank} />
    </Stack.Navigator>,
    { as: 'guest', ...options },
  );

const press = (name: string) => fireEventAsync.press(screen.getByRole('button', { name }));
const routes = () => RootNavigation.openRoutes().map(({ name }) => name);

async function deleteAccount() {
  const app = await openDeletion();
  await press('Confirm deletion');
  await screen.findByText('Your account has been deleted.');
  return app;
}

test.each([
  ['Okay', () => press('Okay')],
  ['the close control', () => press('Close')],
  ['the back button', () => act(async () => pressBackButton())],
])('after the deletion, %s signs out once and wipes all but the region', async (_way, acknowledge) => {
  await storage.setItem(REGION_KEY, 'US');
  await storage.setItem('search-store', '{}');
  const { marketplace } = await deleteAccount();

  await acknowledge();
  await acknowledge();
  expect(screen.getByRole('button', { name: 'Okay' })).toBeDisabled();
  expect(userStore.getState().user).not.toBeNull();

  await waitFor(() => expect(routes()).toEqual(['IntroScreen']));
  expect(await getAccessToken()).toBeUndefined();
  expect(await storage.getItem('search-store')).toBeNull();
  expect(await storage.getItem(REGION_KEY)).toBe('US');
  expect(forgotten).toHaveBeenCalledTimes(1);
  expect(marketplace.requests.at(-1)?.operationName).toBe('deleteUserAccount');
});

test('a refused request leaves the farewell standing, and losing the screen signs out', async () => {
  await deleteAccount();
  await act(() => refreshUserCache().then(() => delay(700)));
  expect(screen.getByText('Your account has been deleted.')).toBeOnTheScreen();

  await act(async () => RootNavigation.goBack());
  expect(routes()).toEqual(['IntroScreen']);
  expect(userStore.getState().user).toBeNull();
  expect(forgotten).toHaveBeenCalledTimes(1);
});

test.each(['Deletion was unsuccessful.', 'Success', 'You still have a payout on its way.'])(
  'the answer %j is a refusal',
  async (message) => {
    await openDeletion({ answers: { deleteUserAccount: { message } } });
    await press('Confirm deletion');

    expect(await screen.findByText(message)).toBeOnTheScreen();
    expect(routes()).toEqual(['DeleteAccountScreen']);
  },
);

test('a request that is lost is told, and can be made again', async () => {
  const { fetch } = await openDeletion();
  fetch.mockRejectedValueOnce(new Error('down'));
  await press('Confirm deletion');
  await screen.findByText('Network error');

  await press('Confirm deletion');
  await screen.findByText('Your account has been deleted.');
});

test('opens the privacy policy', async () => {
  await openDeletion();
  await fireEventAsync.press(screen.getByRole('link', { name: 'Privacy Policy.' }));
  expect(RootNavigation.openRoutes().at(-1)?.params).toEqual({
    url: PRIVACY_POLICY,
    testID: 'privacyPolicyTitle',
  });
});
