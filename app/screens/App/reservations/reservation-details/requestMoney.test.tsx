/*
 * Checks the sums that guests and hosts read on a reservation's page. Each test finds a booking in
 * the sandbox, changes it in place, and only then opens the page, so that the page loads the
 * changed data. Covered are Klarna's fee, the price of a host's open offer, and the credits
 * returned when a request comes to nothing.
 */
import { GUEST, HOST, heading, NOW, openReservations } from '@testing/openReservations';
import { settleSheets } from '@testing/settleSheets';
import { fireEvent, screen } from '@testing-library/react-native';
import { cancelBooking, turnDownRequest } from '../../../../../sandbox/booking/moveBooking';
import { planHostCancellation } from '../../../../../sandbox/booking/planRefund';
import { type SpecialOffer, specialOffersOf } from '../../../../../sandbox/booking/specialOffers';
import { type Booking, BookingStatus, partySize } from '../../../../../sandbox/data/Booking';
import type { World } from '../../../../../sandbox/data/World';
import { fees, guestFee, percentOf } from '../../../../../sandbox/pricing/fees';

/**
 * Sandbox prices are in cents: 7700 is written as $77.00.
 */
const write = (cents: number) => `$${(cents / 100).toFixed(2)}`;

test('a guest reads what Klarna keeps of a request that it pays for', async () => {
  const { open, find } = await openReservations({ as: 'guest' });
  const request = find(GUEST, ({ status }) => status === BookingStatus.Pending);
  request.cardId = 'klarna';
  // The $6.60 expected below is five percent of this total of $132.00.
  request.price = { ...request.price, total: 13200 };
  await open(request.id);
  await screen.findByText(/^Get a full refund excluding Klarna's \$6\.60 transaction fee if you cancel/);
});

// From the same offer the two sides read different sums: the guest's has the guest fee for the
// party on top, the host's has the host's percentage taken off.
test.each([
  ['guest', GUEST, (price: number, guests: number) => price + guestFee(price, guests)],
  ['host', HOST, (price: number) => price - percentOf(price, fees.hostPercent)],
] as const)(
  "an inquiry's page names its %s the price of the host's open offer",
  async (as, userId, toSum) => {
    const { open, find, marketplace } = await openReservations({ as });
    const inquiry = find(userId, ({ status }) => status === BookingStatus.PreApproved);
    const offer: SpecialOffer = {
      id: 900,
      bookingId: inquiry.id,
      price: 7700,
      amenityIds: [],
      state: 'open',
      note: null,
      createdAt: NOW,
    };
    // Puts the offer in the first place of the list, over one that may be there already. The list
    // holds this very object, which the second half of the test relies on.
    specialOffersOf(marketplace.world).splice(0, 1, offer);
    await open(inquiry.id);
    await screen.findByText(write(toSum(offer.price, partySize(inquiry.party))));

    // Changing the shared object is enough to close the offer in the sandbox. The page must then
    // return to the inquiry's own price.
    offer.state = 'declined';
    await open(inquiry.id, { refresh: true });
    const { total, hostEarnings } = inquiry.price;
    await screen.findByText(write(as === 'guest' ? total : hostEarnings));
  },
);

/**
 * The keys are the headings that the page shows after each ending, and the values bring that
 * ending about in the sandbox.
 */
const endings: Record<string, (world: World, request: Booking) => void> = {
  Declined: (world, request) => turnDownRequest(world, request, 'Declined', NOW),
  'Your request has expired': (world, request) => turnDownRequest(world, request, 'Expired', NOW),
  'This booking was cancelled': (world, request) =>
    cancelBooking(
      world,
      request,
      { by: 'guest', at: NOW, reason: 'My plans changed' },
      planHostCancellation(request),
    ),
};

test.each(Object.entries(endings))(
  '"%s": a guest reads that the credits for the request are back, and no price',
  async (title, end) => {
    const { open, find, marketplace } = await openReservations({ as: 'guest' });
    const request = find(GUEST, ({ status }) => status === BookingStatus.Pending);
    // The price has to be set before the request ends, since the refund is made from it. The 2000
    // cents of credits are the $20.00 looked for below.
    request.price = { ...request.price, credits: 2000, deposit: 15000 };
    end(marketplace.world, request);
    await open(request.id);
    await heading(title);
    // Not each ending has this notice. queryByText gives null where it is absent, and the refund
    // is then looked for without a press.
    const notice = screen.queryByText(/and a refund was issued/);
    if (notice) fireEvent.press(notice);
    await settleSheets();
    expect(screen.getByText('$20.00 refunded on July 2, 2031')).toBeTruthy();
    // The switch belongs to the price breakdown, so its absence shows that no price is drawn.
    expect(screen.queryByRole('switch', { name: 'show breakdown' })).toBeNull();
  },
);
