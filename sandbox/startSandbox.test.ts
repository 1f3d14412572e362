/*
 * Starts a fresh sandbox on a free port for each test and checks it from outside, mostly through
 * real HTTP calls. `getMe` is the stock signed-in operation that shows whether the API answers at
 * all. Many tests follow one path: set a switch under `/control`, send an operation, then look at
 * the status, the body or the marketplace's state. The marketplace lives in the same process, so a
 * test can also prepare or read its world directly.
 */
import { get } from 'node:http';
import { popupsOf } from './accounts/popups';
import { demoUser } from './data/lookups';
import { showcaseOf } from './data/tables/showcase';
import { dayIn, dayText, shifted } from './data/time';
import { demoAccounts } from './demoAccounts';
import { appHeaders, ask } from './engine/ask';
import { addMessage } from './messages/addMessage';
import { TOURS_PATH } from './pictures/urls';
import { type Sandbox, startSandbox } from './startSandbox';

let sandbox: Sandbox;
beforeEach(async () => {
  // Port 0 lets the system choose, so runs don't collide. The fallback says "app" to everything,
  // so that body proves a path was left to it.
  sandbox = await startSandbox({
    port: 0,
    fallback: { request: (_request, response) => response.end('app') },
  });
});
afterEach(() => sandbox.close());

/**
 * The given headers are spread last, so a test can replace the content type or add an origin.
 */
function post(path: string, body: object = {}, headers: Record<string, string> = {}) {
  return fetch(sandbox.url + path, {
    method: 'POST',
    headers: { ...appHeaders, 'content-type': 'application/json', ...headers },
    body: JSON.stringify(body),
  });
}
/**
 * The default is worked out at each call, so a bare `getMe()` signs in anew; a test about a
 * session that ends has to pass its own token.
 */
const getMe = (token = sandbox.marketplace.signIn('guest')) =>
  post(
    '/api/us/graphql',
    { query: 'query getMe { meQuery { img_url } }' },
    { authorization: `Bearer ${token}` },
  );
const textAt = async (path: string) => (await fetch(sandbox.url + path)).text();

test('serves the API and its pictures, and leaves other paths to the fallback', async () => {
  const { data } = await (await getMe()).json();
  expect((await fetch(data.meQuery.img_url)).headers.get('content-type')).toMatch(/^image\//);
  expect(await textAt('/website')).toBe('app');
  expect(JSON.parse(await textAt('/control/demo'))).toEqual(demoAccounts);
});

test('the static host answers to the names it knows, and to no other', async () => {
  for (const [file, type] of [
    ['pool-passes/dinker-hero.png', 'image/svg+xml'],
    ['app/home/hero-old.png', 'image/webp'],
    ['app/home/hero-nivlo-cropped.avif', 'image/webp'],
  ]) {
    const hero = await fetch(`${sandbox.url}/static/${file}`);
    expect([hero.status, hero.headers.get('content-type')]).toEqual([200, type]);
  }
  // The slashes are escaped because `fetch` would resolve a plain `../` itself, and the server
  // would never see the climb.
  expect((await fetch(`${sandbox.url}/static/pool-passes/..%2F..%2FREADME.md`)).status).toBe(404);
});

test('serves the forecast, and the tiles that exist', async () => {
  const statusAt = async (path: string) => (await fetch(sandbox.url + path)).status;
  expect(await statusAt('/weather/data/2.5/forecast/daily?lat=34&lon=-118')).toBe(200);
  const tile = await fetch(`${sandbox.url}/tiles/3/7/0.svg`);
  expect([tile.status, tile.headers.get('content-type')]).toEqual([200, 'image/svg+xml']);
  // Zoom 3 has 2^3 = 8 columns and rows, 0 to 7, so the 7 above is the last and 8 is beyond the
  // edge either way. The rest are negative, fractional, too deep or short of a number.
  for (const missing of ['3/8/0', '3/0/8', '3/-1/0', '3.5/1/1', '20/0/0', '3/1']) {
    expect([missing, await statusAt(`/tiles/${missing}.svg`)]).toEqual([missing, 404]);
  }
});

test('an answer arrives without being asked for', async () => {
  const { world, channels, now } = sandbox.marketplace;
  const guest = demoUser(world, 'guest');
  const people = world.rooms
    .filter(({ userIds }) => userIds.includes(guest.id))
    .flatMap(({ userIds }) => userIds);
  // Somebody who shares a room with the guest but is neither demo user. NaN equals nothing, so if
  // nobody is found the listener below can't match by accident.
  const host = people.find((id) => id !== guest.id && id !== demoUser(world, 'host').id) ?? NaN;
  // Listening begins before the message is added, so the answer can't slip by unheard.
  const heard = new Promise((resolve) =>
    channels.listen(({ data }) => {
      const { message } = data as { message?: { sender_id: number } };
      if (message?.sender_id === host) resolve(message);
    }),
  );
  // Long enough ago that it is about to be answered.
  addMessage(world, { senderId: guest.id, receiverId: host, text: 'Hello!', at: shifted(now(), -6500) });
  // The message went straight into the world, which starts no timer. Answering an API operation
  // calls `keepTicking`, which can then bring the reply.
  await getMe();
  expect(await heard).toMatchObject({ receiver_id: guest.id, message: expect.stringMatching(/Maya|Hello/) });
});

test('a taken port rejects with the listen error', async () => {
  await expect(startSandbox({ port: Number(new URL(sandbox.url).port) })).rejects.toMatchObject({
    code: 'EADDRINUSE',
  });
});

test('going down drops waiting and new requests, but not the app or the switches', async () => {
  sandbox.marketplace.faults.stall({ times: 1 });
  const waiting = getMe().catch(() => 'dropped');
  // Waits until the stalled request has reached the marketplace; otherwise going down could beat
  // it, and the test would only show a new request being refused.
  while (sandbox.marketplace.requests.length === 0) await new Promise(setImmediate);
  await post('/control/down');
  expect(await waiting).toBe('dropped');
  await expect(getMe()).rejects.toThrow();
  expect(await textAt('/')).toBe('app');
  await post('/control/up');
  expect((await getMe()).status).toBe(200);
});

test('a broken connection gives no answer, whether the operation was done or not', async () => {
  await post('/control/cut', { operation: 'getMe', times: 1 });
  await post('/control/lose', { operation: 'getMe', times: 1, hangUp: true });
  // Each fault holds for one request, so two calls fail and the third gets through.
  for (const _ of ['cut', 'hung up']) await expect(getMe()).rejects.toThrow();
  expect((await getMe()).status).toBe(200);
});

test('a fault is set over HTTP, and a reset ends it along with the sessions', async () => {
  const token = sandbox.marketplace.signIn('guest');
  const body = { error_code: 'AWS_WAF_TOKEN_REQUIRED' };
  await post('/control/fail', { operation: 'getMe', status: 400, body });
  const failed = await getMe(token);
  expect([failed.status, await failed.json()]).toEqual([400, body]);
  await post('/control/reset');
  // One answer shows both: the set body is gone, so the fault has ended, and the old token no
  // longer counts.
  expect(await (await getMe(token)).json()).toEqual({ errors: [{ message: 'Unauthenticated.' }] });
});

test('an answer is lost over HTTP, and the ledger shows what was done', async () => {
  const data = `{ pool_id: 1, date: "${dayText(dayIn('UTC', new Date()) + 20)}", from: "10:00", to: "12:00",
    adult_guests: 2, payment_source_id: "card_1_visa" }`;
  await post('/control/lose', { operation: 'bookPool', times: 1 });
  const { status } = await post(
    '/api/us/graphql',
    { query: `mutation bookPool { bookPool(data: ${data}) { status } }` },
    { authorization: `Bearer ${sandbox.marketplace.signIn('guest')}` },
  );
  // The caller sees a failure although the ledger below holds the charge: the operation was done
  // and only its answer was lost.
  expect(status).toBe(504);
  expect(JSON.parse(await textAt('/control/ledger'))).toMatchObject([
    { kind: 'charge', paidWith: 'card_1_visa' },
  ]);
});

test.each([
  [403, 'from another site', {}, { origin: 'https://elsewhere.test' }],
  [415, 'as a form could send it', {}, { 'content-type': 'text/plain' }],
  [400, 'with a wrong value', { status: 'many' }, {}],
  [413, 'too large', { message: 'x'.repeat(2_000_000) }, {}],
])('answers %i to a switch %s', async (status, _kind, body, headers) => {
  expect((await post('/control/fail', body, headers)).status).toBe(status);
  // A refused switch must leave nothing behind, so the next operation still succeeds.
  expect(await (await getMe()).json()).not.toHaveProperty('errors');
});

test('popups are made due over HTTP', async () => {
  const { world } = sandbox.marketplace;
  await post('/control/popups', { names: ['offseason', 'opt_in'], role: 'host' });
  expect([...popupsOf(world, demoUser(world, 'host').id).keys()]).toEqual(['offseason', 'opt_in']);
  expect((await post('/control/popups', { names: ['winter'] })).status).toBe(400);
});

test('flags and groups are switched over HTTP, and read back as they stand', async () => {
  const { marketplace } = sandbox;
  demoUser(marketplace.world, 'host').email = 'changed@example.com';
  await post('/control/flag', { name: 'nivlo', value: true, role: 'host' });
  // Set after the host's own value, the value for everybody must not overwrite it: the guest reads
  // false, the host still true.
  await post('/control/flag', { name: 'nivlo', value: false });
  await post('/control/group', { group: 'search_v2_group', role: 'host' });
  await post('/control/group', { group: 'search_v2_control' });

  expect(JSON.parse(await textAt('/control/flags'))).toContainEqual(
    expect.objectContaining({ name: 'nivlo', everybody: false, guest: false, host: true }),
  );
  expect(JSON.parse(await textAt('/control/groups'))).toMatchObject([
    { name: 'booking_timeslots', everybody: 'booking_timeslots_group' },
    { everybody: 'search_v2_control', guest: 'search_v2_control', host: 'search_v2_group' },
    { everybody: 'booking_invites_by_party' },
  ]);

  const query =
    '{ groups: getUserExperiments(input: { names: ["search_v2"] }) { group { name is_control } } }';
  const groupsOf = async (token?: string) => (await ask(marketplace, query, { token })).data?.groups;
  expect(await groupsOf(marketplace.signIn('guest'))).toEqual([
    { group: { name: 'search_v2_control', is_control: true } },
  ]);
  expect(await groupsOf(marketplace.signIn('host'))).toEqual([
    { group: { name: 'search_v2_group', is_control: false } },
  ]);
  // Without a session there is no group, even though one is set for everybody.
  expect(await groupsOf()).toEqual([]);
});

// `constructor` is found on a plain object through its prototype, so a bare lookup by name would
// take it for a flag.
test.each([
  ['flag', { name: 'constructor', value: true }, 'memberships, partnerships'],
  ['flag', { name: 'nivlo' }, 'true, false'],
  ['group', { group: 'search_v2' }, 'search_v2_control, search_v2_group'],
  ['group', { group: 'search_v2_control', role: 'newcomerPhone' }, 'guest, host'],
])('the switch %s refuses %j, and names what it takes', async (name, body, choices) => {
  expect(await (await post(`/control/${name}`, body)).json()).toEqual({
    statusCode: 400,
    message: expect.stringContaining(choices),
  });
});

test('refuses a foreign host name that points here', async () => {
  // `node:http` lets the test write the Host header itself. `resume()` throws the body away so
  // that the response can end.
  const status = await new Promise((resolve) =>
    get(`${sandbox.url}/control/demo`, { headers: { host: 'elsewhere.test' } }, (response) =>
      resolve(response.resume().statusCode),
    ),
  );
  expect(status).toBe(403);
});

// The last row ends in a lone `%`, which `decodeURIComponent` would reject, and holds a tag that
// must come out escaped.
test.each([
  ['/privacy', 'Privacy Policy'],
  ['/hc/en-us/articles/301-Host-Badges', 'Host Badges'],
  ['/%3Cscript%3E%', '&#60;script&#62;%'],
])('the web page %s is titled %s', async (path, title) => {
  expect(await textAt(`/web${path}`)).toContain(`<h1>${title}</h1>`);
});

test('the web pages find their letters', async () => {
  const files = [...(await textAt('/web/terms')).matchAll(/url\("(.+?)"\)/g)].map(([, file]) => file);
  const answers = await Promise.all(files.map((file) => fetch(`${sandbox.url}${file}`)));
  // Comparing the whole list also checks that the page names three files; a check of each would
  // pass on an empty list.
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 200]);
});

test('a listing with a tour has a page that shows it, another listing has none', async () => {
  const { tour, noPhotos } = showcaseOf(sandbox.marketplace.world);
  expect(await textAt(tour.tourPath ?? '')).toContain(`<h1>${tour.title}</h1>`);
  expect((await fetch(`${sandbox.url}${TOURS_PATH}/${noPhotos.id}`)).status).toBe(404);
});
