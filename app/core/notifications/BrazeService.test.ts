/*
 * Drives the engagement service through a simulated platform: events are emitted as the kit would
 * send them, and the calls that the service makes in answer are read back from the simulator's
 * record. Before each test a service starts listening for user 7. The tests follow links from
 * pushes, content cards, messages and failures, across restarts and changes of user.
 */
import { LinkHandler } from '@/core/links/LinkHandler';
import { setGhostUserStatus } from '@/core/session/ghostUser';
import { type User, userStore } from '@/core/stores/userStore';
import type { ContentCard } from '@/platform/engagement/types';
import { simulator } from '@/platform/simulator';
import { BrazeEngagementService } from './BrazeService';

const APP_LINK = 'lagunex://lagunex.example/pooldetails/12';

/**
 * Stubbed so that no link is really followed. `mockClear` later empties the calls but keeps the
 * stub.
 */
const handleLink = jest.spyOn(LinkHandler, 'handleLink').mockImplementation();
const signIn = (id: string) => userStore.setState({ user: { id } as User });
const card = (id: string, changes = {}) => ({ id, viewed: false, isControl: false, ...changes });
const told = (action: string) => simulator.calls('engagement', action).map(({ details }) => details);
/**
 * A timer runs after the promise callbacks that are already waiting, so work begun by an event
 * gets its turn first.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
let service: BrazeEngagementService;

beforeEach(async () => {
  // The record is emptied before the service starts, so the counts in a test include what starting
  // it does.
  simulator.reset();
  handleLink.mockClear();
  signIn('7');
  service = new BrazeEngagementService();
  service.startListeningForContent();
  await settle();
});
afterEach(() => {
  service.reset();
  userStore.setState({ user: null });
});

async function bring(cards: ContentCard[]) {
  simulator.emit('contentCardsUpdated', { cards });
  // Twice, as the kit may do.
  simulator.emit('contentCardsUpdated', { cards });
  await settle();
  // The total since the test began, not what these cards added: a card that is already known
  // leaves it at 1.
  return told('launchContentCards').length;
}

test.each([
  ['push_opened', APP_LINK, [[{ data: { url: APP_LINK } }]]],
  ['push_opened', 'https://lagunex.example/pooldetails/12', []],
  ['push_opened', null, []],
  ['push_received', APP_LINK, []],
])('%s with the link %s is routed as %j', (payload_type, url, calls) => {
  simulator.emit('engagementPush', { payload_type, url });

  // A list of calls, each a list of arguments. An empty one means that nothing was routed.
  expect(handleLink.mock.calls).toEqual(calls);
});

test('the cards open once for each that is new, also after a restart, and never for one that is not drawn', async () => {
  expect(await bring([])).toBe(0);
  expect(await bring([card('1', { viewed: true }), card('2', { isControl: true })])).toBe(0);
  expect(await bring([card('3')])).toBe(1);
  // The same id with another title is not a new card.
  expect(await bring([card('3', { title: 'Splash' })])).toBe(1);

  // Left listening, as a restart calls no `reset`. The closing hook reaches just the newest
  // service, so this one is reset at the end.
  const beforeRestart = service;
  service = new BrazeEngagementService();
  service.startListeningForContent();
  await settle();
  expect(await bring([card('3')])).toBe(1);
  beforeRestart.reset();
});

test('pushes and messages are heard once, by visitors too, but cards only by whoever is signed in', async () => {
  async function arrive(message: string) {
    await settle();
    simulator.emit('inAppMessage', { message });
    simulator.emit('engagementPush', { payload_type: 'push_opened', url: APP_LINK });
    // The next user can be sent the same.
    await bring([card('1')]);
  }

  // Already listening since the hook, so a second start must not double anything.
  service.startListeningForContent();
  await arrive('first');
  service.reset();
  await arrive('unheard');
  userStore.setState({ user: null });
  service.startListeningForContent();
  await arrive('visitor');
  signIn('8');
  service.startListeningForContent();
  await arrive('last');
  service.reset();
  await setGhostUserStatus(true);
  service.startListeningForContent();
  await arrive('support');
  // Done ahead of the expectations, since one that fails would leave the status on for later
  // tests.
  await setGhostUserStatus(false);

  expect(told('showInAppMessage')).toEqual(
    ['first', 'visitor', 'last', 'support'].map((message) => ({ message })),
  );
  // Five arrivals, less the one after `reset`.
  expect(handleLink).toHaveBeenCalledTimes(4);
  expect(told('requestContentCardsRefresh')).toEqual(['7', '8']);
  // Card 1 opens for user 7 and again for user 8, but not for the visitor or under the ghost
  // status.
  expect(told('launchContentCards')).toHaveLength(2);
  expect(told('forgetUser')).toHaveLength(2);
});

test('a failing kit loses no cards, and only the failed location is reported', () => {
  service.setLastKnownLocation(34, -118);
  simulator.set({ engagementFailure: 'Braze is not ready' });
  service.setLastKnownLocation(35, -118);
  simulator.emit('contentCardsUpdated', { cards: [card('1')] });

  expect(told('setLastKnownLocation')).toEqual([{ latitude: 34, longitude: -118, horizontalAccuracy: 500 }]);
  expect(service.contentCards).toEqual([card('1')]);
  // Matching an array compares its length, too, so a second report would fail here.
  expect(simulator.calls('monitoring', 'reportError')).toMatchObject([
    { details: { message: 'Braze is not ready' } },
  ]);
});
