/*
 * Signs users in and out through the real user store and watches what the initializer does in
 * response. The fake client leaves its requests open, so a test decides when the cards arrive and
 * what has changed by then. Calls to monitoring and app events are read back from the simulator.
 * The initializer keeps its subscription in its module, so one that a test starts stays active
 * until the next start ends it.
 */
import { AnalyticsManager } from '@/core/analytics/AnalyticsManager';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { cleanUpAccessToken } from '@/core/session/accessToken';
import { type User, userStore } from '@/core/stores/userStore';
import { simulator } from '@/platform/simulator';
import { userInitializer } from './userInitializer';

const maya = { id: '7', firstname: 'Maya', lastname: 'Lopez' } as User;
const visa = { id: 'card_1', brand: 'Visa', last4: '4242', isDefault: true };

const signIn = (user: User) => userStore.setState({ user });
const signOut = () => userStore.getState().reset();
const cards = () => userStore.getState().paymentMethods;
const told = (facility: string, action: string) =>
  simulator.calls(facility, action).map(({ details }) => details);

/** Starts with a client whose requests stay open until the test settles them. */
function start() {
  // Requests are kept in the order in which they were made, so the first one belongs to the first
  // sign-in.
  const requests: { resolve(result: unknown): void; reject(error: Error): void }[] = [];
  const query = () => new Promise((resolve, reject) => requests.push({ resolve, reject }));
  userInitializer({ query } as unknown as GraphQLClient);

  return {
    requests,
    // Without a request this does nothing and does not fail, so a test that expects no cards also
    // has to check that a request was made.
    answerFirst: async () => requests[0]?.resolve({ data: { paymentSources: { paymentSources: [visa] } } }),
    failFirst: async () => requests[0]?.reject(new Error('Card service is down')),
  };
}

beforeEach(() => {
  // Signing out comes before the reset: the previous test's subscription still hears it and calls
  // `clearUser`, which must not count in the next test.
  signOut();
  simulator.reset();
});

test('a sign-in loads the cards and names the user, once', async () => {
  const server = start();

  signIn(maya);
  await server.answerFirst();
  // The id is the same, so the new first name causes neither a second request nor a second
  // `setUser`.
  signIn({ ...maya, firstname: 'May' });

  expect(cards()).toEqual([visa]);
  expect(server.requests).toHaveLength(1);
  expect(told('monitoring', 'setUser')).toEqual([
    { id: '7', name: 'Maya Lopez', email: '<Email not provided>' },
  ]);
});

test('a sign-out forgets the user everywhere, and their return starts over', () => {
  const server = start();

  signIn(maya);
  AnalyticsManager.viewScreen('Review Booking');
  signOut();
  AnalyticsManager.viewScreen('Intro');
  // The sign-out also forgot the followed id, so the same user counts as new and the cards are
  // requested again.
  signIn(maya);

  expect(told('appEvents', 'log')).toMatchObject([
    { params: { user_id: '7', event_group: 'multi_booking' } },
    { params: { user_id: null } },
  ]);
  expect(simulator.calls('monitoring').map(({ action }) => action)).toEqual([
    'setUser',
    'clearUser',
    'setUser',
  ]);
  expect(server.requests).toHaveLength(2);
});

test.each([
  ['the session has ended', cleanUpAccessToken],
  ['another user has come', () => signIn({ ...maya, id: '8' })],
  ['the region has changed', start],
])('cards that arrive after %s are dropped', async (_when, change) => {
  const server = start();
  signIn(maya);

  await change();
  await server.answerFirst();

  expect(server.requests).not.toHaveLength(0);
  expect(cards()).toEqual([]);
});

test("after a change of region only the new region's server is asked", () => {
  const former = start();
  const current = start();

  signIn(maya);

  expect([former.requests.length, current.requests.length]).toEqual([0, 1]);
});

test('a failed load is reported and leaves the cards as they were', async () => {
  const server = start();
  // User and cards are set in one step, so there is already a card to lose when the load fails.
  userStore.setState({ user: maya, paymentMethods: [visa] });

  await server.failFirst();

  expect(cards()).toEqual([visa]);
  expect(told('monitoring', 'reportError')).toMatchObject([
    { message: 'Error fetching payment methods.', stack: expect.stringContaining('Card service is down') },
  ]);
});
