/*
 * Checks which addresses get rendition parameters, and where these land: after an existing query
 * and before the fragment.
 */
import { PixelRatio } from 'react-native';
import { safeAddImgixParams } from './safeAddImgixParams';

// The file and data addresses contain "imgix" too, but their schemes keep them unchanged.
test.each([
  ['https://a.imgix.test/p.jpg', 'w=80', 'https://a.imgix.test/p.jpg?w=80&dpr=3.625'],
  ['https://a.imgix.test/p.jpg?v=2#top', 'w=80', 'https://a.imgix.test/p.jpg?v=2&w=80&dpr=3.625#top'],
  ['https://a.imgix.test/p.jpg', '', 'https://a.imgix.test/p.jpg'],
  ['https://other.test/p.jpg', 'w=80', 'https://other.test/p.jpg'],
  ['file:///cache/imgix.jpg', 'w=80', 'file:///cache/imgix.jpg'],
  ['data:image/png;base64,imgix', 'w=80', 'data:image/png;base64,imgix'],
  [null, 'w=80', null],
])('%s with %j is %s', (url, params, sized) => {
  // A fixed density of 2.625 makes the expected `dpr` 3.625 on any machine.
  jest.spyOn(PixelRatio, 'get').mockReturnValue(2.625);
  expect(safeAddImgixParams(url, params)).toBe(sized);
});
