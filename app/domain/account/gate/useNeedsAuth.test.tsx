/*
 * Drives the gate through a small listing screen, against a simulated marketplace whose records
 * and failures each test can change. A press on "Book" either runs the action or opens the sign-in
 * flow; `signIn` then supplies a token, and `endFlow` loads the user and carries on with what the
 * gate has stored. The outcome is read from the open routes, the calls of the action and the auth
 * store.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';
import { simulator } from '@/platform/simulator';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import { demoUser } from '../../../../sandbox/data/lookups';
import { useNeedsAuth } from './useNeedsAuth';

const Stack = createNativeStackNavigator();
const Empty = () => null;

/**
 * Taken from the hook's parameter, since the hook's module does not export the type.
 */
type Options = Parameters<typeof useNeedsAuth>[0];

function Listing({ options, action }: { options: Options; action(): void }) {
  const { onNeedsAuthOrCompletion } = useNeedsAuth(options);
  return <Text onPress={() => onNeedsAuthOrCompletion(action)}>Book</Text>;
}

const openRoutes = () => RootNavigation.openRoutes().map(({ name }) => name);
const book = () => fireEvent.press(screen.getByText('Book'));

/**
 * The action opens 'Invite', so the routes show whether it ran and what lies beneath it. Without
 * `as`, the listing is shown to a visitor.
 */
async function showListing(options: Options = {}, as?: 'guest') {
  const action = jest.fn(() => RootNavigation.navigate('Invite'));
  const prevCallback = jest.fn();

  const { marketplace } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="Listing">
        {() => <Listing options={{ ...options, prevCallback }} action={action} />}
      </Stack.Screen>
      {['Authentication', 'Invite', 'GuestView', 'HostView'].map((name) => (
        <Stack.Screen key={name} name={name} component={Empty} />
      ))}
    </Stack.Navigator>,
    { as },
  );
  const signIn = (role: 'guest' | 'host' = 'guest') =>
    setAuthData({ access_token: marketplace.signIn(role) });
  return { action, prevCallback, marketplace, signIn };
}

test('lets a complete user through at once', async () => {
  const { prevCallback } = await showListing({}, 'guest');
  book();
  expect(openRoutes()).toEqual(['Listing', 'Invite']);
  // The gate returns before it reaches the callback, so a sheet is closed only when a flow really
  // opens.
  expect(prevCallback).not.toHaveBeenCalled();
});

test('asks a visitor to sign in, then runs the action and takes the flow from under it', async () => {
  const { action, prevCallback, signIn } = await showListing();
  book();
  expect(openRoutes()).toEqual(['Listing', 'Authentication']);
  expect(prevCallback).toHaveBeenCalledTimes(1);

  signIn();
  // Two ends at once, as from a double press, must still run the action a single time.
  await act(() => Promise.all([endFlow(), endFlow()]));
  // The action gets the user loaded after the sign-in, not the null that the gate saw at the
  // press.
  expect(action.mock.calls).toEqual([[expect.objectContaining({ firstname: 'Maya' })]]);
  expect(openRoutes()).toEqual(['Listing', 'Invite']);
});

test.each([
  [{ mobile_number: null, img_url: null }, 'EnterMobile'],
  [{ img_url: null }, 'CompleteProfile'],
])('sends a user with %j to %s, with the form filled in', async (lack, step) => {
  const { action } = await showListing({}, 'guest');
  // Only the app's copy loses the values. The marketplace's record stays complete, so the reload
  // at the end of the flow lets the action run.
  userStore.getState().updateUser(lack);
  // Since this screen has opened.
  simulator.set({ pushPermission: 'authorized' });
  book();
  expect(RootNavigation.openRoutes().at(-1)?.params).toEqual({ screen: step });
  expect(useAuthStore.getState().profileDetails).toMatchObject({ firstname: 'Maya', lastname: 'Alvarez' });

  // The server has had both all along.
  await act(endFlow);
  expect(action).toHaveBeenCalledTimes(1);
  expect(useAuthStore.getState().notificationsPermissions).toBe('granted');
});

test.each([
  ['a number', { phone: '' }, 'Please add your phone number to go on.', 'EnterMobile'],
  ['a photo', { avatarPath: null }, 'Please complete your profile to go on.', 'CompleteProfile'],
])(
  'who ends the flow without %s reads what is missing, and is asked for it again',
  async (_what, lack, words, step) => {
    const { action, marketplace } = await showListing({}, 'guest');
    // The record has to lack the value as well, or the reload would fill the gap and the action
    // would run.
    Object.assign(demoUser(marketplace.world, 'guest'), lack);
    userStore.getState().updateUser('phone' in lack ? { mobile_number: null } : { img_url: null });
    book();
    await act(endFlow);
    expect(screen.getByText(words)).toBeOnTheScreen();
    // Somebody signed in at the press is not led on to a further form: the message appears, the
    // flow closes and the action is dropped.
    expect(openRoutes()).toEqual(['Listing']);
    expect(action).not.toHaveBeenCalled();

    book();
    expect(RootNavigation.openRoutes().at(-1)?.params).toEqual({ screen: step });
  },
);

test.each([
  ['runs the action once the profile is complete', ['Listing', 'Invite'], 1],
  ['drops it for whoever leaves the profile short', ['Listing'], 0],
])('a sign-in that shows a short profile leads on to its form, and %s', async (_case, routes, runs) => {
  const { action, prevCallback, marketplace, signIn } = await showListing();
  const user = demoUser(marketplace.world, 'guest');
  const { phone } = user;
  user.phone = '';
  book();
  // The flow has asked about notifications, and got no permission.
  act(() => RootNavigation.navigate('Authentication', { screen: 'Permissions' }));
  useAuthStore.getState().setNotificationsPermissions('denied');
  signIn();
  await act(endFlow);
  expect(action).not.toHaveBeenCalled();
  expect(openRoutes()).toEqual(['Listing', 'Authentication']);
  expect(RootNavigation.openRoutes().at(-1)?.params).toEqual({ screen: 'EnterMobile' });
  expect(useAuthStore.getState().profileDetails).toMatchObject({ firstname: 'Maya' });
  // The question was already met in the first round, so the restarted flow must not put it again,
  // although its reset clears the earlier answer.
  expect(useAuthStore.getState().needsPermissions()).toBe(false);
  // Still the one call from the press: leading on to the form restarts the flow without closing
  // the sheet again.
  expect(prevCallback).toHaveBeenCalledTimes(1);

  // Once the form is among the steps, the gate no longer leads on to it, and the next end settles
  // the matter either way.
  act(() => RootNavigation.navigate('Authentication', { screen: 'CompleteProfile' }));
  if (runs) user.phone = phone;
  await act(endFlow);
  expect(action).toHaveBeenCalledTimes(runs);
  expect(openRoutes()).toEqual(routes);
});

test('keeps the flow and the action until the user can be loaded, though no key is required', async () => {
  // With no keys, even a missing user passes the completeness check, so only the gate's own test
  // for a loaded user holds the action back.
  const { action, marketplace, signIn } = await showListing({ requiredKeys: [] });
  book();
  signIn();
  marketplace.faults.fail({ operation: 'getMe', times: 1 });
  await act(endFlow);
  expect(action).not.toHaveBeenCalled();
  expect(openRoutes()).toEqual(['Listing', 'Authentication']);

  // The failed load threw before the gate's clean-up, so the flow and its stored continuation are
  // still there for a second try.
  await act(endFlow);
  expect(openRoutes()).toEqual(['Listing', 'Invite']);
});

test('a flow that no gate opened ends in the home view, and can be ended again after a failure', async () => {
  // "Book" is never pressed here, so no continuation is stored and the end of the flow has to
  // choose the home view itself.
  const { marketplace, signIn } = await showListing();
  signIn('host');
  marketplace.faults.fail({ operation: 'getMe', times: 1 });
  await act(endFlow);
  expect(openRoutes()).toEqual(['Listing']);
  // Both flags must be down again after the failure, or the next end could not get through.
  expect(useAuthStore.getState()).toMatchObject({ handlingUser: false, loading: false });

  marketplace.faults.fail({ operation: 'getMe', status: 400, times: 1 });
  await act(endFlow);
  expect(screen.getByText("We couldn't load your account. Please try again.")).toBeOnTheScreen();

  // Each fault was good for one request, so this load succeeds, and the host's role leads to
  // 'HostView'.
  await act(endFlow);
  expect(openRoutes()).toEqual(['HostView']);
});
