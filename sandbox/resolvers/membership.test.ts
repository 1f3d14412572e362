import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const SUMMER = { type: 'SUMMER', paymentSourceId: 'card_1_visa', expectedPriceCents: 7900 };

function openShop() {
  const marketplace = createMarketplace({ now: new Date('2027-10-15T12:00:00Z') });
  const token = marketplace.signIn('guest');
  return {
    marketplace,
    read: (query: string) => ask(marketplace, query, { token }),
    async buy(mutation: string, input: object) {
      const query = `mutation ($input: PremiumInput!) { answer: ${mutation}(input: $input) {
        ... on Premium { status endDatetimeUtc } ... on PurchasePremiumError { message } } }`;
      return (await ask(marketplace, query, { token, variables: { input } })).data?.answer;
    },
  };
}

test('a pass runs to the end of the coming season, shows on the account, and is sold once', async () => {
  const { buy, read } = openShop();

  expect(await buy('startPremium', SUMMER)).toEqual({
    status: 'ACTIVE',
    endDatetimeUtc: '2028-09-30T12:00:00.000Z',
  });
  expect(
    (await read('{ meQuery { premium_state } passByUserId(userId: 1) { ... on Premium { type } } }')).data,
  ).toEqual({
    meQuery: { premium_state: 'ACTIVE' },
    passByUserId: { type: 'SUMMER' },
  });
  expect(await buy('startPremium', SUMMER)).toEqual({ message: "You're already a member." });
  expect(await buy('renewPremium', SUMMER)).toEqual({ message: "You're already a member." });
  expect((await read('{ passByUserId(userId: 2) { __typename } }')).error).toMatch(/your own/);
});

test.each([
  [{ paymentSourceId: 'card_2_visa' }, {}, /saved cards/],
  [{ expectedPriceCents: 7899 }, {}, /price has changed/],
  [{}, { expiryYear: 2027, expiryMonth: 9 }, /expired/],
  [{}, { last4: '0002' }, /declined/],
])('a purchase with %j and a card with %j is refused', async (input, card, message) => {
  const { buy, marketplace } = openShop();
  const guest = marketplace.world.users[0];
  Object.assign(guest?.cards[0] ?? {}, card);

  expect(await buy('startPremium', { ...SUMMER, ...input })).toEqual({
    message: expect.stringMatching(message),
  });
  expect(guest?.membership).toBeNull();
});
