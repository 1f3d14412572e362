/*
 * Runs one scenario twice, as guest and as host, against a simulated marketplace and a clock that
 * the test moves by hand. The stay goes through a pending change, the end of that change and a
 * longer booking, and the panel has to follow each. It ends with the price shown after a failed
 * press and a slow one.
 */
import { comeToFront } from '@testing/comeToFront';
import { GUEST, HOST, NOW, openReservations, press } from '@testing/openReservations';
import { settleSheets } from '@testing/settleSheets';
import { act, screen } from '@testing-library/react-native';
import { BookingStatus } from '../../../../../sandbox/data/Booking';
import { listingById } from '../../../../../sandbox/data/lookups';
import { HOUR } from '../../../../../sandbox/data/time';

const SERVICE_CHECKS = { guest: 'checkLifeguardAvailability', host: 'checkMonitorAvailability' };

test.each([
  ['guest', GUEST, 'Add a lifeguard', '+ Add lifeguard', 'For $140'],
  ['host', HOST, 'Request a monitor', 'Request a monitor', 'Request a monitor for $112'],
] as const)(
  'a %s is offered somebody to look after the stay for its latest hours, and nobody while others are asked for',
  async (as, userId, offer, label, price) => {
    const { open, find, marketplace } = await openReservations({ as });
    const { world, faults } = marketplace;
    // Two days ahead, the stay remains unbegun however far this test moves the clock, and an offer
    // needs that. It must also start without a change, because the test adds one itself.
    const stay = find(
      userId,
      ({ status, start: begin, listingId, change }) =>
        status === BookingStatus.Confirmed &&
        begin.getTime() > NOW.getTime() + 48 * HOUR &&
        listingById(world, listingId).type === 'pool' &&
        !change,
    );
    stay.party = { adults: 10, children: 0, infants: 0, pets: 0 };
    const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
    // `queryByRole` gives null where `getByRole` would throw, so absence can be asserted too.
    const isOffered = () => !!screen.queryByRole('heading', { name: offer });
    await open(stay.id, { isHost: as === 'host' });
    await pass(1000);
    expect(isOffered()).toBe(true);

    const { change } = find(userId, (booking) => !!booking.change);
    // Besides stopping early, this narrows the type for the spread below.
    if (!change) throw new Error('Nobody asks for a change.');
    const later = { start: new Date(stay.start.getTime() + HOUR), end: new Date(stay.end.getTime() + HOUR) };
    stay.change = { ...change, by: 'host', terms: { ...change.terms, party: stay.party, ...later } };
    // Holding one answer back for 1000 ms makes the wait visible: the panel is still there after
    // 30 seconds, and goes once the last second has passed.
    faults.delay({ ms: 1000, times: 1, operation: SERVICE_CHECKS[as] });
    await pass(30_000);
    // Until the answer comes, it stays in its place.
    expect(isOffered()).toBe(true);
    await pass(1000);
    expect(isOffered()).toBe(false);

    stay.change = undefined;
    await pass(30_000);
    expect(isOffered()).toBe(true);

    // An hour more, without asking, makes another price, of which the page has yet to hear.
    stay.end = later.end;
    faults.fail({ operation: SERVICE_CHECKS[as], times: 1 });
    await press(label);
    expect(await screen.findByRole('alert')).toHaveTextContent(/^That did not work/);
    // The page hears of the new hours while the press is under way.
    faults.delay({ operation: SERVICE_CHECKS[as], ms: 5000 });
    // The check takes 5000 ms. The app comes to the front after 500, in the middle of the press,
    // and 6000 more let the answer through.
    await press(label);
    await pass(500);
    await comeToFront();
    await pass(6000);
    await settleSheets();
    expect(screen.getByText(price)).toBeTruthy();
  },
);
