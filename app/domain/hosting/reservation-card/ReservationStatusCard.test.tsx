/*
 * Plays a host's answers to a guest's request on the card, against a sandbox marketplace. The list
 * is drawn with its own fetch, and open() hands out the pending booking itself, so a test can
 * change the world behind the card and read the outcome from the same object. The card hears of
 * such a change through an event on the host's channel, which loads the list again, or when the
 * host answers and the booking turns out to differ. Steps that open or change a sheet let the
 * sheets settle before the next query.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { initPusher } from '@/core/realtime/initPusher';
import { pusherConnection } from '@/core/realtime/pusherConnection';
import { useHostBookingEvents } from '@/domain/hosting/reservations/useHostBookingEvents';
import { useMyReservations } from '@/domain/hosting/reservations/useMyReservations';
import { ledgerOf } from '../../../../sandbox/booking/ledger';
import { turnDownRequest } from '../../../../sandbox/booking/moveBooking';
import { type Booking, BookingStatus } from '../../../../sandbox/data/Booking';
import { listingById } from '../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../sandbox/marketplace';
import { ReservationStatusCard } from './ReservationStatusCard';

const NOW = new Date('2027-06-21T19:00:00Z');

beforeAll(() => {
  // The tests here share one connection, which is set up before it starts and stopped after the
  // last of them.
  initPusher();
  pusherConnection.start();
});
afterAll(() => pusherConnection.stop());
// The clock starts at NOW for each test, so the outcome doesn't hang on the day of the run. Work
// queued with queueMicrotask or nextTick still runs without the fake clock being advanced.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * The host's list in small. One fetch serves both the booking events and the cards, so news and
 * answers reload the same data.
 */
function Cards({ status }: { status: 'Upcoming' | 'Past' }) {
  const { data, fetch } = useMyReservations({ asHost: true, status });
  useHostBookingEvents(fetch);
  return data.map((reservation) => (
    <ReservationStatusCard
      key={reservation.id}
      reservation={reservation}
      navigation={RootNavigation}
      refetch={fetch}
      onContactSupport={() => {}}
    />
  ));
}

/** The demo guest's request. */
function findRequest({ world }: Marketplace): Booking {
  // The booking in the world, not a copy: changes to it reach the next load, and an accept shows
  // in its status.
  const request = world.bookings.find(
    ({ guestId, status }) => guestId === 1 && status === BookingStatus.Pending,
  );
  if (!request) throw new Error('The demo guest has asked for nothing.');
  return request;
}

async function open() {
  // A function rather than a fixed date, so that the app's time follows the fake clock.
  const app = await renderWithApp(<Cards status="Upcoming" />, { as: 'host', now: () => new Date() });
  const request = findRequest(app.marketplace);
  await screen.findByText('Maya Alvarez sent a request');
  // Reads the ledger anew at each call, so that it can be asked after an answer. Entries of
  // another kind or for another booking don't count.
  const charges = () =>
    ledgerOf(app.marketplace.world).filter(
      ({ bookingId, kind }) => bookingId === request.id && kind === 'charge',
    );
  return { ...app, request, charges };
}

const card = () => {
  // The list may hold several cards, so the right one is found by its headline. If none carries
  // it, the queries run over the whole screen.
  const cards = screen.getAllByTestId('host-reservation-card');
  const own = cards.find((each) => within(each).queryByText('Maya Alvarez sent a request'));
  return within(own ?? screen.root);
};
/**
 * Waits until the label names an amount: without known earnings the button reads just "Accept",
 * which this pattern doesn't match.
 */
const accept = async () =>
  fireEvent.press(await waitFor(() => card().getByRole('button', { name: /^Accept for/ })));
const gone = () => waitFor(() => expect(screen.queryByText('Maya Alvarez sent a request')).toBeNull());

test('a host accepts a request for what the card says in the money of the place, once', async () => {
  const { marketplace, request, charges } = await open();
  // Only the world changes here. The card still shows the old currency until the event makes the
  // list load again.
  listingById(marketplace.world, request.listingId).address.country = 'CA';
  await act(async () => marketplace.channels.publish('private-reservation.2', 'booking.updated.host', {}));
  await waitFor(() => expect(card().getByRole('button', { name: /^Accept for CAD \$/ })).toBeEnabled());
  await accept();
  await gone();
  expect(request.status).toBe(BookingStatus.Confirmed);
  expect(charges()).toHaveLength(1);
});

test('a card asks again for what its request earns once that has changed, and only then', async () => {
  const { marketplace, request, sent } = await open();
  const renew = async () => {
    await act(async () => marketplace.channels.publish('private-reservation.2', 'booking.updated.host', {}));
    await settleSheets();
  };
  // Settles the first questions about the price, so that the count below starts from a quiet card.
  await renew();
  const asked = sent('pricingSummary').length;
  await renew();
  // The same booking was loaded again with the same earnings, so no further question went out.
  expect(sent('pricingSummary')).toHaveLength(asked);
  // The guest has shortened the visit.
  request.price = { ...request.price, hostEarnings: 2720 };
  // Earnings are held in cents: 2720 becomes $27.20 on the button.
  await renew();
  expect(card().getByRole('button', { name: 'Accept for $27.20' })).toBeEnabled();

  request.price = { ...request.price, hostEarnings: 1360 };
  // The new amount makes the card ask again, and that one question fails.
  marketplace.faults.fail({ operation: 'pricingSummary', times: 1 });
  await renew();
  // The exact name matters: the earlier $27.20 must not stay on the button once the earnings have
  // changed to an amount that couldn't be loaded.
  expect(card().getByRole('button', { name: /^Accept/ })).toHaveAccessibleName('Accept');
});

test('a request that carries a change is accepted from its card, too', async () => {
  const { marketplace, request } = await open();
  // A copy with one more adult. The booking keeps its own party while the change waits for an
  // answer.
  const terms = { ...request, party: { ...request.party, adults: request.party.adults + 1 } };
  const change = { id: 1, by: 'guest', at: NOW, needsAnswer: true, isUnpaid: false } as const;
  request.change = { ...change, paidWith: null, note: null, hostDiscount: 0, terms };
  await act(async () => marketplace.channels.publish('private-reservation.2', 'booking.updated.host', {}));
  await settleSheets();
  await accept();
  await gone();
  expect(request.status).toBe(BookingStatus.Confirmed);
});

test('nobody is charged for a request that is gone or has changed, and the host reads why', async () => {
  const { marketplace, request, charges } = await open();
  // No event is published, so the card still shows the old party when the host accepts. The check
  // before the approval has to notice the difference.
  request.party.adults += 1;
  await accept();
  await screen.findByText('This request has changed. Please check it again before you answer.');
  expect(request.status).toBe(BookingStatus.Pending);

  // Again without an event: the list learns that the request has expired from the reload that
  // follows the accept.
  turnDownRequest(marketplace.world, request, 'Expired', NOW);
  await accept();
  await gone();
  expect(screen.getByRole('alert')).toHaveTextContent(/request/);
  expect(charges()).toEqual([]);
});

/**
 * Looks on the whole screen, since the buttons of a sheet lie outside the card, and waits for the
 * sheet that the press brings up.
 */
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}

test('the sheet that declines a request outlasts the news that it is declined, also after a failure', async () => {
  const { marketplace } = await open();
  fireEvent.press(card().getByRole('button', { name: 'Decline request' }));
  await settleSheets();
  await press('Decline anyways');
  await press('Continue with declining');
  fireEvent.press(screen.getByRole('radio', { name: 'Other' }));
  await press('Next');
  fireEvent.changeText(screen.getByLabelText('Your note'), 'Next time!');
  // Fails once, so the first "Confirm decline" is refused and the second goes through from the
  // same sheet.
  marketplace.faults.fail({ operation: 'declineReservation', times: 1 });
  await press('Confirm decline');
  await press('Confirm decline');
  await settleSheets();
  expect(screen.getByText(/^Keep your score up/)).toBeTruthy();
  // Nor does the failure stand over it.
  expect(screen.queryByRole('alert')).toBeNull();
  await press('Close');
  await gone();
});

test('a host who thinks better of a no accepts from its sheet', async () => {
  const { request, charges } = await open();
  fireEvent.press(card().getByRole('button', { name: 'Decline request' }));
  await settleSheets();
  // This way of accepting has to end like the card's own button: confirmed, with a single charge.
  await press('Approve instead');
  await gone();
  expect(request.status).toBe(BookingStatus.Confirmed);
  expect(charges()).toHaveLength(1);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a request that is gone takes the sheet with it that would decline it', async () => {
  const { marketplace, request } = await open();
  fireEvent.press(card().getByRole('button', { name: 'Decline request' }));
  await settleSheets();
  // The world changes before the event, because the reload that the event sets off reads the
  // world.
  turnDownRequest(marketplace.world, request, 'Expired', NOW);
  await act(async () => marketplace.channels.publish('private-reservation.2', 'booking.updated.host', {}));
  await settleSheets();
  expect(screen.getByText('This request is no longer open.')).toBeTruthy();
  expect(screen.queryByText(/^Are you sure you want to decline/)).toBeNull();
  await gone();
});

test('the first request that expired says why, until the host has understood', async () => {
  await renderWithApp(<Cards status="Past" />, { as: 'host', now: () => new Date() });
  await screen.findByText('Why did this expire?');
  expect(
    screen.getByText(/expire after 24 hours, or when the visit would begin, without an action/),
  ).toBeTruthy();
  // No waiting afterwards: the explanation has to be gone as soon as the press is handled.
  fireEvent.press(screen.getByRole('button', { name: 'Okay, I understand' }));
  expect(screen.queryByText('Why did this expire?')).toBeNull();
});
