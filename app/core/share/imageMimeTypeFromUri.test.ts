/*
 * Checks the type guessed from an address: capitals and a query still give JPEG, while a fragment
 * or a missing dot gives PNG.
 */
import { imageMimeTypeFromUri } from './imageMimeTypeFromUri';

test.each([
  ['https://pictures.test/POOL.JPG', 'image/jpeg'],
  ['https://pictures.test/pool.jpeg?width=300', 'image/jpeg'],
  ['https://pictures.test/pool.jpg#deck', 'image/png'],
  ['https://pictures.test/pool.webp', 'image/png'],
  ['https://pictures.test/jpg', 'image/png'],
])('%s is an %s', (uri, type) => {
  expect(imageMimeTypeFromUri(uri)).toBe(type);
});
