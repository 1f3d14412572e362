import { LinkHandler } from '@/core/links/LinkHandler';
import { simulator } from '@/platform/simulator';
import { BrazeEngagementService } from './BrazeService';

const APP_LINK = 'lagunex://lagunex.example/pooldetails/12';

const handleLink = jest.spyOn(LinkHandler, 'handleLink').mockImplementation();
const told = (action: string) => simulator.calls('engagement', action).map(({ details }) => details);
let service: BrazeEngagementService;

beforeEach(() => {
  simulator.reset();
  handleLink.mockClear();
  service = new BrazeEngagementService();
  service.startListeningForContent();
});
afterEach(() => service.reset());

test.each([
  ['push_opened', APP_LINK, [[{ data: { url: APP_LINK } }]]],
  ['push_opened', 'https://lagunex.example/pooldetails/12', []],
  ['push_opened', null, []],
  ['push_received', APP_LINK, []],
])('%s with the link %s is routed as %j', (payload_type, url, calls) => {
  simulator.emit('engagementPush', { payload_type, url });

  expect(handleLink.mock.calls).toEqual(calls);
});

test('the cards open when they have changed, and only then', () => {
  const updates = [
    [],
    [{ id: '1', title: 'Dive in' }],
    [{ title: 'Dive in', id: '1' }],
    [{ id: '1', title: 'Splash' }],
  ];

  const timesOpened = updates.map((cards) => {
    simulator.emit('contentCardsUpdated', { cards });
    return told('launchContentCards').length;
  });

  expect(timesOpened).toEqual([0, 1, 1, 2]);
});

test('it listens once however often it is started, not after a reset, and then again', () => {
  const arrive = (message: string) => {
    simulator.emit('inAppMessage', { message });
    simulator.emit('engagementPush', { payload_type: 'push_opened', url: APP_LINK });
    simulator.emit('contentCardsUpdated', { cards: [{ id: message }] });
  };

  service.startListeningForContent();
  arrive('first');
  service.reset();
  arrive('unheard');
  service.startListeningForContent();
  arrive('last');

  expect(told('showInAppMessage')).toEqual([{ message: 'first' }, { message: 'last' }]);
  expect(handleLink).toHaveBeenCalledTimes(2);
  expect(told('launchContentCards')).toHaveLength(2);
  expect(told('requestContentCardsRefresh')).toHaveLength(2);
});

test('a failing kit loses no cards, and only the failed location is reported', () => {
  service.setLastKnownLocation(34, -118);
  simulator.set({ engagementFailure: 'Braze is not ready' });
  service.setLastKnownLocation(35, -118);
  simulator.emit('contentCardsUpdated', { cards: [{ id: '1' }] });

  expect(told('setLastKnownLocation')).toEqual([{ latitude: 34, longitude: -118, horizontalAccuracy: 500 }]);
  expect(service.contentCards).toEqual([{ id: '1' }]);
  expect(simulator.calls('monitoring', 'reportError')).toMatchObject([
    { details: { message: 'Braze is not ready' } },
  ]);
});
