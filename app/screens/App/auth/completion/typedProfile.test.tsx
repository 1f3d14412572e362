/*
 * Checks how long text typed into the profile form outlives the screen, using a real stack
 * navigator and a sandbox account. It survives closing, going back and a refresh of the user, but
 * ends with a successful save, a sign-out or an abandoned sign-up, after which the account's own
 * values show again. Each test leaves the form in one way, has it opened anew and compares the
 * fields or the store.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, fireEventAsync, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { setAccessToken } from '@/core/session/accessToken';
import { useAuthStore } from '@/core/session/authStore';
import { handleLogout } from '@/core/session/handleLogout';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { AuthenticationScreen } from '@/screens/App/auth/AuthenticationScreen';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import { EditPublicInfoContainer } from '@/screens/App/profile/public/EditPublicInfoContainer';
import { demoUser } from '../../../../../sandbox/data/lookups';

const Stack = createNativeStackNavigator();
const Blank = () => null;

function Listing() {
  const { onNeedsAuthOrCompletion } = useNeedsAuth();
  return <Text onPress={() => onNeedsAuthOrCompletion()}>Book</Text>;
}

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterAll(() => jest.useRealTimers());

const settle = () => act(() => jest.advanceTimersByTimeAsync(600));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const goBack = () => act(() => RootNavigation.goBack());
/**
 * The values come back in a fixed order: first name, last name, bio.
 */
const readForm = () =>
  ['First name', 'Last name', 'Bio'].map((label) => screen.getByLabelText(label).props.value);

async function press(name: string) {
  await fireEventAsync.press(screen.getByRole('button', { name }));
  await settle();
}

async function book() {
  // Finds "Book" even when the listing counts as hidden, as it can beneath another screen.
  fireEvent.press(screen.getByText('Book', { includeHiddenElements: true }));
  await settle();
}

/** On the page of a listing, with an account that lacks a picture. */
async function openListing(as?: 'guest') {
  const { marketplace } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="Listing" component={Listing} />
      <Stack.Screen name="Authentication" component={AuthenticationScreen} />
      <Stack.Screen name="EditPublicInfo" component={EditPublicInfoContainer} />
      <Stack.Screen name="IntroScreen" component={Blank} />
    </Stack.Navigator>,
    { as },
  );
  const user = demoUser(marketplace.world, 'guest');
  // Changes the sandbox's own user before the refresh below, so the app loads an account without a
  // picture and "Book" leads to the form.
  Object.assign(user, { avatarPath: null, bio: 'Swims.' });
  if (as) await act(refreshUserCache);
  return { marketplace, user };
}

async function saveInEditor() {
  // The form is left first, so the editor saves without the typed text having been sent.
  goBack();
  await act(async () => RootNavigation.navigate('EditPublicInfo'));
  await press('Save');
}

async function saveWithoutPicture() {
  // The account has no picture, so "Continue" would stop at the missing field if the key were
  // still required.
  act(() => useAuthStore.getState().setUserKeysRequired([]));
  await press('Continue');
}

// Each row gives a way to leave, then the last name and bio expected afterwards. After the form's
// own save, "Reef" comes from the account; after the editor's save it was never sent, so "Alvarez"
// returns.
test.each([
  ['stays when it is closed', () => press('Close'), 'Reef', 'Swims at dawn.'],
  ['stays when the back button leaves it', goBack, 'Reef', 'Swims at dawn.'],
  ['ends with its save', saveWithoutPicture, 'Reef', 'Swims at noon.'],
  ['ends with a save in the editor', saveInEditor, 'Alvarez', 'Swims at noon.'],
])('what was typed into the profile form %s', async (_case, leave, lastname, bio) => {
  const { user } = await openListing('guest');
  await book();
  type('Last name', 'Reef');
  type('Bio', 'Swims at dawn.');
  await leave();

  // On another phone.
  Object.assign(user, { firstName: 'May', bio: 'Swims at noon.' });
  // The first name was never typed, so "May" shows in each case. The newer bio shows only where
  // the typed one has ended.
  await act(refreshUserCache);
  await book();
  expect(readForm()).toEqual(['May', lastname, bio]);
});

test.each([
  ['is refused does not come back', { message: 'This picture is too large.' }, null],
  ['the server could not take comes back', { status: 503 }, 'data:image/png;base64,'],
])('a picture that %s', async (_case, failure, picture) => {
  const { marketplace } = await openListing('guest');
  await book();
  type('Bio', 'Swims at dawn.');
  // Puts the picture in the store directly, in place of choosing one on the screen.
  act(() => useAuthStore.getState().typeProfile({ img_url: 'data:image/png;base64,' }));
  marketplace.faults.fail({ operation: 'createProfile', ...failure });
  await press('Continue');
  goBack();
  await book();
  const { img_url, description } = useAuthStore.getState().profileDetails ?? {};
  // Whatever happens to the picture, the bio must come back. An absent and an empty picture both
  // compare as null.
  expect([img_url || null, description]).toEqual([picture, 'Swims at dawn.']);
});

test('a sign-out hides what was typed from the next person', async () => {
  const { marketplace } = await openListing('guest');
  await book();
  type('Bio', 'A secret');
  act(handleLogout);

  // Takes the form off the stack, so that "Book" has to open it afresh.
  act(() => RootNavigation.resetTo('Listing' as never));
  // The same account signs in again, and even then the text typed before the sign-out must be
  // gone.
  await setAccessToken({ accessToken: marketplace.signIn('guest') });
  await act(refreshUserCache);
  await book();
  expect(readForm()).toEqual(['Maya', 'Alvarez', 'Swims.']);
});

test('so does a sign-up that is given up', async () => {
  const { marketplace } = await openListing();
  await book();
  // Stands for a sign-up under way: there is a token, but the flow is left below without being
  // ended.
  setAuthData({ access_token: 'of a new account' });
  await act(async () => RootNavigation.navigate('Authentication', { screen: 'CompleteProfile' }));
  type('Bio', 'A secret');
  act(() => RootNavigation.resetTo('Listing' as never));

  await book();
  setAuthData({ access_token: marketplace.signIn('guest') });
  // Ends the flow by hand after the second sign-in. The account still lacks a picture, so the form
  // opens, now without the secret.
  await act(endFlow);
  await settle();
  expect(readForm()).toEqual(['Maya', 'Alvarez', 'Swims.']);
});
