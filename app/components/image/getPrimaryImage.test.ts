/*
 * Checks which photo is chosen for a listing and what address it gets.
 */
import { Dimensions, PixelRatio } from 'react-native';
import { getPrimaryImage } from './getPrimaryImage';
import { poolDefaultImage } from './poolDefaultImage';

test('takes the cover, else the first photo, else the default picture', () => {
  const first = { id: 1, url: 'https://a.test/1.jpg' };
  const cover = { id: 2, url: 'https://a.imgix.net/2.jpg', cover: true };

  // The width is the window's less 60, and `dpr` is one above the screen's density.
  expect(getPrimaryImage([first, cover])).toEqual({
    id: 2,
    uri: `${cover.url}?w=${Dimensions.get('window').width - 60}&h=134&fit=crop&dpr=${PixelRatio.get() + 1}`,
    cache: 'force-cache',
  });
  // The first photo is not on imgix, so its address stays bare.
  expect(getPrimaryImage([first, { ...cover, cover: false }])).toMatchObject({ id: 1, uri: first.url });
  expect(getPrimaryImage([])).toBe(poolDefaultImage);
});
