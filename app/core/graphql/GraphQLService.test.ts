/*
 * Drives the GraphQL client against the sandbox and looks at what leaves the phone and what comes
 * back: endpoint, headers, retries, batching, error toasts, logs and token renewal. The clock is
 * faked throughout, so `connect` and `settle` move it forward while they wait. Faults are set on
 * the marketplace after connecting and before the operation under test, and are often aimed at it
 * by operation name.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import Toast from 'react-native-toast-message';
import { config } from '@/core/config';
import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import { Logger } from '@/core/logging/Logger';
import { getAccessToken, setAccessToken } from '@/core/session/accessToken';
import { getMe } from '@/core/session/getMe';
import { setGhostUserStatus } from '@/core/session/ghostUser';
import { handleLogout } from '@/core/session/handleLogout';
import { appStore } from '@/core/stores/appStore';
import { simulator } from '@/platform/simulator';
import { demoUser } from '../../../sandbox/data/lookups';
import type { GraphQLClient } from './clientRef';
import { connectionStore } from './connectionStore';
import { GraphQLService } from './GraphQLService';
import { gql } from './gql';

/**
 * Goes past the cache, since most tests here need a request that really leaves.
 */
const askFlags = (client: GraphQLClient, context = {}) =>
  client.query({ query: featureFlagsQuery, fetchPolicy: 'network-only', context });

/**
 * Together with the mutation below, the smallest valid operation. The names 'look' and 'touch' let
 * faults and counts single them out.
 */
const anyQuery = gql`
  query look {
    __typename
  }
`;

const anyMutation = gql`
  mutation touch {
    __typename
  }
`;

const toasts = jest.spyOn(Toast, 'show').mockImplementation(() => {});

beforeEach(() => {
  toasts.mockClear();
  // Microtasks stay real, or awaited promises would stand still along with the clock.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
});
afterEach(() => jest.useRealTimers());

/** Lets the clock run until the request has ended, and gives its result or its failure. */
async function settle<Result>(request: Promise<Result>, ms = 5000) {
  // The failure is caught before the clock moves. A rejection while it runs would otherwise have
  // no handler yet, and this way the caller gets the error as a value.
  const outcome = request.catch((failure: Error) => failure);
  await jest.advanceTimersByTimeAsync(ms);
  return outcome;
}

async function connect(options?: Parameters<typeof connectToSandbox>[0]) {
  // Awaited only after the clock has moved: a timer inside the connecting would never fire if the
  // test waited for it first.
  const connecting = connectToSandbox(options);
  await jest.advanceTimersByTimeAsync(10);
  return connecting;
}

// Only Australia has a host of its own; Canada and New Zealand share the one of the United States.
test.each([
  ['US', config.API_HOST_US],
  ['CA', config.API_HOST_US],
  ['NZ', config.API_HOST_US],
  ['AU', config.API_HOST_AU],
] as const)('the client for %s asks its own endpoint', async (region, address) => {
  const { fetch } = await connect();
  await settle(askFlags(await GraphQLService.createGraphQLClient({ region })));
  expect(fetch).toHaveBeenLastCalledWith(address, expect.anything());
});

test('a request says who asks and from where, and leaves out what is not known', async () => {
  const { client, marketplace } = await connect();
  await settle(askFlags(client));
  const anonymous = marketplace.requests.at(-1)?.headers;
  expect(anonymous).toMatchObject({ platform: 'android', mode: 'simple', 'app-version': '2.132.5' });
  expect(anonymous).not.toHaveProperty('authorization');
  expect(anonymous).not.toHaveProperty('x-geo-lat');

  // The longitude of 0 checks that only a missing position is left out: zero must arrive as the
  // text '0'.
  appStore.getState().setUserLocation({ 'x-geo-lat': 34.05, 'x-geo-long': 0 });
  await setAccessToken({ accessToken: marketplace.signIn('guest') });
  await setGhostUserStatus(true);
  await settle(askFlags(client));
  expect(marketplace.requests.at(-1)?.headers).toMatchObject({
    authorization: expect.stringMatching(/^Bearer /),
    mode: 'ghost',
    'x-geo-lat': '34.05',
    'x-geo-long': '0',
  });
});

test('a phone without a position fix holds up the first request for a moment, and no other', async () => {
  simulator.set({ position: 'no-fix' });
  const { client, fetch } = await connect();
  void askFlags(client);
  await jest.advanceTimersByTimeAsync(2100);
  void askFlags(client);
  await jest.advanceTimersByTimeAsync(10);
  // By 2.1 seconds the first request has stopped waiting for a position. The second gets just 10
  // ms, so a wait of its own would leave the count at one.
  expect(fetch).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(20_000);
});

// A query gets one try and up to three more: three failures still end in an answer on the fourth,
// nine do not. Status 429 is not tried again, nor is a mutation, which could take effect twice if
// it were repeated.
test.each([
  { kind: 'query', status: 503, times: 3, attempts: 4, delivered: true },
  { kind: 'query', status: 500, times: 9, attempts: 4, delivered: false },
  { kind: 'query', status: 429, times: 1, attempts: 1, delivered: false },
  { kind: 'mutation', status: 503, times: 1, attempts: 1, delivered: false },
  { kind: 'query', status: 'a broken connection', times: 3, attempts: 4, delivered: true },
  { kind: 'mutation', status: 'a broken connection', times: 1, attempts: 1, delivered: false },
])('a $kind that meets $status $times times is tried $attempts times', async ({ kind, status, ...run }) => {
  const { client, marketplace } = await connect();
  const operation = kind === 'query' ? 'look' : 'touch';
  // A number makes the server answer with that status, while the text stands for a connection that
  // breaks without an answer.
  if (typeof status === 'number') marketplace.faults.fail({ operation, status, times: run.times });
  else marketplace.faults.cut({ operation, times: run.times });

  const outcome = await settle<unknown>(
    kind === 'query'
      ? client.query({ query: anyQuery, fetchPolicy: 'no-cache' })
      : client.mutate({ mutation: anyMutation }),
  );

  // Counted by name, because a break also sends pings, which would spoil a plain total.
  expect(marketplace.requests.filter((each) => each.operationName === operation)).toHaveLength(run.attempts);
  expect(outcome instanceof Error).toBe(!run.delivered);
});

// Status 200 alone does not make an answer good: a page of HTML and an empty object both have to
// fail.
test.each([
  { status: 503, body: '', logged: 'status code 503' },
  { status: 200, body: '<html>Welcome to the café</html>', logged: 'JSON' },
  { status: 200, body: '{}', logged: 'malformed' },
])(
  'the answer $status $body fails in plain words, and the log keeps "$logged"',
  async ({ status, body, logged }) => {
    const { client, fetch } = await connect();
    // One prepared answer is enough because a mutation is not retried. A query that met the 503
    // would go on to the sandbox and succeed.
    fetch.mockResolvedValueOnce({ status, headers: new Map(), text: async () => body });
    const failure = await settle(client.mutate({ mutation: anyMutation }));
    expect(failure).toMatchObject({ message: 'Something went wrong. Please try again.', statusCode: status });

    Logger.ddReport(failure);
    // Buries the failure in the stack trace of another report, where its cause must not get lost
    // either.
    Logger.ddReport({ message: 'Stuck', stacktrace: { failure } });
    const entries = simulator.calls('monitoring').map(({ details }) => JSON.stringify(details));
    expect(entries.filter((entry) => entry.includes(logged))).toHaveLength(3);
  },
);

test('a query that is never answered ends as a lost connection', async () => {
  const { client, marketplace } = await connect();
  marketplace.faults.stall({ operation: 'featureFlags' });
  // The client has to give up by itself within these 11 seconds, since the stalled request never
  // ends.
  expect(String(await settle(askFlags(client), 11_000))).toMatch('Network request failed');
});

test('the first break already tells of an outage, whose pings are not repeated', async () => {
  const { client, marketplace } = await connect();
  marketplace.faults.cut();
  const lost = client.query({ query: anyQuery, fetchPolicy: 'no-cache' });
  await jest.advanceTimersByTimeAsync(20);
  expect(connectionStore.getState().status).toBe('unreachable');
  // After 20 ms just the query and one ping have left. A second ping in that time would break the
  // exact list.
  expect(marketplace.requests.map(({ operationName }) => operationName)).toEqual(['look', 'ping']);
  // Lets the retries run out, so that none is left over when the test ends.
  await settle(lost);
});

test('operations that ask for it share one request', async () => {
  const { client, fetch } = await connect({ as: 'guest' });
  // Forgets the calls made while connecting, so that the count below covers the two queries alone.
  fetch.mockClear();
  const context = { batching: true };
  const both = Promise.all([
    askFlags(client, context),
    client.query({ query: getMe, fetchPolicy: 'no-cache', context }),
  ]);
  // The name shows that the second query got its own part of the shared answer, not that of the
  // first.
  expect(await settle(both)).toMatchObject([{}, { data: { meQuery: { firstname: 'Maya' } } }]);
  expect(fetch).toHaveBeenCalledTimes(1);
});

// The server's words reach the user unless the operation opts out by its context. A missing login
// is not shown to somebody who is signed out anyway.
test.each([
  { message: 'No such listing.', context: {}, shown: ['No such listing.'] },
  { message: 'No such listing.', context: { skipGenericErrorHandler: true }, shown: [] },
  { message: 'Unauthenticated.', context: {}, shown: [] },
])('signed out, "$message" with $context shows $shown', async ({ message, context, shown }) => {
  const { client, marketplace } = await connect();
  marketplace.faults.fail({ message });
  await settle(askFlags(client, context));
  expect(toasts.mock.calls.map(([toast]) => toast.text1)).toEqual(shown);
});

// The body is the same in both rows, so the status decides: 400 fetches one new token, 403 none.
test.each([
  [400, 1],
  [403, 0],
])('a firewall code with status %i asks for %i new tokens', async (status, refreshes) => {
  const { client, marketplace } = await connect();
  marketplace.faults.fail({ status, body: { error_code: 'AWS_WAF_TOKEN_REQUIRED' } });
  await settle(askFlags(client));
  expect(simulator.calls('firewall', 'refreshToken')).toHaveLength(refreshes);
});

test('no secret reaches the remote log, from a good request or a failed one', async () => {
  const { client, marketplace } = await connect();
  // The secret sits at three depths: in an object, in a list inside it, and at the top level.
  // Masking only one of them would let 'hush' through.
  const variables = {
    data: { email: 'a@b.test', new_password: 'hush', cards: [{ token: 'hush' }] },
    verification_code: 'hush',
  };
  await settle(client.mutate({ mutation: anyMutation, variables }));
  marketplace.faults.fail();
  await settle(client.mutate({ mutation: anyMutation, variables }));

  const entries = simulator.calls('monitoring', 'log').map((call) => JSON.stringify(call.details));
  // The address must be in the log. Otherwise the check below would also pass if no variables were
  // logged at all.
  expect(entries.filter((entry) => entry.includes('a@b.test'))).toHaveLength(3);
  expect(entries.join()).not.toMatch('hush');
});

test('nor does one that the server quotes in its error', async () => {
  const { client, marketplace } = await connect();
  // The quotes inside the password come out escaped in the message. A mask that stopped at the
  // first quote character would leave 'hush' behind.
  const data = { password: 'say "hush"' };
  marketplace.faults.fail({ message: `Variable "$data" got invalid value ${JSON.stringify(data)}` });
  await settle(client.mutate({ mutation: anyMutation, variables: { data } }));

  const log = JSON.stringify(simulator.calls('monitoring'));
  expect(log).toMatch('invalid value');
  expect(log).not.toMatch('hush');
});

describe('of equal questions', () => {
  const askName = (client: GraphQLClient) =>
    client.query({ query: getMe, fetchPolicy: 'no-cache' }).then(({ data }) => data?.meQuery?.firstname);

  test.each([
    ['is answered last', { delay: 900 }, ['Zoe', 'Zoe']],
    ['is answered first', { delay: 100 }, ['Maya', 'Zoe']],
  ])('the one after a change shows it, also when the older one %s', async (_when, { delay }, names) => {
    // The delays are used up in turn: the first getMe takes `delay` ms, the second 300. With 900
    // the younger answer is there at about 320 ms, while the older question is still open, and
    // both show 'Zoe'. With 100 the older one has already ended with 'Maya'.
    const { client, marketplace } = await connect({ as: 'guest' });
    marketplace.faults.delay({ operation: 'getMe', ms: delay, times: 1 });
    marketplace.faults.delay({ operation: 'getMe', ms: 300, times: 1 });
    const before = askName(client);
    // Gives the first question time to leave. Asked in the same moment, the two would share one
    // request.
    await jest.advanceTimersByTimeAsync(20);
    demoUser(marketplace.world, 'guest').firstName = 'Zoe';
    const after = askName(client);
    expect(await settle(Promise.all([before, after]))).toEqual(names);
  });

  test('a refusal stands for none but its own', async () => {
    const { client, marketplace } = await connect({ as: 'guest' });
    marketplace.faults.delay({ operation: 'getMe', ms: 300, times: 1 });
    const before = askName(client);
    await jest.advanceTimersByTimeAsync(20);
    marketplace.faults.fail({ operation: 'getMe', times: 1 });
    const after = askName(client);
    // `allSettled` keeps both outcomes, where `all` would give only the refusal. The older
    // question still waits out its 300 ms when the younger is refused, and must get its own
    // answer.
    expect(await settle(Promise.allSettled([before, after]))).toMatchObject([
      { value: 'Maya' },
      { status: 'rejected' },
    ]);
  });

  test('those that leave together share a request', async () => {
    const { client, sent } = await connect({ as: 'guest' });
    // Connecting as a guest may already have asked getMe, so only the increase counts.
    const asked = sent('getMe').length;
    await settle(Promise.all([askName(client), askName(client)]));
    expect(sent('getMe')).toHaveLength(asked + 1);
  });
});

test('a renewed token replaces the stored one, but never after sign-out', async () => {
  const { client, marketplace } = await connect({ as: 'guest' });
  const first = await getAccessToken();
  // Moves the date by 48 hours without firing timers, which makes the stored token old enough to
  // be renewed.
  const twoDaysOn = () => jest.setSystemTime(Date.now() + 48 * 3_600_000);

  twoDaysOn();
  await settle(askFlags(client));
  expect((await getAccessToken())?.accessToken).toEqual(expect.not.stringMatching(first?.accessToken ?? ''));

  twoDaysOn();
  // The answer takes a second and the sign-out comes after 100 ms, so a renewed token would arrive
  // when nobody is signed in. Storing it would bring the session back.
  marketplace.faults.stall({ ms: 1000 });
  const late = client.mutate({ mutation: anyMutation });
  await jest.advanceTimersByTimeAsync(100);
  handleLogout();
  await settle(late);
  expect(await getAccessToken()).toBeUndefined();
});
