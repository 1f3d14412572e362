/*
 * Checks through queries and mutations how the price and discount of typed passes react when a
 * host saves some fields only. Where a test saves more than once, the later saves build on the
 * earlier ones.
 */
import { listingById } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

test('a change of its guests leaves a pass at its price', async () => {
  const marketplace = createMarketplace();
  const token = marketplace.signIn('host');
  const priceOf = `... on Pass { price { amount } }`;
  const before = await ask<{ hostPasses: { type: string }[] }>(
    marketplace,
    '{ hostPasses(input: { listingId: 2 }) { type price { amount } } }',
    { token },
  );
  const { type: _type, ...price } = before.data?.hostPasses.find(({ type }) => type === 'WEEKDAY') ?? {};

  const change = `mutation { savePass(input: { listingId: 2, type: WEEKDAY, maxGuests: 6 }) { ${priceOf} } }`;
  expect(await ask(marketplace, change, { token })).toMatchObject({ data: { savePass: price } });
  // Without a WEEKDAY pass, `price` would be an empty object and match whatever was saved, so this
  // proves that there was a price to compare.
  expect(price).toHaveProperty('price.amount');
});

test("a draft's recommended price follows its hours until its host names one", async () => {
  const marketplace = createMarketplace();
  const token = marketplace.signIn('host');
  const prices: unknown[] = [];
  // The order matters. 15,360 cents come out as 15,400 and 30,720 as 30,700, as the recommended
  // price is in whole dollars. Once 15,000 is named, going back to 120 minutes no longer moves it.
  for (const fields of [
    'maxDurationMinutes: 120',
    'maxDurationMinutes: 240',
    'price: { amount: 15000, currencyCode: "USD" }',
    'maxDurationMinutes: 120',
  ]) {
    const save = `mutation { savePass(input: { listingId: 2, type: ALL_ACCESS, ${fields} }) {
      ... on Pass { price { amount } } } }`;
    const { data } = await ask<{ savePass: { price: { amount: number } } }>(marketplace, save, { token });
    prices.push(data?.savePass.price.amount);
  }
  // 8 and 16 hours at 32 dollars, less 40%.
  expect(prices).toEqual([15_400, 30_700, 15_000, 15_000]);
});

test('what a pass saves is told for its own party', async () => {
  const marketplace = createMarketplace();
  const token = marketplace.signIn('host');
  listingById(marketplace.world, 2).pricing = {
    scheme: 'TIERED',
    tiers: [
      { minGuests: 1, maxGuests: 4, hourly: 4000 },
      { minGuests: 5, maxGuests: 8, hourly: 8000 },
    ],
  };
  const save = async (fields: string) => {
    const { data } = await ask<{ savePass: { discount: number } }>(
      marketplace,
      `mutation { savePass(input: { listingId: 2, type: ALL_ACCESS, ${fields} }) { ... on Pass { discount } } }`,
      { token },
    );
    return data?.savePass.discount;
  };
  // Eight hours.
  const month = 'maxDurationMinutes: 120, price: { amount: 16000, currencyCode: "USD" }';
  // Eight hours cost 32,000 cents for four guests and 64,000 for eight, so 16,000 saves 50% and
  // then 75%. The second save names neither price nor length and relies on the first, which is
  // awaited before it.
  expect([await save(`${month}, maxGuests: 4`), await save('maxGuests: 8')]).toEqual([50, 75]);
});
