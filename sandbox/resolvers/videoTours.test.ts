/*
 * Follows the replacement of a listing's video as a guest would see it: the old one plays while
 * the new one is prepared, the new one takes over when ready, and removal leaves none. A movable
 * clock stands in for the waiting time.
 */
import { listingById } from '../data/lookups';
import { shifted } from '../data/time';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { VIDEO_PREPARATION } from '../video-tours/videoTours';

const LISTING_ID = 1;

test('guests see the old video until the new one is prepared, and none once it is removed', async () => {
  // The marketplace reads this variable through a closure, so assigning a new time moves its
  // clock.
  let time = new Date('2031-07-02T17:00Z');
  const marketplace = createMarketplace({ now: () => time });
  const listing = listingById(marketplace.world, LISTING_ID);
  const still = listing.photos[0];
  if (!still) throw new Error('The demo pool has photos.');
  // Reuses a still photo as the base for the old video; playbackPath is what sets it apart.
  listing.photos.push({ ...still, id: 800, cover: false, index: 99, playbackPath: '/old.mp4' });
  listing.newVideo = { id: 801, playbackPath: '/new.mp4', readyAt: shifted(time, VIDEO_PREPARATION) };

  const token = marketplace.signIn('host');
  const look = async () => {
    const query = `{
      listingVideo(listingId: ${LISTING_ID}) { id isReady }
      poolPublic(id: ${LISTING_ID}) { images { playback_url } }
    }`;
    const { data } = await ask<{
      listingVideo: object | null;
      poolPublic: { images: { playback_url: string | null }[] };
    }>(marketplace, query, { token });
    // Images without a playback url are dropped, which leaves just the videos.
    const videos = data?.poolPublic.images.flatMap(({ playback_url }) => playback_url ?? []);
    return [data?.listingVideo, videos?.map((address) => new URL(address).pathname)];
  };

  expect(await look()).toEqual([{ id: '801', isReady: false }, ['/old.mp4']]);
  // Moves the clock exactly to readyAt, so the test also fixes that this very moment counts as
  // ready.
  time = shifted(time, VIDEO_PREPARATION);
  expect(await look()).toEqual([{ id: '801', isReady: true }, ['/new.mp4']]);

  await ask(marketplace, `mutation { removeListingVideo(listingId: ${LISTING_ID}) { succeeded } }`, {
    token,
  });
  expect(await look()).toEqual([null, []]);
});
