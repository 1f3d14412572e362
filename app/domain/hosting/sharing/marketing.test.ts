/*
 * Checks the builders behind sharing a listing, then the step that turns a picture's address into
 * a file for a story. Most results are compared whole, but the story picture's address is taken
 * apart again, because its text lies within two layers of base64. The file cases go through
 * `files` and replace only `fetch` or a single write.
 */
import { config } from '@/core/config';
import { files } from '@/platform/files';
import { buildInstagramStoriesShareImageUrl } from './buildInstagramStoriesShareImageUrl';
import { buildMarketingShareLinkItems } from './buildMarketingShareLinkItems';
import { buildMarketingStoriesOverlay } from './buildMarketingStoriesOverlay';
import { prepareInstagramStoriesBackgroundUri } from './prepareInstagramStoriesBackgroundUri';
import { withListingShareUtm } from './withListingShareUtm';

const UTM = 'utm_source=manage_share_button&utm_medium=app&utm_campaign=42';

// In the second row, a `utm_source` given twice becomes one in the place of the first, as
// `URLSearchParams.set` does, while the other parameters and the fragment survive. Without a
// scheme, `new URL` throws and the text comes back unchanged.
test.each([
  ['https://pools.test/pooldetails/42', `https://pools.test/pooldetails/42?${UTM}`],
  [
    'https://pools.test/42?a=1&utm_source=mail&b=%C3%BC&utm_source=app#photos',
    'https://pools.test/42?a=1&utm_source=manage_share_button&b=%C3%BC&utm_medium=app&utm_campaign=42#photos',
  ],
  ['pools.test/42', 'pools.test/42'],
  ['', ''],
])('%j is shared as %s', (link, shared) => {
  expect(withListingShareUtm(link, 42)).toBe(shared);
});

test('the server says by which ways a listing is shared', () => {
  const handlers = {
    onFacebook: jest.fn(),
    onInstagram: jest.fn(),
    onStories: jest.fn(),
    onEmail: jest.fn(),
    onText: jest.fn(),
    onQrCode: jest.fn(),
    onShareTo: jest.fn(),
  };
  const cards = [
    ['Facebook', 'third-party/facebook', true],
    ['Instagram', 'share-2', true],
    ['Stories', 'share-2', true],
    ['Email', 'unheard-of', false],
    ['Text', null, false],
    ['QrCode', 'qr-code', false],
    ['ShareTo', 'share-2', false],
    ['Carrier pigeon', 'share-2', false],
  ].map(
    ([target, icon, isFull]) => ({ target, icon, isFull, title: `By ${target}`, isMobile: true }) as const,
  );
  // The extra card in front repeats Facebook without being for mobile, so the titles match only if
  // it is dropped.
  const items = buildMarketingShareLinkItems([{ ...cards[0], isMobile: false }, ...cards], handlers);

  expect(items.map(({ title }) => title)).toEqual(cards.map(({ title }) => title));
  expect(items[0]).toMatchObject({ icon: 'third-party/facebook', isIconFullCircle: true });
  expect(items[3]).toMatchObject({ icon: 'qr-code', iconBackground: 'background-accent' });
  for (const { onPress } of items) onPress();
  const { onQrCode, onShareTo, ...others } = handlers;
  expect(Object.values(others).map(({ mock }) => mock.calls)).toEqual(
    cards.slice(0, 5).map((card) => [[card]]),
  );
  // `onShareTo` is called twice, for its own card and for the carrier pigeon. Neither of these two
  // handlers is given the card.
  expect([onQrCode.mock.calls, onShareTo.mock.calls]).toEqual([[[]], [[], []]]);
});

// 989 letters, a line break and the 10 of `pools.test` make exactly 1000 and stay whole. With 990
// the sum is 1001, so 999 units are kept and the ellipsis is the 1000th. In the last row the cut
// after 999 units splits the first emoji, whose half is dropped too, leaving 998 letters and the
// ellipsis.
test.each([
  ['with its link', ' Swim! ', ' pools.test ', ' Swim! \npools.test'],
  ['alone', 'Swim!', '  ', 'Swim!'],
  ['of 1000 units', 'a'.repeat(989), 'pools.test', `${'a'.repeat(989)}\npools.test`],
  ['of one more', 'a'.repeat(990), 'pools.test', `${'a'.repeat(990)}\npools.te…`],
  ['cut within an emoji', `${'a'.repeat(998)}🏊🏊`, '', `${'a'.repeat(998)}…`],
])('a story’s text %s', (_how, text, link, overlay) => {
  expect(buildMarketingStoriesOverlay(text, link)).toBe(overlay);
});

describe('a story’s picture', () => {
  const read64 = (text: string | null) => Buffer.from(text ?? '', 'base64').toString();

  // The first address has capitals, a subdomain and a port; the second already has a query, which
  // the new parameters must join with `&`.
  test.each(['https://Pools.CDN.test:8080/a.jpg', 'https://cdn.test/a.jpg?v=2'])('at %s', (picture) => {
    jest.replaceProperty(config, 'IMAGE_CDN_DOMAIN', 'cdn.test');
    const address = buildInstagramStoriesShareImageUrl(picture, ' Plouf 🏊 à midi ');
    expect(address).toMatch(`${picture}${picture.includes('?') ? '&' : '?'}w=1080&ar=9%3A16&fit=crop&auto=`);
    // The blended layer is an address of its own, on the photo's origin, and carries the trimmed
    // text in its `txt64`.
    const text = new URL(read64(new URL(address).searchParams.get('blend64')));
    expect(`${text.origin}${text.pathname}`).toBe(`${new URL(picture).origin}/~text`);
    expect(read64(text.searchParams.get('txt64'))).toBe('Plouf 🏊 à midi');
  });

  // In order: a blank text, a text that makes `encodeURIComponent` throw, a host that ends in the
  // domain but without a dot before it, the domain in the path only, and a scheme other than http.
  test.each([
    ['https://cdn.test/a.jpg', '  '],
    ['https://cdn.test/a.jpg', 'half an emoji \uD83C'],
    ['https://notcdn.test/a.jpg', 'Swim!'],
    ['https://other.test/cdn.test/a.jpg', 'Swim!'],
    ['file:///cdn.test/a.jpg', 'Swim!'],
  ])('stays %s for %j', (picture, text) => {
    jest.replaceProperty(config, 'IMAGE_CDN_DOMAIN', 'cdn.test');
    expect(buildInstagramStoriesShareImageUrl(picture, text)).toBe(picture);
  });
});

const CACHED = `${files.cachesFolder}/marketing-hero-instagram-stories-bg`;

// The type is matched in any case, so `JPG` gives a `.jpg`, while every other type is written as
// `.png`. A data address without a comma holds no picture and gives null.
test.each([
  ['https://cdn.test/a.jpg', 200, `${CACHED}.png`, true],
  ['https://cdn.test/a.jpg', 404, null, true],
  ['data:image/JPG;base64,UE9PTA==', 200, `${CACHED}.jpg`, true],
  ['data:image/webp;base64,UE9PTA==', 200, `${CACHED}.png`, true],
  ['data:image/png', 200, null, true],
  ['file:///photos/pool.png', 200, '/photos/pool.png', false],
  ['/photos/gone.png', 200, null, false],
])('%s, answered with %i, is posted from %s', async (address, status, path, isCopy) => {
  // Each source holds the same picture, so one check of the content at the end serves them all.
  await files.writeBase64('/photos/pool.png', 'UE9PTA==');
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('POOL', { status }));

  const background = await prepareInstagramStoriesBackgroundUri(address);
  // Only a copy in the caches folder is named for removal; a file that was already on the phone
  // must outlive the share.
  expect(background).toEqual(
    path && { backgroundImage: `file://${path}`, cachePathToRemove: isCopy ? path : null },
  );
  if (path) expect(await files.readBase64(path)).toBe('UE9PTA==');
});

// The rejected write is caught within, so the caller gets null and not an error.
test('a phone without room posts no story', async () => {
  jest.spyOn(files, 'writeBase64').mockRejectedValue(new Error('This phone has no room left.'));
  expect(await prepareInstagramStoriesBackgroundUri('data:image/png;base64,UE9PTA==')).toBeNull();
});
