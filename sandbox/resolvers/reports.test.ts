/*
 * Reports listings through the API and reads the stored reports back from the world, to show that
 * repeats are kept and listings out of sight are refused.
 */
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { reportsOf } from './reports';

test('a listing can be reported twice, one that nobody sees not at all', async () => {
  const marketplace = createMarketplace();
  const token = marketplace.signIn('guest');
  const report = async (listingId: string) => {
    const query = `mutation { reportListing(reason: "It's a scam", listingId: "${listingId}") { succeeded } }`;
    return (await ask(marketplace, query, { token })).data;
  };

  expect([await report('7'), await report('7'), await report('99999')]).toEqual([
    { reportListing: { succeeded: true } },
    { reportListing: { succeeded: true } },
    { reportListing: { succeeded: false } },
  ]);
  // The arrays must have the same length, so this also shows that the refused report was not
  // stored.
  expect(reportsOf(marketplace.world)).toMatchObject([
    { listingId: 7, reason: "It's a scam", reporterId: 1 },
    { listingId: 7 },
  ]);
});
