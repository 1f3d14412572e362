/*
 * Runs `splitDescription` over a table of descriptions and compares the result as one string, in
 * which `read` puts brackets around links. Bare addresses of other sites must vanish, while words
 * that merely contain a dot must stay.
 */
import { config } from '@/core/config';
import { splitDescription } from './splitDescription';

/**
 * Taken from the config, so the cases follow whatever short link address is set there.
 */
const host = config.ONELINK_URL.replace(/^https:\/\/|\/$/g, '');

/** Links in brackets. */
const read = (description: string) =>
  splitDescription(description)
    .map(({ text, isLink }) => (isLink ? `[${text}]` : text))
    .join('');

// An address with a path or a comma stays as plain text, double blanks shrink to one, and `\r\n`
// becomes `\n`. A short link that `isSignInLink` recognises stays readable but gets no brackets.
test.each([
  ['Photos at palms.example.com every week', 'Photos at every week'],
  ['https://www.palms.example.com Hello', 'Hello'],
  [
    'See palms.example.com/pool or palms.example.com, too',
    'See palms.example.com/pool or palms.example.com, too',
  ],
  ['Heated to 30.5 degrees,  e.g. at night', 'Heated to 30.5 degrees, e.g. at night'],
  [`Rules: ${host}/a-b?c=%20d (new)`, `Rules: [${host}/a-b?c=%20d] (new)`],
  [`www.${host} https://${host}/x`, `[www.${host}] [https://${host}/x]`],
  [
    `Pay at ${host}/x?af_dp=lagunex%3A%2F%2Fghost%3Fa%3D7`,
    `Pay at ${host}/x?af_dp=lagunex%3A%2F%2Fghost%3Fa%3D7`,
  ],
  // Others may own these.
  [
    `${host}.evil.example ${host.replace('.', 'x')}/a javascript:${host}`,
    `${host}.evil.example ${host.replace('.', 'x')}/a javascript:${host}`,
  ],
  ['https://palms.example www.palms.example palms.co.nz Hello', 'Hello'],
  // Here only a blank is missing.
  ['Enjoy the pool.Bring towels', 'Enjoy the pool.Bring towels'],
  ['Bring no glass.children swim with an adult', 'Bring no glass.children swim with an adult'],
  ['Bring a ball.net and lines are there', 'Bring a ball.net and lines are there'],
  ['One\r\ntwo', 'One\ntwo'],
  ['', ''],
])('%j reads %j', (description, shown) => {
  expect(read(description)).toBe(shown);
});
