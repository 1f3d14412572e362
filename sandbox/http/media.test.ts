/*
 * Tests media addresses over HTTP against a running sandbox: first how a text is escaped and
 * broken into lines, then which blended texts reach a picture. The tests share one server, started
 * on port 0 so that the system picks a free port.
 */
import { type Sandbox, startSandbox } from '../startSandbox';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
afterAll(() => sandbox.close());

/**
 * Base64 may hold a +, which a query would read as a space if it were not encoded.
 */
const to64 = (text: string) => encodeURIComponent(Buffer.from(text).toString('base64'));
const PICTURE = '/media/listings/pool/1/0.svg';

async function get(path: string) {
  const response = await fetch(`${sandbox.url}${path}`);
  expect([response.status, response.headers.get('content-type')]).toEqual([200, 'image/svg+xml']);
  return response.text();
}

const linesOf = (svg: string) => Array.from(svg.matchAll(/<tspan.*?>(.*?)<\/tspan>/g), ([, line]) => line);

test('a text becomes a picture of whole lines, whatever is written in it', async () => {
  // Sixty letters without a space are too wide for one line, so they must be broken and yet lose
  // nothing.
  const text = `Swim & "splash" <b>today</b>\u0000 🏊🏽‍♀️\n${'x'.repeat(60)}`;
  const svg = await get(`/~text?w=920&txt-size=44&txt-pad=32&bg=%22onload&txt64=${to64(text)}`);
  const lines = linesOf(svg);
  expect(lines[0]).toBe('Swim &#38; "splash" &#60;b&#62;today&#60;/b&#62; 🏊🏽‍♀️');
  expect(lines.slice(1).join('')).toBe('x'.repeat(60));
  expect(lines.length).toBeGreaterThan(2);
  expect(svg).not.toContain('onload');
});

test('only our own text pictures are written on a picture', async () => {
  const plain = await get(PICTURE);
  const text = `/~text?txt64=${to64('Swim with us')}`;
  const blended = (address: string) => get(`${PICTURE}?w=1080&ar=9%3A16&blend64=${to64(address)}`);

  const story = await blended(sandbox.url + text);
  expect(story).toMatch(/ width="1080" height="1920"/);
  expect(linesOf(story)).toEqual(['Swim with us']);

  // A foreign host, the right host with another path, and no address at all: each must leave the
  // picture as it was, size included.
  for (const address of [`https://elsewhere.test${text}`, sandbox.url + PICTURE, 'nonsense']) {
    expect(await blended(address)).toBe(plain);
  }
});
