/*
 * Sends an inquiry through GraphQL as the guest, then writes the wanted times straight into the
 * booking it led to.
 */
import type { Booking, Party } from '../sandbox/data/Booking';
import { demoUser } from '../sandbox/data/lookups';
import { ask } from '../sandbox/engine/ask';
import type { Marketplace } from '../sandbox/marketplace';

const INQUIRE = `mutation ($data: BookingInquiryInput!) { bookingInquiry(data: $data) { message { id } } }`;

/** The demo guest asks the demo host about a time, which may also have gone by since, or about none. */
export async function inquire(
  marketplace: Marketplace,
  { party, ...times }: Partial<Pick<Booking, 'start' | 'end' | 'leftOpen'>> & { party: Party },
): Promise<Booking> {
  const { world } = marketplace;
  // The times are left out here and set afterwards, which is how they can lie in the past.
  const data = {
    pool_id: demoUser(world, 'host').selectedListingId,
    message: 'Is there shade?',
    adult_guests: party.adults,
    child_guests: party.children,
    infant_guests: party.infants,
    pet_guests: party.pets,
  };
  const { error } = await ask(marketplace, INQUIRE, {
    token: marketplace.signIn('guest'),
    variables: { data },
  });
  const booking = world.bookings.at(-1);
  if (error || !booking) throw new Error(error);
  // Without a start the day is left open. `times` comes last, so a `leftOpen` of the caller's
  // wins.
  return Object.assign(booking, { leftOpen: times.start ? undefined : 'day' }, times);
}
