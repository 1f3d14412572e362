/*
 * Takes one listing through the whole life of a boost, on a marketplace whose clock the test moves
 * by hand. A guest's search shows the ranking and the host's queries show the status, so both are
 * checked against the same moment. The steps must stay in this order, because each relies on the
 * photos, status, boost and time left by the one before.
 */
import { ListingStatus } from '../data/Listing';
import { listingById } from '../data/lookups';
import { DAY, shifted } from '../data/time';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const COURT = 2;

test('a boost lifts a listing to the top of the search, once and for two weeks', async () => {
  // The marketplace gets a function that reads this variable, so assigning a new date later moves
  // its time as well.
  let now = new Date('2027-06-21T19:00:00Z');
  const marketplace = createMarketplace({ now: () => now });
  const court = listingById(marketplace.world, COURT);
  const { latitude, longitude } = court.address;
  const send = async <Answer>(query: string, as: 'guest' | 'host') =>
    (await ask<{ answer: Answer }>(marketplace, query, { token: marketplace.signIn(as) })).data?.answer;

  // Searches from the listing's own coordinates, so distance cannot be what keeps it from coming
  // first.
  async function look() {
    const found = await send<{ data: { id: number }[] }>(
      `{ answer: dynamicSearch(data: { latitude: ${latitude}, longitude: ${longitude} }) { data { id } } }`,
      'guest',
    );
    const boost = await send<{ status: string }>(
      `{ answer: searchBoost(listing_id: ${COURT}) { status } }`,
      'host',
    );
    return { isFirst: Number(found?.data[0]?.id) === COURT, status: boost?.status };
  }
  const turnOn = async () =>
    (
      await send<{ success: boolean }>(
        `mutation { answer: useSearchBoost(listing_id: ${COURT}) { success } }`,
        'host',
      )
    )?.success;

  // Array elements are awaited from left to right, so the refused attempt is over before the
  // search looks for any effect.
  expect([await turnOn(), await look()]).toEqual([false, { isFirst: false, status: 'not_available' }]);
  const readCard = async () =>
    (
      await send<{ preReqs: { userFacingDescription: string } }>(
        `{ answer: searchBoost(listing_id: ${COURT}) { preReqs { userFacingDescription } } }`,
        'host',
      )
    )?.preReqs.userFacingDescription;
  expect(await readCard()).toMatch(/^Add more photos, and appear higher/);
  const [photo] = court.photos;
  if (photo) court.photos = Array.from({ length: 8 }, (_, index) => ({ ...photo, index }));
  court.status = ListingStatus.Paused;
  expect(await readCard()).toMatch(/^Open your court for bookings, and appear higher/);
  court.status = ListingStatus.Live;
  expect(await look()).toEqual({ isFirst: false, status: 'available' });

  expect([await turnOn(), await turnOn()]).toEqual([true, false]);
  now = shifted(now, 14 * DAY - 1);
  expect(await look()).toEqual({ isFirst: true, status: 'in_use' });
  // One step earlier the boost still held; at exactly 14 days it has ended, so the end itself is
  // excluded.
  now = shifted(now, 1);
  expect([await turnOn(), await look()]).toEqual([false, { isFirst: false, status: 'used' }]);
});
