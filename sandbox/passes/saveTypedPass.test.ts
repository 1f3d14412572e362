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
  expect(price).toHaveProperty('price.amount');
});
