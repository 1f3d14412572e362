/*
 * Checks that an offer which ended while the guest was looking at it is reported with the words
 * for its ending. The sandbox's offer is confirmed as standing first, then changed, then checked
 * again.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import Toast from 'react-native-toast-message';
import { specialOffersOf } from '../../../../sandbox/booking/specialOffers';
import { isStillTheOffer } from './isStillTheOffer';

test.each([
  ['withdrawn', 'Your host has withdrawn this offer.'],
  ['expired', 'This offer has expired.'],
  ['declined', 'You have already declined this offer.'],
] as const)('an offer that is %s meanwhile is not called a newer one', async (state, words) => {
  const toast = jest.spyOn(Toast, 'show').mockImplementation(() => {});
  const { client, marketplace } = await connectToSandbox({ as: 'guest' });
  const [offer] = specialOffersOf(marketplace.world);
  if (!offer) throw new Error('The demo guest has no offer');
  const shown = { bookingId: offer.bookingId, specialOfferId: String(offer.id) };
  // Proves that the ids match, so the later no is due to the changed state alone.
  expect(await isStillTheOffer(client, shown)).toBe(true);

  // Changes the offer in the sandbox's world itself, so the next request reads the new state.
  offer.state = state;
  expect(await isStillTheOffer(client, shown)).toBe(false);
  expect(toast).toHaveBeenLastCalledWith(expect.objectContaining({ text1: words }));
  toast.mockRestore();
});
