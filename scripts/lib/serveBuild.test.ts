/*
 * Starts a real HTTP server on a temporary build folder and asks it for pages, files and byte
 * ranges. The folder and server are made once and shared, since no test changes them.
 */
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, get, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { text } from 'node:stream/consumers';
import { serveBuild } from './serveBuild';

/**
 * A hyphen, 32 hex digits and a dot make this name count as hashed, so it may be cached for good.
 */
const SCRIPT = 'index-0123456789abcdef0123456789abcdef.js';
let folder: string;
let server: Server;

beforeAll(async () => {
  folder = mkdtempSync(path.join(tmpdir(), 'build-'));
  mkdirSync(path.join(folder, 'build'));
  // This lies beside the build folder, within reach of a path that climbs out by one level.
  writeFileSync(path.join(folder, 'secret.txt'), 'secret');
  writeFileSync(path.join(folder, 'build/index.html'), 'page');
  writeFileSync(path.join(folder, 'build', SCRIPT), 'script');
  server = createServer(serveBuild(path.join(folder, 'build')));
  // Port 0 lets the system choose a free one.
  await once(server.listen(0, '127.0.0.1'), 'listening');
});

afterAll(() => {
  server.close();
  rmSync(folder, { recursive: true });
});

// The dot in `from=a.b` must not make a page look like a file, and `%E0%A4%A` is a broken escape
// that cannot be decoded.
test.each([
  ['/', 200, 'page', 'no-cache'],
  ['/listings/12?from=a.b', 200, 'page', 'no-cache'],
  [`/${SCRIPT}`, 200, 'script', 'public, max-age=31536000, immutable'],
  ['/missing.js', 404, '', undefined],
  ['/../secret.txt', 404, '', undefined],
  ['/%2e%2e%2fsecret.txt', 404, '', undefined],
  ['/%E0%A4%A.js', 404, '', undefined],
])('%s answers %d', async (asked, status, body, caching) => {
  // Not fetch, which would tidy the path before sending it.
  const { port } = server.address() as AddressInfo;
  // Without an agent the connection is not kept for reuse, so it does not hold up closing the
  // server.
  const [answer] = await once(get({ host: '127.0.0.1', port, path: asked, agent: false }), 'response');
  expect([answer.statusCode, await text(answer), answer.headers['cache-control']]).toEqual([
    status,
    body,
    caching,
  ]);
});

// The script has six bytes, 0 to 5: an end of 99 is cut to 5, and a start at 6 gets the whole
// file.
test.each([
  ['bytes=0-1', 206, 'sc', 'bytes 0-1/6'],
  ['bytes=2-', 206, 'ript', 'bytes 2-5/6'],
  ['bytes=4-99', 206, 'pt', 'bytes 4-5/6'],
  ['bytes=6-', 200, 'script', null],
  ['bytes=0-1,3-4', 200, 'script', null],
])('the range %s answers %d', async (range, ...expected) => {
  const { port } = server.address() as AddressInfo;
  const answer = await fetch(`http://127.0.0.1:${port}/${SCRIPT}`, {
    headers: { range, connection: 'close' },
  });
  expect([answer.status, await answer.text(), answer.headers.get('content-range')]).toEqual(expected);
});
