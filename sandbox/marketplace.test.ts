/*
 * Runs the marketplace without a socket and checks what holds for requests in general: headers,
 * batches, the log, tokens, flags and deliberate faults. Requests go either through send, which
 * gives the whole reply with status and headers, or through ask, which gives just data or an
 * error. Nearly every test creates its own marketplace, so sessions, flags, faults and logs don't
 * leak from one to another. Tests about time pass in a clock or use fake timers.
 */
import { getNamedType, isLeafType, isObjectType } from 'graphql';
import { demoAccounts } from './demoAccounts';
import { appHeaders, ask } from './engine/ask';
import { loadSchema, rootFieldsWithoutResolver } from './engine/loadSchema';
import { createMarketplace, type Marketplace } from './marketplace';

const ME = 'query getMe { meQuery { firstname } }';
const FLAGS = 'query featureFlags { featureFlagsForUser { name default_value value } }';

/**
 * The given headers are spread last, so a test can replace one that the app sends, or blank it
 * with undefined.
 */
function send(marketplace: Marketplace, body: unknown, headers: Record<string, string | undefined> = {}) {
  return marketplace.answer({ region: 'us', headers: { ...appHeaders, ...headers }, body });
}

test('every root field of the schema has a resolver', () => {
  expect(rootFieldsWithoutResolver()).toEqual([]);
});

test.each([
  ['guest', ['Swimmer']],
  ['host', ['Swimmer', 'Host']],
] as const)('the demo %s has a whole profile and a card', async (role, roles) => {
  const marketplace = createMarketplace();
  const me = loadSchema().getType('Me');
  // The query is built from the schema, so a plain field added to Me is covered without a change
  // here. Fields with arguments or with fields of their own can't be asked for by name alone and
  // are left out.
  const plainFields = Object.values(isObjectType(me) ? me.getFields() : {})
    .filter(({ type, args }) => isLeafType(getNamedType(type)) && args.length === 0)
    .map(({ name }) => name);
  const { data, error } = await ask<{ paymentSources: { paymentSources: unknown[] } }>(
    marketplace,
    `{ meQuery { ${plainFields} roles { name } verificationsPrivate { successful_booking } }
       paymentSources { paymentSources { brand expirationDate } } }`,
    { token: marketplace.signIn(role) },
  );
  expect(error).toBeUndefined();
  expect(data).toMatchObject({
    meQuery: { email: demoAccounts[role].email, roles: roles.map((name) => ({ name })) },
  });
  // Expiration dates have to fall on the last day of a month, here August or November, in whatever
  // year.
  expect(data?.paymentSources.paymentSources[0]).toEqual({
    brand: 'Visa',
    expirationDate: expect.stringMatching(/-(08-31|11-30)$/),
  });
});

describe('requests', () => {
  test.each([
    ['platform', undefined],
    ['app-version', 'null'],
    ['build-number', '1.2'],
    ['mode', 'admin'],
    ['x-geo-lat', 'null'],
    ['x-geo-lat', ''],
    ['x-geo-long', '181'],
  ])('the header %s may not be %p', async (name, value) => {
    // Every row must fail with status 400 and a message that names the header at fault.
    expect(await send(createMarketplace(), { query: FLAGS }, { [name]: value })).toMatchObject({
      status: 400,
      body: { errors: [{ message: expect.stringContaining(name) }] },
    });
  });

  test('a batch is answered in order, up to ten', async () => {
    const marketplace = createMarketplace();
    // This batch is sent as JSON text and the ones below as arrays, so both forms of body are
    // covered. The first query is refused for want of a token, and the second is still answered in
    // its own place.
    const { body } = await send(marketplace, JSON.stringify([{ query: ME }, { query: FLAGS }]));
    expect(body).toMatchObject([{ errors: [{ message: 'Unauthenticated.' }] }, { data: {} }]);
    expect((await send(marketplace, Array(10).fill({ query: FLAGS }))).status).toBe(200);
    expect((await send(marketplace, Array(11).fill({ query: FLAGS }))).status).toBe(400);
    // Text that breaks off before the JSON is complete has to give status 400, not an exception.
    expect((await send(marketplace, '{"query":')).status).toBe(400);
  });

  // Sends four requests that fail in different ways. A missing sign-in and an error thrown by an
  // answer are refusals and leave unanswerable undefined; an unknown field and a crash inside a
  // resolver are gaps, and fill it with the reason.
  test('the log tells gaps in the sandbox from refusals', async () => {
    const marketplace = createMarketplace({
      answers: {
        lookupEmail: () => {
          throw new Error('Asked for by the test.');
        },
      },
    });
    const token = marketplace.signIn('guest');
    await ask(marketplace, ME);
    await ask(marketplace, '{ lookupEmail(data: { email: "a" }) { id } }');
    await ask(marketplace, '{ noSuchField }');
    // Breaks the world on purpose, so that joining a channel runs into a TypeError. It comes after
    // the other requests and spoils this marketplace only.
    Object.assign(marketplace.world, { rooms: undefined });
    const join = 'mutation { authorizeRealtimeChannel(socket_id: "1.1", channel_name: "a") { auth } }';
    await ask(marketplace, join, { token });
    expect(marketplace.requests.map(({ unanswerable }) => unanswerable)).toEqual([
      undefined,
      undefined,
      expect.stringContaining('noSuchField'),
      expect.stringContaining('undefined'),
    ]);
  });

  // The extra field makes the variables unfit for the schema, so the request fails before a
  // resolver runs. The log must still leave out the password, the verification code and the token,
  // while the email stays readable.
  test('the log holds no secret, even of a request that does not fit', async () => {
    const marketplace = createMarketplace();
    const token = marketplace.signIn('guest');
    const data = { email: 'a@b.test', password: 'hush-1', verification_code: '987654', extra: 1 };
    await ask(marketplace, 'mutation ($data: SignUpInput!) { signUp(data: $data) { id } }', {
      token,
      variables: { data },
    });
    expect(marketplace.requests).toMatchObject([
      { variables: { data: { email: 'a@b.test' } }, unanswerable: expect.stringContaining('extra') },
    ]);
    // Searches the whole log as text, so a secret would be found in any field, the error message
    // included.
    expect(JSON.stringify(marketplace.requests)).not.toMatch(new RegExp(`hush-1|987654|${token}`));
  });

  // One answer is a plain value and the other a function of the field's arguments, and both forms
  // have to work. The overridden meQuery answers without a token, while a new marketplace refuses
  // the same field.
  test("a test's answers hold for its own marketplace only", async () => {
    const overridden = createMarketplace({
      answers: {
        meQuery: { firstname: 'Zoe', roles: [{ name: 'Host' }] },
        lookupEmail: ({ data }: { data: { email: string } }) => ({ id: 9, firstname: data.email }),
      },
    });
    const query = '{ meQuery { firstname roles { name } } lookupEmail(data: { email: "x" }) { firstname } }';
    expect(await ask(overridden, query)).toEqual({
      data: { meQuery: { firstname: 'Zoe', roles: [{ name: 'Host' }] }, lookupEmail: { firstname: 'x' } },
    });
    expect((await ask(createMarketplace(), ME)).error).toBe('Unauthenticated.');
  });
});

// Type names differ from the usual schema, so a query that relies on Me fails validation. Fields
// without a value come back as null, and so does a pool that the default schema could describe.
test('a terse marketplace has names of its own, and says no more than it must', async () => {
  const marketplace = createMarketplace({ isTerse: true });
  const askGuest = (query: string) => ask(marketplace, query, { token: marketplace.signIn('guest') });

  const { data } = await askGuest('{ meQuery { __typename listing_ids } myPool(id: 1) { __typename } }');
  expect(data).toEqual({ meQuery: { __typename: 'AnotherMe', listing_ids: null }, myPool: null });
  const { error } = await askGuest('{ meQuery { ... on Me { id } } }');
  expect(error).toMatch('Unknown type "Me"');
});

describe('tokens', () => {
  // Each row makes its token from the marketplace that will be asked, apart from the first two,
  // which are strange to it: one is invented and one was issued by another marketplace.
  test.each<[string, (marketplace: Marketplace) => string]>([
    ['made up', () => 'made-up'],
    ['of an earlier start', () => createMarketplace().signIn('guest')],
    ['of the other endpoint', (marketplace) => marketplace.signIn('guest', 'au')],
    [
      'revoked',
      (marketplace) => {
        const token = marketplace.signIn('guest');
        marketplace.sessions.revoke(token);
        return token;
      },
    ],
  ])('one that is %s is refused even where none is needed', async (_kind, tokenFor) => {
    const marketplace = createMarketplace();
    // The flags are open to visitors, as the batch test shows, so the refusal here comes from the
    // bad token and not from the query.
    expect(await ask(marketplace, FLAGS, { token: tokenFor(marketplace) })).toEqual({
      error: 'Unauthenticated.',
    });
  });

  test('an aged one is renewed, and still serves the requests under way', async () => {
    let now = new Date('2027-06-01T12:00:00Z');
    const marketplace = createMarketplace({ now: () => now });
    // Checks that the token still serves its request, then gives the new token from the reply
    // header, or undefined if there was no renewal.
    const renewalOf = async (token: string | undefined) => {
      const { headers, body } = await send(marketplace, { query: ME }, { Authorization: `Bearer ${token}` });
      expect(body).toEqual({ data: { meQuery: { firstname: 'Maya' } } });
      return headers['x-upgraded-auth-token'];
    };
    const first = marketplace.signIn('guest');
    expect(await renewalOf(first)).toBeUndefined();

    // Two days on, the first token is old enough to be renewed. The second is fresh and gets no
    // successor, and asking again with the first gives that same second one, so requests sent side
    // by side end up with one token.
    now = new Date('2027-06-03T12:00:00Z');
    const second = await renewalOf(first);
    expect(await renewalOf(second)).toBeUndefined();
    expect(await renewalOf(first)).toBe(second);
  });
});

test('a flag can be set for one user or for everybody', async () => {
  const marketplace = createMarketplace();
  // The first setting names the host, so the guest's value stays null. The second names nobody and
  // therefore changes default_value, which a visitor sees too.
  marketplace.setFlag('pro_tab_mobile', false, 'host');
  marketplace.setFlag('nivlo', false);
  const flagsOf = async (token?: string) =>
    (await ask(marketplace, FLAGS, { token })).data?.featureFlagsForUser;

  const proTab = { name: 'pro_tab_mobile', default_value: true };
  expect(await flagsOf(marketplace.signIn('host'))).toContainEqual({ ...proTab, value: false });
  expect(await flagsOf(marketplace.signIn('guest'))).toContainEqual({ ...proTab, value: null });
  expect(await flagsOf()).toContainEqual({ name: 'nivlo', default_value: false, value: null });
});

describe('the fault switch', () => {
  test('hits only the named operation, as often as asked', async () => {
    const marketplace = createMarketplace();
    const token = marketplace.signIn('guest');
    marketplace.faults.unauthenticated({ operation: 'getMe', times: 1 });
    marketplace.faults.fail({ operation: 'getMe', times: 1, message: 'Out to lunch.' });
    const errors = [];
    // The queries go one after another, because each fault is spent by one matching request. The
    // flags pass untouched, the three getMe requests meet the two faults in the order they were
    // set, and the last gets through.
    for (const query of [FLAGS, ME, ME, ME]) errors.push((await ask(marketplace, query, { token })).error);
    expect(errors).toEqual([undefined, 'Unauthenticated.', 'Out to lunch.', undefined]);
  });

  test('stalls for a time, or until cleared', async () => {
    // Fake timers have to be in place before the stalls begin, or the requests would wait in real
    // time.
    jest.useFakeTimers();
    const marketplace = createMarketplace();
    marketplace.faults.stall({ operation: 'getMe', ms: 500 });
    marketplace.faults.stall({ operation: 'featureFlags' });
    const answered: string[] = [];
    // The requests are not awaited, since one of them stays open until the faults are cleared.
    // Each notes itself in answered when it is done.
    for (const query of [ME, FLAGS]) void ask(marketplace, query).then(() => answered.push(query));

    // At 499 ms the stall of 500 ms still holds. A minute later getMe has been answered, and the
    // stall without a time has not let go.
    await jest.advanceTimersByTimeAsync(499);
    expect(answered).toEqual([]);
    await jest.advanceTimersByTimeAsync(60_000);
    expect(answered).toEqual([ME]);
    marketplace.faults.clear();
    // Advancing by 0 lets the promises that clear has released run before the list is checked.
    await jest.advanceTimersByTimeAsync(0);
    expect(answered).toEqual([ME, FLAGS]);
    jest.useRealTimers();
  });
});
