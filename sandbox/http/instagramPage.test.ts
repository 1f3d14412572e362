/*
 * Connects an Instagram account to a host's listing in a running sandbox: the consent page hands
 * out a code by redirect, and a mutation trades it in. Between the steps it tries what has to
 * fail, such as another return address, a listing that is not the host's and a code that is used
 * up.
 */
import { ask } from '../engine/ask';
import { INSTAGRAM_CONSENT_PAGE, INSTAGRAM_RETURN_PAGE } from '../instagram/instagramAccounts';
import { startSandbox } from '../startSandbox';

const CONNECT = `mutation ($listing: Int!, $code: String!, $uri: String!) {
  connectInstagramAccount(listing_id: $listing, access_code: $code, redirect_uri: $uri)
}`;
const STATUS = '{ myPool(id: 1) { has_instagram_connection instagram_username } }';

test('a host who allows it is sent back with a code that connects their own listing, once', async () => {
  const sandbox = await startSandbox({ port: 0 });
  const { marketplace } = sandbox;
  const token = marketplace.signIn('host');
  const uri = `${sandbox.url}${INSTAGRAM_RETURN_PAGE}`;
  // Redirects are not followed, because the tests read the code or the error from the location
  // header.
  const open = (answer: object, redirectUri = uri) =>
    fetch(
      `${sandbox.url}${INSTAGRAM_CONSENT_PAGE}?${new URLSearchParams({ redirect_uri: redirectUri, ...answer })}`,
      { redirect: 'manual' },
    );

  const allow = async () => {
    const allowed = new URL((await open({ username: '@olive.grove' })).headers.get('location') ?? '');
    expect(`${allowed.origin}${allowed.pathname}`).toBe(uri);
    // The `#_` after the code belongs to the fragment of the address, so it doesn't end up in the
    // code.
    return allowed.searchParams.get('code');
  };
  const connect = (code: string | null, change?: { listing?: number; uri?: string }) =>
    ask(marketplace, CONNECT, { token, variables: { listing: 1, code, uri, ...change } });

  // A code holds only for the return address that it was given for.
  const elsewhere = await connect(await allow(), { uri: `${uri}/elsewhere` });
  expect(elsewhere.error).toMatch(/^Instagram did not let us in/);
  // One code serves three tries: the refusal over the listing leaves it usable, the success uses
  // it up, and the last try fails.
  const code = await allow();
  expect((await connect(code, { listing: 50 })).error).toMatch(/find this listing among yours/);
  expect((await connect(code)).data).toEqual({ connectInstagramAccount: true });
  expect((await connect(code)).error).toMatch(/^Instagram did not let us in/);
  expect((await ask(marketplace, STATUS, { token })).data).toEqual({
    myPool: { has_instagram_connection: true, instagram_username: 'olive.grove' },
  });

  expect((await open({ answer: 'no' })).headers.get('location')).toMatch(/\?error=access_denied/);
  expect((await open({ username: 'no/name' })).status).toBe(200);
  expect((await open({ username: 'sunny' }, 'https://elsewhere.test/')).status).toBe(400);
  await sandbox.close();
});
