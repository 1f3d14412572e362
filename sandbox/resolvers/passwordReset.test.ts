/*
 * Plays a password reset from end to end over HTTP: a mutation asks for a link, the control
 * endpoint lists what was mailed, and a form posted to the link sets the password. Each test has a
 * sandbox of its own, so what it does to the demo guest ends with it.
 */
import { type PasswordReset, passwordResetsOf } from '../accounts/passwordResets';
import { demoUser } from '../data/lookups';
import { demoAccounts } from '../demoAccounts';
import { ask } from '../engine/ask';
import { type Sandbox, startSandbox } from '../startSandbox';

const { guest } = demoAccounts;

let sandbox: Sandbox;
beforeEach(async () => {
  sandbox = await startSandbox({ port: 0 });
});
afterEach(() => sandbox.close());

const maya = () => demoUser(sandbox.marketplace.world, 'guest');

/** Gives the link as a person would find it, on this sandbox's port. */
async function askForLink(email: string = guest.email) {
  const query = 'mutation ($email: String!) { forgotPassword(data: { email: $email }) { status } }';
  await ask(sandbox.marketplace, query, { variables: { email } });
  const mailed: PasswordReset[] = await (await fetch(`${sandbox.url}/control/password-resets`)).json();
  // The resolver keeps one reset per account, so after a second request the first entry is the
  // newer one.
  return mailed[0]?.link.replace(/^http:\/\/[^/]+/, sandbox.url) ?? '';
}

const save = async (link: string, password: string) =>
  (await fetch(link, { method: 'POST', body: new URLSearchParams({ password }) })).status;

test.each([
  ['in place of the old one', guest.password],
  ['for who signed up without', ''],
])('a link sets a strong password, once, %s', async (_whose, password) => {
  maya().password = password;
  const link = await askForLink();
  // A weak password is refused with 422 and does not use up the link, or the next line could not
  // get its 200. After that success the same link answers 410.
  expect(await save(link, 'weak')).toBe(422);
  expect(await save(link, 'deep-end-7')).toBe(200);
  expect(await save(link, 'shallow-end-8')).toBe(410);
  expect(maya().password).toBe('deep-end-7');
});

test('a link that was replaced, is too old or has no token changes nothing', async () => {
  const replaced = await askForLink();
  const latest = await askForLink();
  expect(await save(replaced, 'deep-end-7')).toBe(410);
  expect(await save(latest.replace(/\?.*/, ''), 'deep-end-7')).toBe(410);
  // The deadline is moved in the world's own map, so age alone is what makes the latest link fail.
  for (const reset of passwordResetsOf(sandbox.marketplace.world).values()) reset.expiresAt = new Date(0);
  expect(await save(latest, 'deep-end-7')).toBe(410);
  expect(maya().password).toBe(guest.password);
});

test('the page shows the address as text', async () => {
  const email = '<b>maya@lagunex.test';
  // The account must have this address first, as a reset is made only for an address that an
  // account has.
  maya().email = email;
  const page = await fetch(await askForLink(email));
  expect(await page.text()).toContain('&#60;b&#62;maya@lagunex.test');
});
