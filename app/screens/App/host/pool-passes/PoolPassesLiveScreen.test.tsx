/*
 * Runs the live screen in a real stack against the sandbox marketplace, and watches the platform's
 * share, text, link and clipboard calls through spies. `open` renders the app, lets a test prepare
 * data or faults, and only then navigates to the screen. The tests cover the ways to share and
 * their fallbacks, the address used in stealth mode, links that arrive too late, and passes that
 * are missing or fail to load.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { config } from '@/core/config';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { clipboard } from '@/platform/clipboard';
import { links } from '@/platform/links';
import { shareSheet, shareTargets } from '@/platform/share';
import { listingById } from '../../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { PoolPassesLiveScreen } from './PoolPassesLiveScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Stands in for the neighbouring screens and prints its route and params, so a test can read where
 * a press led and with what.
 */
const Elsewhere = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params)}`}</Text>
);

const LINK = `${config.WEB_URL_US}pooldetails/1?utm_source=manage_share_button&utm_medium=app&utm_campaign=1`;
/**
 * The async `act` lets promises started by the press settle before the next expectation.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

/**
 * `prepare` has to run before the reset: the live screen sends its queries once it mounts, and
 * faults set later could miss them.
 */
async function open(passType: string, prepare?: (marketplace: Marketplace) => void) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="PoolPassesSelection" component={Elsewhere} />
      <Stack.Screen name="PoolPassesLive" component={PoolPassesLiveScreen} />
      <Stack.Screen name="FansChooseAudience" component={Elsewhere} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  prepare?.(app.marketplace);
  // Puts the selection beneath the live screen, as the way back pops to it.
  await act(async () =>
    app.navigation.reset({
      index: 1,
      routes: [
        { name: 'PoolPassesSelection', params: { listingId: 1 } },
        { name: 'PoolPassesLive', params: { listingId: '1', passType } },
      ],
    }),
  );
  return app;
}

test('a host tells of a new pass in every way that the screen offers', async () => {
  const copy = jest.spyOn(clipboard, 'copy');
  const openLink = jest.spyOn(links, 'open');
  const share = jest.spyOn(shareSheet, 'open');
  const text = jest.spyOn(shareTargets, 'textMessage');
  const { navigation } = await open('VIP_ACCESS');
  await screen.findByRole('heading', { name: 'Your pass is now live!' });

  for (const name of ['Share to', 'Instagram', 'Stories']) await press(name);
  // These three buttons share one handler, so each hands the same link to the share sheet.
  expect(share.mock.calls.map(([{ message }]) => message)).toEqual([LINK, LINK, LINK]);
  await press('Facebook');
  expect(openLink.mock.lastCall?.[0]).toMatch(new RegExp(`sharer\\.php\\?u=${encodeURIComponent(LINK)}$`));
  await press('TikTok');
  expect(copy).toHaveBeenLastCalledWith(LINK);
  await press('Text');
  expect(text).toHaveBeenLastCalledWith({ recipient: '', message: LINK });
  // Rejects only the next call, which makes the text button fall back to the share sheet.
  text.mockRejectedValueOnce(new Error('No app took it.'));
  await press('Text');
  // Three calls from the buttons above and one from the fallback.
  expect(share).toHaveBeenCalledTimes(4);

  copy.mockRejectedValueOnce(new Error('The clipboard is locked.'));
  await press('Copy share link');
  expect(screen.getByText('Could not copy the link')).toBeOnTheScreen();

  await press('Announce to fans');
  expect(screen.getByText('FansChooseAudience {"listingId":"1"}')).toBeOnTheScreen();
  // Returns from the fans screen to the live one, whose own button then leaves only the selection
  // in the stack.
  await act(async () => navigation.goBack());
  await press('Back to passes');
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['PoolPassesSelection']);
});

test('in stealth mode a space is shared under its other address, and under none until the mode is known', async () => {
  // `spyOn` returns the existing spy when a method is already spied on, so calls from an earlier
  // test have to be cleared.
  const share = jest.spyOn(shareSheet, 'open').mockClear();
  const { marketplace } = await open('VIP_ACCESS', ({ world, faults }) => {
    listingById(world, 1).stealth = true;
    // While the mode cannot be read, the screen must not hand out the ordinary address, as that
    // could reveal a hidden space.
    faults.fail({ operation: 'getListingStealthMode' });
  });
  await screen.findByRole('heading', { name: 'Your pass is now live!' });
  await press('Share to');
  await screen.findByText('Your link could not be shared. Please try again.');
  expect(share).not.toHaveBeenCalled();

  marketplace.faults.clear();
  await press('Share to');
  // Only the id in the path gains the "s"; `utm_campaign=1` keeps the plain id.
  const hidden = LINK.replace('pooldetails/1', 'pooldetails/s1');
  await waitFor(() => expect(share.mock.calls).toEqual([[expect.objectContaining({ message: hidden })]]));
  await screen.findByText(hidden);
});

test('no way to share opens late, over another screen', async () => {
  const ways = [
    jest.spyOn(shareSheet, 'open'),
    jest.spyOn(shareTargets, 'textMessage'),
    jest.spyOn(links, 'open'),
    jest.spyOn(clipboard, 'copy'),
  ];
  for (const each of ways) each.mockClear();
  // Keeps the link from being ready, so the presses below are still waiting for it when the host
  // moves on.
  const { marketplace } = await open('VIP_ACCESS', ({ faults }) =>
    faults.stall({ operation: 'getListingStealthMode' }),
  );
  await screen.findByRole('heading', { name: 'Your pass is now live!' });
  for (const way of ['Share to', 'Text', 'Facebook', 'TikTok', 'Copy share link']) await press(way);
  await press('Announce to fans');
  marketplace.faults.clear();
  // Gives late answers 50 ms to arrive; without the wait, the checks could pass before anything
  // had a chance to open.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  for (const each of ways) expect(each).not.toHaveBeenCalled();
});

// The forms load here but none has this type, which is a different outcome from a failed load.
test('a pass that the listing lacks leads back to those it has', async () => {
  await open('DINKER');
  expect(await screen.findByText('Pass not found.')).toBeOnTheScreen();
  await press('Back to passes');
  expect(screen.getByText(/^PoolPassesSelection/)).toBeOnTheScreen();
});

test('a pass that did not load can be asked for again', async () => {
  const { marketplace } = await open('VIP_ACCESS', ({ faults }) =>
    faults.fail({ operation: 'readPassFormV3', status: 404 }),
  );
  await screen.findByText("We couldn't load your pass.");
  // Even a 404 counts as a failed load, not as a missing pass, so the host gets a retry.
  expect(screen.queryByText('Pass not found.')).toBeNull();
  marketplace.faults.clear();
  await press('Try again');
  expect(await screen.findByText('Your pass is now live!')).toBeOnTheScreen();
});
