/*
 * Runs the whole app against the sandbox to check how links and sign-in get along: a listing
 * opened by a link has to survive the sign-in, and a link that arrives during the flow has to wait
 * or take its place. The helpers prepare the marketplace and the simulator, render the app, and
 * then deliver links, press buttons and read the names of the open routes. Many tests let time
 * pass before the last check, so that a late navigation would still be caught.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, fireEvent, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { connectionStore } from '@/core/graphql/connectionStore';
import { localeStore } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { getAccessToken, setAccessToken } from '@/core/session/accessToken';
import { appStore } from '@/core/stores/appStore';
import { userStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { pressBackButton } from '@/platform/backButton';
import { simulator } from '@/platform/simulator';
import { trackingConsent } from '@/platform/trackingConsent';
import { App } from '@/root/App';
import type { StepName } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import type { DemoRole } from '../../../sandbox/demoAccounts';

// Jest lifts this call above the imports and lets its factory use outer names that begin with
// "mock". mockListing has to remain a function declaration, since a const would not have its value
// yet.
jest.mock('@/screens/App/listing/ListingDetailScreen', () => ({ ListingDetailScreen: mockListing }));

function mockListing() {
  return <BookButton />;
}

/**
 * Stands in for the real listing with one button behind the sign-in gate. `booked` is the action
 * that the gate holds back, so its calls show whether and how often the gate let somebody through.
 */
function BookButton() {
  const { onNeedsAuthOrCompletion } = useNeedsAuth({ requiredKeys: [] });
  return <Text onPress={() => onNeedsAuthOrCompletion(booked)}>Book</Text>;
}

type Marketplace = Awaited<ReturnType<typeof connectToSandbox>>['marketplace'];

const LISTING = 'lagunex://lagunex.test/pooldetails/s1';
const booked = jest.fn();

/**
 * Names run from the bottom of the stack to the top. expectOnTop compares just the end of the
 * list, so tests that care about what lies beneath compare the whole stack.
 */
const stack = () => RootNavigation.openRoutes().map(({ name }) => name);
const expectOnTop = (...names: string[]) =>
  waitFor(() => expect(stack().slice(-names.length)).toEqual(names));
const arrive = (url: string) => act(async () => simulator.emit('link', url));
const back = () => act(async () => void pressBackButton());
const press = async (text: string) => {
  const button = await screen.findByText(text);
  await act(async () => fireEvent.press(button));
};
const goToStep = (step: StepName) =>
  act(async () => RootNavigation.navigate('Authentication', { screen: step }));
/** Longer than a link is held after a sign-in. */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 500)));

async function start(prepare?: (marketplace: Marketplace) => unknown) {
  const { marketplace } = await connectToSandbox();
  // Has to finish before the app is rendered, because the start already reads the link, the stored
  // token and the flags set here.
  await prepare?.(marketplace);
  localeStore.getState().setRegion('US');
  // Else Home asks for the location.
  simulator.set({ locationPermission: 'granted' });
  await renderAsync(<App />);
  await waitFor(() => expect(stack()).toContain('IntroScreen'));
  // Hands over a token without closing the flow. A test that uses it calls endFlow itself, and can
  // set up faults or links in between.
  const beginSession = (role: DemoRole = 'guest') => setAuthData({ access_token: marketplace.signIn(role) });
  return { marketplace, beginSession };
}

const startByLink = (prepare?: (marketplace: Marketplace) => unknown) =>
  start((marketplace) => {
    // A link present at the start, unlike `arrive`, which sends one to the running app.
    simulator.set({ initialLink: LISTING });
    // The promise must be returned, or `start` would render before an asynchronous preparation is
    // done.
    return prepare?.(marketplace);
  });

afterEach(() => {
  // `booked` is shared by all tests here, so calls left over from one would spoil the counts of
  // the next.
  booked.mockClear();
  jest.restoreAllMocks();
});

describe('a shared listing, signed out', () => {
  test('stands on the guest view, and stays through the answer to the tracking prompt', async () => {
    // A placeholder until the app asks. The mock then puts the promise's resolve function here,
    // which lets the test answer the prompt when it chooses.
    let answer = (_: { granted: boolean }) => {};
    const prompt = jest
      .spyOn(trackingConsent, 'request')
      .mockImplementation(() => new Promise((resolve) => (answer = resolve)));
    await startByLink(() => simulator.set({ trackingConsent: 'undetermined' }));
    await expectOnTop('GuestView', 'PoolDetailsLong');
    expect(prompt).toHaveBeenCalledTimes(1);

    await act(async () => answer({ granted: true }));
    await expectOnTop('GuestView', 'PoolDetailsLong');
    await back();
    // One press more than there are screens above the guest view, which must still be there
    // afterwards.
    await back();
    await expectOnTop('GuestView');
  });

  test.each<[string, (beginSession: (role: DemoRole) => void) => Promise<unknown>]>([
    [
      'a host',
      (beginSession) => {
        beginSession('host');
        return act(endFlow);
      },
    ],
    [
      'a guest by single sign-on',
      () => {
        // Single sign-on gets its answer from the simulator and finishes the flow itself, so this
        // row has no need of endFlow.
        simulator.set({ signOnAnswer: 'guest' });
        return act(async () => fireEvent.press(screen.getByRole('button', { name: 'Continue with Google' })));
      },
    ],
  ])('is still there after %s with flags of their own has passed the gate', async (_, signIn) => {
    const { beginSession } = await startByLink((marketplace) => {
      for (const role of ['guest', 'host'] as const) marketplace.setFlag('pro_tab_mobile', false, role);
    });
    await press('Book');
    await signIn(beginSession);
    // The marketplace turns the flag off for both roles, so this value shows that the new user's
    // flags have been applied. Checking the stack earlier could miss a reset that they cause.
    await waitFor(() => expect(appStore.getState().proTab).toBe(false));
    await settle();

    expect(booked).toHaveBeenCalledTimes(1);
    expect(stack()).toEqual(['SplashScreen', 'GuestView', 'PoolDetailsLong']);
  });

  test('is still there when the user of a stored token loads after an outage', async () => {
    let outage: jest.SpyInstance | undefined;
    await startByLink(async (marketplace) => {
      // The token is issued and stored while the marketplace still works. From the next line on
      // every answer is rejected, so the app starts with a token but no user.
      await setAccessToken({ accessToken: marketplace.signIn('guest') });
      outage = jest.spyOn(marketplace, 'answer').mockRejectedValue(new TypeError('Network request failed'));
    });
    await expectOnTop('GuestView', 'PoolDetailsLong');
    // Backing out of a sign-in does not cost the stored token.
    await press('Book');
    await back();

    // The connection must work again before the retry, or that would fail as well.
    outage?.mockRestore();
    await act(() => connectionStore.getState().retry());
    await waitFor(() => expect(userStore.getState().user).not.toBeNull());
    await waitFor(() => expect(appStore.getState().proTab).toBe(true));
    await settle();
    expect(stack()).toEqual(['SplashScreen', 'GuestView', 'PoolDetailsLong']);
  });

  test('a sign-in whose user cannot be loaded stays open, and leaves no token when it is given up', async () => {
    const { marketplace, beginSession } = await startByLink();
    await press('Book');
    beginSession();
    // Set before endFlow, so that loading the user fails at the moment the flow tries to finish.
    marketplace.faults.fail({ operation: 'getMe' });
    await act(endFlow);
    await expectOnTop('Authentication');

    await back();
    await expectOnTop('PoolDetailsLong');
    expect(await getAccessToken()).toBeUndefined();
    expect(booked).not.toHaveBeenCalled();
  });
});

describe('a public link during the sign-in flow', () => {
  // Each row gives the path, the whole stack expected at the end and the innermost route. They
  // differ for /favs, since FavoritesList lies inside GuestView and is no entry of the stack.
  test.each([
    ['/favs', ['GuestView'], 'FavoritesList'],
    ['/pooldetails/s1', ['GuestView', 'PoolDetailsLong'], 'PoolDetailsLong'],
  ])('%s waits for the end of a sign-up that has its account', async (path, routes, target) => {
    const { beginSession } = await start();
    await act(async () => RootNavigation.navigate('GuestView'));
    // As after a newcomer's single sign-on, this is the flow's only step.
    beginSession();
    await goToStep('CompleteProfile');
    await arrive(`lagunex://lagunex.test${path}`);
    // Pressing back must not close the flow here, and the waiting link must not take this for its
    // end.
    await back();
    await settle();
    await expectOnTop('Authentication');

    await act(endFlow);
    await waitFor(() => expect(appStore.getState().navigationRef?.getCurrentRoute()?.name).toBe(target));
    expect(stack()).toEqual(routes);
    expect(userStore.getState().user).not.toBeNull();
  });

  test('waits for somebody who is past the first step, also when they back out', async () => {
    await start();
    await press('Continue with mobile');
    await goToStep('EnterEmail');
    await arrive(LISTING);
    // This leads one step back within the flow, so the link still waits. The next press leaves the
    // flow and lets it open.
    await back();
    await settle();
    await expectOnTop('Authentication');

    await back();
    await expectOnTop('GuestView', 'PoolDetailsLong');
  });

  test('opens alone after it, also if the sign-in was for another link', async () => {
    const { beginSession } = await start();
    // An invitation needs auth, so this link is pending on the sign-in when the listing arrives
    // and replaces it.
    await arrive('lagunex://lagunex.test/invite');
    await goToStep('EnterEmail');
    await arrive(LISTING);
    beginSession();
    await act(endFlow);
    await expectOnTop('GuestView', 'PoolDetailsLong');
    // Gives the replaced link time to show up, since its absence right after the sign-in would
    // prove little.
    await settle();
    expect(stack()).not.toContain('Invite');
  });

  test('takes the place of a flow that has only been opened', async () => {
    await start();
    await press('Continue with mobile');
    await arrive(LISTING);
    // Nothing has been entered yet, so the link does not wait, and no Authentication route remains
    // between the intro and the guest view.
    await expectOnTop('IntroScreen', 'GuestView', 'PoolDetailsLong');
  });
});
