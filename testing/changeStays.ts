import { ledgerOf } from '../sandbox/booking/ledger';
import { type Booking, BookingStatus } from '../sandbox/data/Booking';
import { demoUser, listingById } from '../sandbox/data/lookups';
import { HOUR, shifted } from '../sandbox/data/time';
import type { DemoRole } from '../sandbox/demoAccounts';
import { ask } from '../sandbox/engine/ask';
import { createMarketplace, type Marketplace } from '../sandbox/marketplace';
import { forgetCancellations } from './forgetCancellations';

/** In Los Angeles. */
export const MONDAY_NOON = new Date('2027-06-21T19:00:00Z');

/** Stays of the demo guest, as they are on Monday noon. */
export function openStays(now: () => Date) {
  const marketplace = createMarketplace({ now });
  const { world } = marketplace;
  const guest = demoUser(world, 'guest');
  forgetCancellations(world);
  const find = (test: (booking: Booking) => boolean) => {
    const found = world.bookings.find(
      (booking) =>
        booking.guestId === guest.id && booking.status === BookingStatus.Confirmed && test(booking),
    );
    if (!found) throw new Error('There is no such booking.');
    return found;
  };
  const isAtDemoHost = ({ listingId }: Booking) => listingById(world, listingId).hostId === 2;
  return {
    marketplace,
    running: find(({ start, end }) => start < now() && now() < end),
    ahead: find((each) => each.start > shifted(now(), 48 * HOUR) && !isAtDemoHost(each) && !each.change),
    /** At the demo host's, so that the tests can speak for both sides. */
    between: find(isAtDemoHost),
  };
}

interface Answer {
  status: string;
  message: string | null;
  payment_client_secret?: string | null;
}

const INPUTS = {
  editBooking: 'EditBookingInput',
  approveEditReservation: 'ApproveEditReservationInput',
  declineEditReservation: 'DeclineEditReservationTypeInput',
  cancelEditReservationRequest: 'CancelEditReservationRequestInput',
};

/** What guest and host ask of the marketplace that a test has opened by then. */
export function speakTo(getMarketplace: () => Marketplace) {
  async function send(field: keyof typeof INPUTS, data: object, as: DemoRole = 'guest') {
    const secret = /^(edit|approve)/.test(field) ? 'payment_client_secret' : '';
    const { data: answer, error } = await ask<{ answer: Answer }>(
      getMarketplace(),
      `mutation ($data: ${INPUTS[field]}!) { answer: ${field}(data: $data) { status message ${secret} } }`,
      { token: getMarketplace().signIn(as), variables: { data } },
    );
    return answer?.answer ?? { status: 'ERROR', message: error ?? null };
  }

  async function read<Result = { price?: number }>(query: string, variables: object, as: DemoRole) {
    const options = { token: getMarketplace().signIn(as), variables: { ...variables } };
    const { data, error } = await ask<{ answer: Result }>(getMarketplace(), query, options);
    if (!data) throw new Error(error);
    return data.answer;
  }

  return {
    send,
    read,
    /** As the app asks for it before a change is sent. */
    priceOf: (terms: object, as: DemoRole) =>
      read<{ guest_price: number }>(
        'query ($data: PricingSummaryInput!) { answer: pricingSummary(data: $data) { guest_price } }',
        { data: terms },
        as,
      ),
    /** Of the guest's money. */
    movements() {
      const { world } = getMarketplace();
      return ledgerOf(world)
        .filter(({ userId }) => userId === demoUser(world, 'guest').id)
        .map(({ kind, amount }) => [kind, amount]);
    },
  };
}

/** The times of a stay that ends an hour earlier. */
export const shortened = ({ start, end }: Booking) => ({
  start_datetime: start.toISOString(),
  end_datetime: shifted(end, -HOUR).toISOString(),
});
