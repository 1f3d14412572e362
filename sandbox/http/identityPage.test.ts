/*
 * Takes a guest through an identity check in a running sandbox, once for each answer: unverified
 * at first, then a link, then the answer. The clock is a variable that the test moves, so a
 * pending check can end without any waiting.
 */
import { demoUser } from '../data/lookups';
import { ask } from '../engine/ask';
import { startSandbox } from '../startSandbox';

const STATE = '{ getVerificationStatus meQuery { is_under_age stripe_identity_verified } }';

// In 2031 somebody born in 2015 is 16, yet VERIFIED expects is_under_age to be false, so the
// check's answer counts and not the birthday in the profile.
test.each([
  ['VERIFIED', '2015-01-01', { is_under_age: false, stripe_identity_verified: true }],
  ['UNDER_AGE', '1990-01-01', { is_under_age: true, stripe_identity_verified: false }],
  ['FAILED', '1990-01-01', { is_under_age: false, stripe_identity_verified: false }],
  ['PENDING', '1990-01-01', { is_under_age: false, stripe_identity_verified: false }],
])('an identity check that ends with %s, for a birthday of %s', async (answer, birthday, me) => {
  let now = new Date('2031-07-04T10:00Z');
  const sandbox = await startSandbox({ port: 0, now: () => now });
  const { marketplace } = sandbox;
  Object.assign(demoUser(marketplace.world, 'guest'), { identityVerified: false, birthday });
  const token = marketplace.signIn('guest');
  const read = async () => (await ask(marketplace, STATE, { token })).data;
  expect(await read()).toMatchObject({ getVerificationStatus: 'UNVERIFIED' });

  const { data } = await ask<{ verifyGuest: { url: string } }>(
    marketplace,
    'mutation { verifyGuest { ... on VerifyGuestResponse { url } } }',
    { token },
  );
  const { pathname, search } = new URL(data?.verifyGuest.url ?? '');
  const address = `${sandbox.url}${pathname}${search}`;
  const choose = () => fetch(`${address}&answer=${answer}`);
  // The calls run one after the other: the first uses up the link, and the second gets 410.
  expect([(await choose()).status, (await choose()).status]).toEqual([200, 410]);
  expect(await read()).toEqual({ getVerificationStatus: answer, meQuery: me });

  // After 31 minutes a pending check has turned into a verified one, while the other answers stay.
  now = new Date('2031-07-04T10:31Z');
  expect(await read()).toMatchObject({ getVerificationStatus: answer === 'PENDING' ? 'VERIFIED' : answer });
  await sandbox.close();
});
