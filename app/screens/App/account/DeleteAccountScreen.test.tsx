/*
 * Runs the deletion from the confirm button to the signed-out app, against a sandbox server whose
 * answers can be replaced, cut off or lost. Both real screens sit in one navigator, while the web
 * view and the intro are blank because only their routes matter. Timers are faked, so the tests
 * step over the double-tap guard and the delay before the sign-out by hand. Besides the normal
 * course they cover refusals, lost connections and what remains in storage afterwards.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEventAsync, screen } from '@testing-library/react-native';
import { PRIVACY_POLICY } from '@/core/constants';
import { REGION_KEY } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { getAccessToken } from '@/core/session/accessToken';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { searchStore } from '@/core/stores/searchStore';
import { sheetsStore } from '@/core/stores/sheetsStore';
import { userStore } from '@/core/stores/userStore';
import { markPromotionUnlockedSheetPending } from '@/domain/referrals/promotionUnlockedSheet';
import { pressBackButton } from '@/platform/backButton';
import { storage } from '@/platform/storage';
import { DeleteAccountConfirmationScreen } from './DeleteAccountConfirmationScreen';
import { DeleteAccountScreen } from './DeleteAccountScreen';

const Stack = createNativeStackNavigator();
const Blank = () => null;

beforeEach(() => {
  // Microtasks and `nextTick` stay real, so promises can still settle while the timers stand
  // still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
});

afterEach(() => jest.useRealTimers());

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
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const routes = () => RootNavigation.openRoutes().map(({ name }) => name);

async function readAndConfirm() {
  // The guard around the button ignores presses just after the screen has opened, so a full second
  // goes by first.
  await pass(1000);
  await press('Confirm deletion');
}

async function deleteAccount() {
  const app = await openDeletion();
  await readAndConfirm();
  await screen.findByText('Your account has been deleted.');
  return app;
}

test.each([
  ['Okay', () => press('Okay')],
  ['the close control', () => press('Close')],
  ['the back button', () => act(async () => pressBackButton())],
])('after the deletion, %s signs out once and wipes all but the region', async (_way, acknowledge) => {
  await storage.setItem(REGION_KEY, 'US');
  // Stands for the personal data that the wipe has to remove, next to the region, which has to
  // survive it.
  await storage.setItem('search-store', '{}');
  const { marketplace } = await deleteAccount();

  await acknowledge();
  // The second go must neither sign out twice nor put the sign-out off.
  await acknowledge();
  expect(screen.getByRole('button', { name: 'Okay' })).toBeDisabled();
  // Acknowledging alone does not sign out: the user is still there until the second has passed.
  expect(userStore.getState().user).not.toBeNull();

  await pass(1000);
  expect(routes()).toEqual(['IntroScreen']);
  expect(await getAccessToken()).toBeUndefined();
  expect(await storage.getItem('search-store')).toBeNull();
  expect(await storage.getItem(REGION_KEY)).toBe('US');
  // The deletion is still the last request, so neither the farewell nor the sign-out has asked the
  // server for anything.
  expect(marketplace.requests.at(-1)?.operationName).toBe('deleteUserAccount');
});

test('the second half of the double tap that opened the screen deletes nothing', async () => {
  const { marketplace } = await openDeletion();
  await pass(300);
  await press('Confirm deletion');
  // The extra second shows that the early press was dropped and not merely held back.
  await pass(1000);

  expect(marketplace.requests.map(({ operationName }) => operationName)).not.toContain('deleteUserAccount');
});

test('no store writes anything of the person back after the wipe', async () => {
  await deleteAccount();
  // These writes happen after the deletion but before the sign-out, while the user is still in the
  // store.
  searchStore.getState().pushRecentSearches('12 Private Lane');
  sheetsStore.getState().pushFirstTimeSheet({ name: 'private-card', isDismissed: true });
  await markPromotionUnlockedSheetPending(userStore.getState().user?.id ?? '', 'private-booking');
  await press('Okay');
  // Long enough for the sign-out after one second and for writes that trail behind it.
  await pass(2000);
  expect((await storage.getAllKeys()).filter((key) => key !== REGION_KEY)).toEqual([]);

  // A harmless change makes each store write itself again. Anything private that had stayed in
  // memory would come back to storage with it.
  searchStore.getState().setAllInPricing(true);
  sheetsStore.getState().setShowAbandonCartPrompt(true);
  expect(await storage.getItem('search-store')).not.toMatch(/private/i);
  expect(await storage.getItem('sheets-store')).not.toMatch(/private/i);
});

test('a refused request leaves the farewell standing, and losing the screen signs out', async () => {
  await deleteAccount();
  // The server refuses this request because the account is gone. The 700 ms stay below the delay,
  // and nobody has pressed "Okay", so the farewell must still be there.
  await act(async () => void refreshUserCache());
  await pass(700);
  expect(screen.getByText('Your account has been deleted.')).toBeOnTheScreen();

  // Going back takes the screen away without an acknowledgement, and the sign-out follows without
  // the delay.
  await act(async () => RootNavigation.goBack());
  expect(routes()).toEqual(['IntroScreen']);
  expect(userStore.getState().user).toBeNull();
});

// The first contains "success" only inside a longer word, the second has a capital S, and the
// third lacks the word. None of them passes the check for a deletion.
test.each(['Deletion was unsuccessful.', 'Success', 'You still have a payout on its way.'])(
  'the answer %j is a refusal',
  async (message) => {
    await openDeletion({ answers: { deleteUserAccount: { message } } });
    await readAndConfirm();

    expect(await screen.findByText(message)).toBeOnTheScreen();
    expect(routes()).toEqual(['DeleteAccountScreen']);
  },
);

test('a request that is lost is told, and can be made again', async () => {
  const { marketplace } = await openDeletion();
  // The account still stands after this cut, so the look at it succeeds, the connection error is
  // shown and a second press can delete.
  marketplace.faults.cut({ operation: 'deleteUserAccount', times: 1 });
  await readAndConfirm();
  await screen.findByText('Network error');

  await press('Confirm deletion');
  await screen.findByText('Your account has been deleted.');
});

test.each([
  ['at once', 0],
  // As often as the client asks by itself.
  ['at the next try', 4],
])('a deletion whose answer is lost is found out %s', async (_when, lostLooks) => {
  const { marketplace } = await openDeletion();
  // Here the server does delete the account and only its answer goes missing, unlike with the cut
  // above.
  marketplace.faults.lose({ operation: 'deleteUserAccount', times: 1, hangUp: true });
  // With 0, the first look is refused and proves the deletion. With 4, all looks of the first
  // press fail and the outcome stays unknown; the second press is refused by the server, looks
  // again and finds the account gone.
  marketplace.faults.cut({ operation: 'getMe', times: lostLooks });
  await readAndConfirm();
  if (lostLooks) {
    await screen.findByText(/cannot tell yet whether your account is deleted/);
    await press('Confirm deletion');
  }

  await screen.findByText('Your account has been deleted.');
  await pass(1000);
  // The pause begun at the lost answer has to last through the farewell and the sign-out for this
  // to hold.
  expect(screen.queryByText(/Session expired/)).toBeNull();
});

test('opens the privacy policy', async () => {
  await openDeletion();
  await fireEventAsync.press(screen.getByRole('link', { name: 'Privacy Policy.' }));
  expect(RootNavigation.openRoutes().at(-1)?.params).toEqual({
    url: PRIVACY_POLICY,
    testID: 'privacyPolicyTitle',
  });
});
