/*
 * Tests photo and video uploads over real HTTP against a sandbox that runs in the same process.
 * Requests go out through `call`, mostly with a body from `form`, and the results are read both
 * from the answers and from `listing`, the live object that the server changes. Each test gets a
 * fresh sandbox, so none sees the photos or faults of another.
 */
import type { Listing } from '../data/Listing';
import { demoUser, listingsOfHost } from '../data/lookups';
import { type Sandbox, startSandbox } from '../startSandbox';
import { showNewVideos, VIDEO_PREPARATION } from '../video-tours/videoTours';
import { MAX_PHOTOS } from './uploads';

let sandbox: Sandbox;
let listing: Listing;
// Port 0 lets the system pick a free port, so `sandbox.url` is known only after this has run.
beforeEach(async () => {
  sandbox = await startSandbox({ port: 0 });
  const { world } = sandbox.marketplace;
  listing = listingsOfHost(world, demoUser(world, 'host').id)[0] as Listing;
});
afterEach(() => sandbox.close());

/**
 * The default token is made at the time of the call, in the sandbox of the running test. No
 * content type is set, because `fetch` adds it together with the boundary of the form.
 */
function call(method: string, path: string, body?: FormData, token = sandbox.marketplace.signIn('host')) {
  const headers = { authorization: `Bearer ${token}` };
  return fetch(`${sandbox.url}/api/us/rest/listings/${listing.id}/${path}`, { method, headers, body });
}

function form({ type = 'image/gif', content = 'GIF89a', index = 0 } = {}) {
  const data = new FormData();
  data.append('file', new File([content], 'image.jpg', { type }));
  data.append('cover', String(index === 0));
  data.append('index', String(index));
  data.append('fromOnboarding', 'false');
  return data;
}

test('a photo becomes the cover, is served, and leaves no trace when deleted', async () => {
  // Copies, because an upload changes `cover` and `index` on the photo objects themselves.
  const before = listing.photos.map((photo) => ({ ...photo }));
  const { id, url } = await (await call('POST', 'images', form())).json();
  expect(listing.photos.filter(({ cover }) => cover)).toMatchObject([{ id, index: 0 }]);
  const served = await fetch(url);
  expect([served.headers.get('content-type'), await served.text()]).toEqual(['image/gif', 'GIF89a']);

  expect((await call('DELETE', `images?imageId=${id}`)).status).toBe(200);
  expect(listing.photos).toEqual(before);
  expect((await fetch(url)).status).toBe(404);
});

test('a photo is stored though its answer gets lost', async () => {
  const before = listing.photos.length;
  sandbox.marketplace.faults.lose({ operation: 'uploadPhoto' });
  expect((await call('POST', 'images', form())).status).toBe(504);
  expect(listing.photos).toHaveLength(before + 1);
});

test('photos that arrive out of order end in order, up to the maximum', async () => {
  listing.photos = [];
  const ids = [];
  // Counts down from 29 to 0, so the last photo arrives first. `unshift` puts the ids in the order
  // that the listing should have.
  for (let index = MAX_PHOTOS - 1; index >= 0; index--) {
    ids.unshift((await (await call('POST', 'images', form({ index }))).json()).id);
  }
  expect(listing.photos.map(({ id }) => id)).toEqual(ids);
  expect(await (await call('POST', 'images', form())).json()).toEqual({
    statusCode: 400,
    message: expect.stringContaining('max number of images'),
  });
});

test('a video replaces the last one and is served in ranges', async () => {
  for (const content of ['old', '0123456789'])
    await call('POST', 'videos', form({ type: 'video/mp4', content }));
  const videos = () => listing.photos.filter(({ playbackPath }) => playbackPath);
  expect(videos()).toHaveLength(0);
  // Passes a later time instead of waiting for the video to be prepared.
  showNewVideos(sandbox.marketplace.world, new Date(Date.now() + VIDEO_PREPARATION));
  expect(videos()).toHaveLength(1);

  const read = async (range: string) => {
    const response = await fetch(sandbox.url + videos()[0]?.playbackPath, { headers: { range } });
    return [response.status, response.headers.get('content-range'), await response.text()];
  };
  expect(await read('bytes=2-4')).toEqual([206, 'bytes 2-4/10', '234']);
  expect(await read('bytes=7-')).toEqual([206, 'bytes 7-9/10', '789']);
  // A range without a start counts from the end: the last 2 of 10 bytes are 8 and 9.
  expect(await read('bytes=-2')).toEqual([206, 'bytes 8-9/10', '89']);
  expect(await read('bytes=10-')).toEqual([416, 'bytes */10', '']);
});

// The uploads are functions because this table is built before `beforeEach` has started a sandbox.
test.each([
  [401, 'with a bad token', () => call('POST', 'images', form(), 'made-up')],
  [403, "to another's listing", () => call('POST', 'images', form(), sandbox.marketplace.signIn('guest'))],
  [415, 'that a browser would run', () => call('POST', 'images', form({ type: 'image/svg+xml' }))],
  [415, 'that is only called a photo', () => call('POST', 'images', form({ content: 'a letter' }))],
  [400, 'without a file', () => call('POST', 'images')],
])('answers %i to an upload %s', async (status, _kind, upload) => {
  const before = listing.photos.length;
  expect((await upload()).status).toBe(status);
  expect(listing.photos).toHaveLength(before);
});
