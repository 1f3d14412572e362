import { listingById } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

test('a host shares the address that a space has in stealth mode', async () => {
  const marketplace = createMarketplace();
  const token = marketplace.signIn('host');
  const readLink = async () =>
    JSON.stringify(
      await ask(marketplace, '{ pro(input: { listingId: 1 }) { marketing { share { link } } } }', { token }),
    );
  expect(await readLink()).toContain('/pooldetails/1"');
  listingById(marketplace.world, 1).stealth = true;
  expect(await readLink()).toContain('/pooldetails/s1"');
});
