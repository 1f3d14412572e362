/*
 * Runs the waitlist mutation against a marketplace built anew for each case, then checks both the
 * answer and what is stored. The two are compared because a refusal comes back as ordinary data,
 * so only the stored list shows that nothing was kept.
 */
import { waitlistsOf } from '../accounts/waitlists';
import { UNAUTHENTICATED } from '../context';
import { demoUser } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const JOIN = `mutation ($input: AddWaitlistSubscriptionInput!) {
  result: addWaitlistSubscription(input: $input) { succeeded message }
}`;

function setUp() {
  const marketplace = createMarketplace();
  const { id, email } = demoUser(marketplace.world, 'guest');
  const token = marketplace.signIn('guest');
  const input = { email, fullName: 'A Guest', listingType: 'POOL', fullAddress: 'Tulsa, OK' };
  // The default session applies only when the argument is left out, so passing {} joins without a
  // token.
  const join = (changes = {}, session: { token?: string } = { token }) =>
    ask(marketplace, JOIN, { ...session, variables: { input: { ...input, ...changes } } });
  return { marketplace, token, join, stored: () => waitlistsOf(marketplace.world).get(id) };
}

test('each wish is kept once, and goes with the account', async () => {
  const { marketplace, token, join, stored } = setUp();

  // The second entry repeats the first wish, while the third changes the address and the fourth
  // the type: four joins leave three wishes.
  for (const changes of [{}, {}, { fullAddress: 'Reno, NV' }, { listingType: 'HOME' }]) {
    expect((await join(changes)).data).toMatchObject({ result: { succeeded: true } });
  }
  expect(stored()).toHaveLength(3);

  await ask(marketplace, 'mutation { deleteUserAccount { __typename } }', { token });
  expect(stored()).toBeUndefined();
});

test('a visitor cannot join', async () => {
  expect((await setUp().join({}, {})).error).toBe(UNAUTHENTICATED);
});

test.each([
  [{ listingType: null }, /waiting for/],
  [{ listingType: 'CASTLE' }, /kind of space/],
  [{ useCaseId: 999 }, /use case/],
  [{ phone: '555' }, /phone/],
  [{ email: 'nobody' }, /email/],
])('%j is refused', async (changes, message) => {
  const { join, stored } = setUp();

  expect((await join(changes)).data).toEqual({
    result: { succeeded: false, message: expect.stringMatching(message) },
  });
  // Undefined, not an empty list: a refused wish must not even create the user's entry.
  expect(stored()).toBeUndefined();
});
