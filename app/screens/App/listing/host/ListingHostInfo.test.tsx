/*
 * Renders the host section with a planned visit and checks who may write to the host and where the
 * press leads. Navigation is replaced by a spy, so the tests read the route and its params instead
 * of opening a screen. The user's role, the store and the clock are varied to reach each outcome:
 * the contact screen, the chat rules first, or no button.
 */
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderInListing } from '@testing/renderInListing';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useUserStore } from '@/core/stores/userStore';
import type { DemoRole } from '../../../../../sandbox/demoAccounts';
import { ListingHostInfo } from './ListingHostInfo';

/**
 * Hours are whole numbers on a 24-hour clock, so the visit runs from 13:00 to 16:00.
 */
const visit = { selectedDate: '2031-07-05', startTime: 13, endTime: 16, adults: 6, children: 2 };

/**
 * Without `as` the page is seen by a visitor who is not signed in. The heading appears only once
 * the listing has loaded, so waiting for it makes the button ready to press.
 */
async function renderHost(as?: DemoRole, answers?: SandboxOptions['answers']) {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  await renderInListing(<ListingHostInfo bookingConfig={visit} />, {
    as,
    answers,
  });
  await screen.findByRole('heading', { name: 'Hosted by Daniel' });
  return navigate;
}

// Puts back both `navigate` and `Date.now`, so a frozen clock does not leak into the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * What the contact screen must receive: the visit as planned, plus the listing under
 * `poolDetails`.
 */
const message = {
  fromScreen: 'PoolDetailsLong',
  ...visit,
  poolDetails: expect.objectContaining({ id: '1' }),
};

test.each([
  ['a visitor', undefined, false],
  ['a guest who knows the rules', 'guest', true],
] as const)('%s writes to the host at once', async (_, as, accept_chat_rules) => {
  const track = watchEvents();
  const navigate = await renderHost(as);
  // Only a signed-in user has an answer to the rules to set. For the visitor the `false` in the
  // table is not used, and the press still leads straight to the contact screen.
  if (as) act(() => useUserStore.getState().updateUser({ accept_chat_rules }));
  fireEvent.press(screen.getByRole('button', { name: 'Message host' }));
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('ContactHost', message));
  expect(track).toHaveBeenCalledWith('userPressedContactHost', expect.objectContaining({ listingId: '1' }));
});

test('nobody asks about a visit that has begun while the page was open', async () => {
  const navigate = await renderHost();
  // The clock moves only after rendering, so the visit is still ahead when the page opens. 20:01
  // UTC is 13:01 at seven hours behind UTC, one minute past the start.
  jest.spyOn(Date, 'now').mockReturnValue(new Date('2031-07-05T20:01Z').getTime());
  fireEvent.press(screen.getByRole('button', { name: 'Message host' }));
  // The date and hours are dropped, but the numbers of adults and children are kept.
  const open = { selectedDate: undefined, startTime: undefined, endTime: undefined };
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('ContactHost', { ...message, ...open }));
});

test('a guest accepts the rules of the chat first', async () => {
  const navigate = await renderHost('guest');
  act(() => useUserStore.getState().updateUser({ accept_chat_rules: false }));
  fireEvent.press(screen.getByRole('button', { name: 'Message host' }));
  // A single call proves that the contact screen was not opened alongside the rules.
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));

  const [route, params] = navigate.mock.lastCall as unknown as [string, { onSuccess(): void }];
  expect(route).toBe('ChatRules');
  // The rules screen is not rendered, so the test accepts on its behalf, and only then may the
  // contact screen follow.
  params.onSuccess();
  expect(navigate).toHaveBeenLastCalledWith('ContactHost', message);
});

test.each<[string, DemoRole, SandboxOptions['answers']]>([
  ['to themselves', 'host', undefined],
  ['to a partner', 'guest', { isPartnership: { value: true } }],
])('nobody writes %s', async (_, as, answers) => {
  await renderHost(as, answers);
  // Polls, because the button may go only after the heading has appeared, once the answer about
  // the partnership arrives.
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Message host' })).toBeNull());
});
