import { isSignInLink } from './isSignInLink';

test.each([
  ['https://lagunex.test/ghost?a=7', true],
  ['https://www.lagunex.test/au/GHOST/?b=1&a=7', true],
  ['https://lagunex.test/%67host?a=7', true],
  // The phone opens the app for these pages, and the app then finds the other word.
  ['https://lagunex.test/s?a=7&b=/ghost', true],
  // A browser goes one up.
  ['https://lagunex.test/messages/../ghost?a=7&b=%', true],
  ['https://lagunex.onelink.test/x?af_dp=lagunex%3A%2F%2Fghost%3Fa%3D7', true],
  ['https://lagunex.test/login?next=%252Fghost%253Fa%253D7', true],
  ['https://lagunex.test/ghost', false],
  ['https://ghostpools.test/pooldetails/7?a=7', false],
])('%s signs in to another account: %s', (link, expected) => expect(isSignInLink(link)).toBe(expected));
