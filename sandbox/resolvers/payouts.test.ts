/*
 * Tests how a host sets up payouts and gets back into the account, with mutations for the links
 * and real requests for the pages behind them. Each test starts a sandbox on a free port, and the
 * links are rewritten to lead there.
 */
import { PAYOUT_RETURN_PAGE, payoutLinksOf } from '../accounts/payoutAccounts';
import { demoUser } from '../data/lookups';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { type Sandbox, startSandbox } from '../startSandbox';

const CREATE = 'mutation { link: createConnectAccount { url } }';
const EXPRESS = '{ link: getStripeExpressLink { url } }';

let sandbox: Sandbox;
beforeEach(async () => {
  sandbox = await startSandbox({ port: 0 });
});
afterEach(() => sandbox.close());

const askAs = <Data>(role: DemoRole, query: string) =>
  ask<Data>(sandbox.marketplace, query, { token: sandbox.marketplace.signIn(role) });

async function linkFrom(query: string) {
  const { data } = await askAs<{ link: { url: string } }>('host', query);
  return data?.link.url.replace(/^http:\/\/[^/]+/, sandbox.url) ?? '';
}

test('a new account counts as connected once its page is finished, which leads back to the app', async () => {
  const account = async () => (await askAs('host', '{ meQuery { stripe_id stripe_account_onboard } }')).data;
  // The host must start without an account, or the mutation would keep the one they have. The new
  // id is made from the host's user id, 2, hence acct_2.
  demoUser(sandbox.marketplace.world, 'host').payoutAccountId = null;

  expect(await (await fetch(await linkFrom(CREATE))).text()).toContain('Connect this account');
  // Opening the page is not enough: the account exists now but does not count as connected.
  expect(await account()).toEqual({ meQuery: { stripe_id: 'acct_2', stripe_account_onboard: false } });

  // Its page was left half-way.
  expect((await askAs('host', EXPRESS)).error).toBe('Finish setting up your payouts first.');
  // Asking again gives a new link into the same account. The link already has a query, so the
  // answer is added with an ampersand, and fetch follows the redirect to the return page.
  const finished = await fetch(`${await linkFrom(CREATE)}&answer=connect`);
  expect(finished.url).toBe(`${sandbox.url}${PAYOUT_RETURN_PAGE}`);
  expect(await (await fetch(await linkFrom(EXPRESS))).text()).toContain('Your payouts');
  expect(await account()).toEqual({ meQuery: { stripe_id: 'acct_2', stripe_account_onboard: true } });
});

test('a guest gets no account, and an old or made-up link opens none', async () => {
  expect((await askAs('guest', CREATE)).error).toBe('List a space before you set up payouts.');
  expect((await askAs('guest', EXPRESS)).data).toEqual({ link: null });

  const link = await linkFrom(EXPRESS);
  // One more character makes a token that was never given out.
  expect((await fetch(`${link}0`)).status).toBe(410);
  for (const each of payoutLinksOf(sandbox.marketplace.world).values()) each.expiresAt = new Date(0);
  expect((await fetch(link)).status).toBe(410);
});
