/*
 * Asks the marketplace the same query twice for each booking, once as the guest and once as the
 * listing's host, and compares the answers as text. An empty result means that no two answers
 * differed.
 */
import { ledgerOf } from '../../sandbox/booking/ledger';
import { listingById } from '../../sandbox/data/lookups';
import { ask } from '../../sandbox/engine/ask';
import type { Marketplace } from '../../sandbox/marketplace';

const BOOKING = `query ($id: Int!) {
  reservationDetails(id: $id) {
    status cancelled_by_role start_datetime_utc end_datetime_utc
    adult_guests reservation_price_total edited_fields { start_datetime end_datetime adult_guests }
  }
}`;

/** Of each booking for which money has moved, the guest and the host must read the same. */
export async function compareSides(marketplace: Marketplace, guestId: number): Promise<string[]> {
  const { sessions, world } = marketplace;
  // A set, since one booking can have several entries, such as a charge and a refund.
  const moved = new Set(ledgerOf(world).map(({ bookingId }) => bookingId));
  const differences: string[] = [];
  for (const { id, listingId } of world.bookings.filter(
    (each) => each.guestId === guestId && moved.has(each.id),
  )) {
    const read = async (userId: number) => {
      const { data, error } = await ask(marketplace, BOOKING, {
        token: sessions.open(userId, 'us'),
        variables: { id },
      });
      // Where no details come, the error takes their place, so a booking that only one side can
      // read counts as a difference.
      return JSON.stringify(data?.reservationDetails ?? error);
    };
    const [guest, host] = [await read(guestId), await read(listingById(world, listingId).hostId)];
    if (guest !== host) differences.push(`Of booking ${id} the guest reads ${guest}, and the host ${host}.`);
  }
  return differences;
}
