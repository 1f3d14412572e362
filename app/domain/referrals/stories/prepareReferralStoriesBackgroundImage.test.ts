/*
 * Runs the background's preparation for each kind of address the package may give, and compares
 * the content of the resulting file. No address and a failed download must both give null.
 */
import { files } from '@/platform/files';
import { packagedAddress } from '@/platform/files/packagedAddress';
import { prepareReferralStoriesBackgroundImage } from './prepareReferralStoriesBackgroundImage';

jest.mock('@/platform/files/packagedAddress');

const PICTURE = 'UE9PTA==';
const path = `${files.cachesFolder}/invite-friends-v2-stories-background.png`;

test.each([
  ['a file', 'file:///packaged.png', 200, PICTURE],
  ['a resource', 'data:image/png,POOL', 200, PICTURE],
  ['on the development server', 'https://metro.test/pool.png', 200, PICTURE],
  ['missing there', 'https://metro.test/pool.png', 404, undefined],
  ['unknown', '', 200, undefined],
])('a background that is %s', async (_where, address, status, expected) => {
  // Only the first address leads to this file; the others have to get their content elsewhere.
  await files.writeBase64('/packaged.png', PICTURE);
  jest.mocked(packagedAddress).mockResolvedValue(address);
  // Each call builds a new Response, because a body can be read only once.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('POOL', { status }));

  const story = await prepareReferralStoriesBackgroundImage();
  expect(story && (await files.readBase64(story.backgroundImage))).toBe(expected ?? null);
  if (story) expect(story.cachePathToRemove).toBe(path);
});
