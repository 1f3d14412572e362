/*
 * Checks single sign-on through the GraphQL API: one account across providers, a link that
 * survives a change of address, a fresh account after deletion, and refusal of tokens the provider
 * doesn't know. Each test gets a new marketplace, so links and accounts don't carry over.
 */
import { ask } from '../engine/ask';
import { createMarketplace, type Marketplace } from '../marketplace';

let marketplace: Marketplace;
beforeEach(() => {
  marketplace = createMarketplace();
});

type Account = { id: string; access_token: string; new_user: boolean; firstname: string | null };

async function signOn(provider: string, token: string) {
  const { data, error } = await ask<{ SsoAuth: Account | null }>(
    marketplace,
    'mutation ($data: SsoAuthInput!) { SsoAuth(data: $data) { id access_token new_user firstname } }',
    { variables: { data: { provider, token } } },
  );
  // A refused sign-on has no SsoAuth object to spread, which leaves just the error for the last
  // test to compare.
  return { ...data?.SsoAuth, error };
}

test('a newcomer gets one account, whichever provider they come back with', async () => {
  const first = await signOn('GOOGLE', 'google:robin@lagunex.test');
  expect(first).toMatchObject({ new_user: true, firstname: 'Robin' });
  expect(await signOn('APPLE', 'apple:robin@lagunex.test')).toMatchObject({ new_user: false, id: first.id });

  const { data } = await ask(marketplace, '{ meQuery { email } }', { token: first.access_token });
  expect(data).toEqual({ meQuery: { email: 'robin@lagunex.test' } });
});

test('a login that was used once outlasts a change of address', async () => {
  const { id } = await signOn('FACEBOOK', 'facebook:maya@lagunex.test');
  // Changes the stored address directly, so a lookup by the token's address no longer finds this
  // account. The second sign-on can reach it only through the remembered token.
  for (const user of marketplace.world.users) if (`${user.id}` === id) user.email = 'maya@elsewhere.test';
  expect(await signOn('FACEBOOK', 'facebook:maya@lagunex.test')).toMatchObject({ id, firstname: 'Maya' });
});

test('a login goes with its account, and then opens a new one', async () => {
  const { id, access_token } = await signOn('GOOGLE', 'google:maya@lagunex.test');
  await ask(marketplace, 'mutation { deleteUserAccount { message } }', { token: access_token });
  const again = await signOn('GOOGLE', 'google:maya@lagunex.test');
  expect(again).toMatchObject({ new_user: true, firstname: 'Maya' });
  expect(again.id).not.toBe(id);
});

// The first token has a known address but another provider's prefix; the second has the right
// prefix but an unknown address.
test.each(['facebook:maya@lagunex.test', 'google:stranger@lagunex.test', ''])(
  'Google did not give out "%s"',
  async (token) => {
    expect(await signOn('GOOGLE', token)).toEqual({ error: expect.stringContaining("couldn't confirm") });
  },
);
