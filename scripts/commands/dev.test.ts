/*
 * Starts a real bundler once, on a free port, and asks it for a page and for a WebSocket under two
 * host names. Each connection goes to localhost; the name travels only in the Host header.
 * `outcomeOf` reduces each answer to a status code, 'connected' or 'refused'.
 */
import { type ClientRequest, get } from 'node:http';
import { freePort, startBundler, untilAnswering } from './dev';

let port: number;
let bundler: ReturnType<typeof startBundler>;

beforeAll(async () => {
  port = await freePort();
  bundler = startBundler(port);
  await untilAnswering(port);
});

afterAll(() => bundler.kill());

function outcomeOf(request: ClientRequest) {
  return new Promise((resolve) => {
    request.on('response', ({ statusCode }) => resolve(statusCode));
    request.on('upgrade', (_, socket) => {
      // An upgraded socket is handed over to the listener, so it must be closed here.
      socket.destroy();
      resolve('connected');
    });
    // 'refused' means a connection that failed, not an error status.
    request.on('error', () => resolve('refused'));
  });
}

// As a page reaches it whose own name was made to mean this machine.
test.each([
  ['localhost', 200, 'connected'],
  ['attacker.test', 'refused', 'refused'],
])("the bundler's own port answers a page of %s: %s", async (name, page, socket) => {
  const host = `${name}:${port}`;
  const upgrade = {
    connection: 'Upgrade',
    upgrade: 'websocket',
    'sec-websocket-version': '13',
    'sec-websocket-key': 'dGhlIHNhbXBsZSBub25jZQ==',
  };
  const ask = (path: string, headers = {}) =>
    outcomeOf(get({ host: 'localhost', port, path, headers: { host, ...headers }, agent: false }));

  expect([await ask('/status'), await ask('/hot', upgrade)]).toEqual([page, socket]);
});
