/*
 * Checks a direct link, one percent-encoded inside another link, and an ordinary link whose query
 * must survive.
 */
import { redactGhostLink } from './redactGhostLink';

test.each([
  ['lagunex://ghost?a=secret', 'lagunex://ghost'],
  ['https://links.example/x?link=lagunex%3A%2F%2Fghost%3Fa%3Dsecret', 'https://links.example/x'],
  ['lagunex://pooldetails/12?utm_source=mail', 'lagunex://pooldetails/12?utm_source=mail'],
])('%s is reported as %s', (url, reported) => {
  expect(redactGhostLink(url)).toBe(reported);
});
