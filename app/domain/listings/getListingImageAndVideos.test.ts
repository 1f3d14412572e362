/*
 * Checks the order of a listing's pictures, cover first, then video, then photos, for both the
 * full listing and the search result.
 */
import { getListingImageAndVideos } from './getListingImageAndVideos';
import { getSearchListingImageAndVideos } from './getSearchListingImageAndVideos';

const tour = { video_thumbnail_url: 'poster', video_playback_url: 'stream' };
const video = { url: 'poster', playbackUrl: 'stream' };
const imagesOf = (...urls: (string | null)[]) => urls.map((url) => ({ url }));

// The video's picture is taken out of the further photos once, from the back: after cover "1", two
// "poster" entries leave one. A cover that is itself "poster" stays. With an empty cover address
// the video moves to the front, and a video without a thumbnail is dropped.
test.each([
  [{ images: imagesOf('1', '2', '3'), ...tour }, [{ url: '1' }, video, { url: '2' }, { url: '3' }]],
  [{ images: imagesOf('', '2', null, '4'), ...tour }, [video, { url: '2' }, { url: '4' }]],
  [{ images: imagesOf('1', '2', 'poster', '3'), ...tour }, [{ url: '1' }, video, { url: '2' }, { url: '3' }]],
  [{ images: imagesOf('1', 'poster', 'poster'), ...tour }, [{ url: '1' }, video, { url: 'poster' }]],
  [{ images: imagesOf('poster', '2'), ...tour }, [{ url: 'poster' }, video, { url: '2' }]],
  [
    { images: [{ url: 'poster' }, { url: '2' }, { url: '3', cover: true }], ...tour },
    [{ url: '3' }, video, { url: '2' }],
  ],
  [{ images: [], ...tour }, [video]],
  [{ images: imagesOf('1'), video_thumbnail_url: '', video_playback_url: 'stream' }, [{ url: '1' }]],
  [undefined, []],
])('the pictures of listing %j', (listing, media) => {
  expect(getListingImageAndVideos(listing)).toEqual(media);
});

// Both the empty cover and the empty address between the photos vanish, which leaves the video
// first.
test('a search result keeps all its further photos, and has no gaps', () => {
  const listing = { cover_image_url: '', image_urls: ['1', '', '2'], ...tour };
  expect(getSearchListingImageAndVideos(listing)).toEqual([video, { url: '1' }, { url: '2' }]);
});
