/*
 * Drives the service through a simulated platform and looks at what arrives at each destination.
 * Each test gets a fresh service that already has its client and follows the user store, so
 * setting a user there is enough to start identification. Timers are fake: `settle` lets pending
 * work finish, and `arrivedAt` flushes the queue before it reads.
 */
import { setGhostUserStatus } from '@/core/session/ghostUser';
import { type User, userStore } from '@/core/stores/userStore';
import type { AnalyticsEvent } from '@/platform/analytics/types';
import { simulator } from '@/platform/simulator';
import { storage } from '@/platform/storage';
import { SegmentAnalyticsService } from './SegmentService';

const maya = {
  id: '7',
  firstname: 'Maya',
  lastname: 'Lopez',
  email: 'maya@example.com',
  role: 'Swimmer',
  roles: [{ id: '1', name: 'swimmer' }],
  date_birthday: '1990-05-14',
  premium_state: 'ACTIVE',
  opt_in_id: '3',
} as unknown as User;

let service: SegmentAnalyticsService;
/**
 * Records each subscription to the store, because the service doesn't hand out its unsubscribe
 * functions.
 */
let subscriptions: jest.SpyInstance;

const settle = () => jest.advanceTimersByTimeAsync(0);
const contextTraits = () => service.client?.context.get()?.traits;

/**
 * Events are sent in batches, so without the flush a few of them would still be waiting. One call
 * can carry several events, hence the flattening.
 */
async function arrivedAt(destination: string) {
  await service.client?.flush();
  return simulator.calls('analytics', destination).flatMap(({ details }) => details as AnalyticsEvent);
}

beforeEach(async () => {
  // With these two left real, awaited work goes on without the clock being advanced.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  simulator.reset();
  // Must come before the service is made, since `updateUserListener` follows a stored user at
  // once.
  userStore.setState({ user: null });
  await setGhostUserStatus(false);
  await storage.removeItem('utm_params');
  // Has to be in place before `updateUserListener` subscribes.
  subscriptions = jest.spyOn(userStore, 'subscribe');
  service = new SegmentAnalyticsService();
  service.init();
  service.updateUserListener();
});

afterEach(() => {
  // Otherwise the services of earlier tests would go on reacting to the store during later ones.
  for (const { value: unsubscribe } of subscriptions.mock.results) unsubscribe();
  subscriptions.mockRestore();
  jest.useRealTimers();
});

test('an event of the plan reaches each destination once, in the form that it takes', async () => {
  service.init();
  service.addAppsFlyer();
  service.addAppsFlyer();

  service.client?.userPressedListing({ listingId: '12', price: { $low: 40 } });

  // The second `init` returned early and made no second client.
  expect(simulator.calls('analytics', 'createClient')).toHaveLength(1);
  const whole = { event: 'UserPressedListing', properties: { price: { $low: 40 } } };
  expect(await arrivedAt('segment')).toMatchObject([
    { ...whole, context: { userAgent: expect.any(String) } },
  ]);
  expect(await arrivedAt('appsFlyer')).toMatchObject([whole]);
  // Braze gets the nested object with the "$" taken off its key, and Firebase gets it flattened to
  // `price__low`.
  expect(await arrivedAt('braze')).toMatchObject([{ properties: { price: { low: 40 } } }]);
  expect(await arrivedAt('firebase')).toMatchObject([{ properties: { price__low: 40 } }]);
});

describe('identity', () => {
  test('a user is identified, and later only when a compared field changes', async () => {
    userStore.setState({ user: maya });
    await settle();
    // `facebook_id` is not among the compared fields: it reaches the context but causes no second
    // identify.
    userStore.setState({ user: { ...maya, facebook_id: 'fb7' } });
    await settle();

    // Arrays must match in length too, so a second identify would fail here.
    expect(await arrivedAt('segment')).toMatchObject([
      { userId: '7', traits: { fullName: 'Maya Lopez', premiumGuestMember: 1, hasOptInBanner: true } },
    ]);
    // The exact match also shows that `fullName`, which identify had added, is gone: the user's
    // traits replace the earlier ones.
    expect(contextTraits()).toEqual({
      firstName: 'Maya',
      lastName: 'Lopez',
      name: 'Maya Lopez',
      phone: '',
      email: 'maya@example.com',
      birthday: '1990-05-14',
      metaFormattedBirthdate: '19900514',
      id: '7',
      role: 'Guest',
      facebook_id: 'fb7',
      currency: 'USD',
    });
  });

  // A first name alone is not used: "Sam" leaves all three name traits empty.
  test('half a name and no roles leave those context traits empty', async () => {
    userStore.setState({ user: { id: '8', firstname: 'Sam' } as User });
    await settle();

    expect(contextTraits()).toEqual({
      firstName: '',
      lastName: '',
      name: '',
      phone: '',
      id: '8',
      currency: 'USD',
    });
  });

  test('a change that comes while identify is under way is not overwritten', async () => {
    userStore.setState({ user: maya });
    // Comes before the first identify has resolved. The older run then reads the store again and
    // so writes the newer user.
    userStore.setState({ user: { ...maya, facebook_id: 'fb7' } });
    await settle();

    expect(contextTraits()).toMatchObject({ facebook_id: 'fb7' });
  });

  test('after a session nothing of its user is left, though identify was under way', async () => {
    const formerId = service.client?.userInfo.get().anonymousId;
    userStore.setState({ user: maya });
    // The reset raises the count while identify waits, so neither it nor `followUser` writes
    // Maya's traits afterwards.
    userStore.setState({ user: null });
    await settle();
    service.client?.mapLoaded();

    // The first event is Maya's identify; the second was sent after the reset.
    const [, later] = await arrivedAt('segment');
    expect(later?.anonymousId).not.toBe(formerId);
    expect(later?.userId).toBeUndefined();
    expect(later?.context?.traits).toEqual({});
  });

  // Only the last identity is compared, so the final "a" goes out again after "b".
  test('the same identity twice in a row is delivered once', async () => {
    for (const plan of ['a', 'a', 'b', 'a']) await service.identify('7', { plan });

    expect(await arrivedAt('segment')).toMatchObject(['a', 'b', 'a'].map((plan) => ({ traits: { plan } })));
  });

  test('a position is recorded again after 150 m, but not after 50 m', async () => {
    // In latitude, 0.00045 degrees is about 50 m and 0.00135 about 150 m. The third position is
    // measured from 34, the last one recorded, not from the skipped second.
    for (const latitude of [34, 34.00045, 34.00135]) {
      await service.identifyLocationUpdate({ latitude, longitude: -118 });
    }

    expect(await arrivedAt('segment')).toMatchObject(
      ['34', '34.00135'].map((latitude) => ({
        traits: {
          user_shared_lat_mobile: latitude,
          user_shared_lon_mobile: '-118',
          user_shared_location_mobile_updated_at_utc: String(Date.now()),
        },
      })),
    );
  });
});

// The id is the leading number of `campaignId`, so "12abc" gives 12 and "abc" gives null. Broken
// JSON counts as no campaign.
test.each([
  ['{"source":"mail","campaignId":"12abc"}', { source: 'mail', campaignId: '12abc' }, 12],
  ['{"campaignId":"abc"}', { campaignId: 'abc' }, null],
  ['{broken', {}, null],
  [undefined, {}, null],
])('with the stored campaign %s, an event carries %j and the id %p', async (stored, utm, campaignId) => {
  if (stored) await storage.setItem('utm_params', stored);
  service.trackMessageSent({ isHost: true });

  // Fields that the stored campaign lacks are expected as null, not left out.
  const none = { source: null, medium: null, campaign: null, term: null, content: null, campaignId: null };
  expect(await arrivedAt('segment')).toMatchObject([
    { event: 'HostMessageSent', properties: { utm: { ...none, ...utm }, campaignId } },
  ]);
});

test("in a support sign-in, only screens pass: neither the actions nor the phone are the user's", async () => {
  await setGhostUserStatus(true);
  // Of the three calls, an action, a screen and an identify, only the screen may arrive.
  service.client?.userSentMessage();
  await service.client?.screen('Inbox');
  await service.identify('7');

  for (const destination of ['segment', 'braze', 'firebase']) {
    expect(await arrivedAt(destination)).toMatchObject([{ type: 'screen' }]);
  }
});

test('the token of a support sign-in link reaches no destination', async () => {
  await service.track('Deep Link Opened', { url: 'lagunex://ghost?a=secret' });

  for (const destination of ['segment', 'braze', 'firebase']) {
    expect(await arrivedAt(destination)).toMatchObject([{ properties: { url: 'lagunex://ghost' } }]);
  }
});

// `order` tells which impressions passed. 1 repeats 0 and is dropped, 4 passes because its `once`
// is false, and 5 passes because the purge forgot 0.
test('an event with `once` is delivered once per listing and search, until the memory is purged', async () => {
  const impressions = [
    ['12', 'a', true],
    ['12', 'a', true],
    ['13', 'a', true],
    ['12', 'b', true],
    ['12', 'a', false],
  ] as const;
  impressions.forEach(([listingId, searchId, once], order) => {
    service.client?.listListingImpression({ listingId, searchId, once, order });
  });
  // Lets the first five be checked before the memory is emptied.
  await settle();
  service.purgeOnceCache();
  service.client?.listListingImpression({ listingId: '12', searchId: 'a', once: true, order: 5 });

  expect(await arrivedAt('segment')).toMatchObject(
    [0, 2, 3, 4, 5].map((order) => ({ properties: { order } })),
  );
});

test('a listing event names only the amenities that are on offer', async () => {
  // Either flag puts an amenity on offer, and both lists end up in one.
  const [grill, towels] = [{ active: true }, { enable: true }];
  service.trackViewedListing(maya, {
    id: '12',
    amenities: [grill, { active: false }],
    premium_amenities: [towels],
  });

  expect(await arrivedAt('segment')).toMatchObject([
    { properties: { listingId: '12', amenities: [grill, towels], instantBooking: false, coverImageUrl: '' } },
  ]);
});
