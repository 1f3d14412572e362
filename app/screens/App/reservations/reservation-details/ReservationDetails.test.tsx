import { StackActions } from '@react-navigation/native';
import { GUEST, HOST, heading, NOW, openReservations, press } from '@testing/openReservations';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { initPusher } from '@/core/realtime/initPusher';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { pressBackButton } from '@/platform/backButton';
import { cancelBooking } from '../../../../../sandbox/booking/moveBooking';
import { hasJoined, invitesOf } from '../../../../../sandbox/booking-invites/bookingInvites';
import { type Booking, BookingStatus } from '../../../../../sandbox/data/Booking';
import { ListingStatus } from '../../../../../sandbox/data/Listing';
import { listingById, userById } from '../../../../../sandbox/data/lookups';
import { HOUR } from '../../../../../sandbox/data/time';
import { tellStep } from '../../../../../sandbox/messages/systemMessages';

test('a host accepts a request, and whoever opened it hears of that', async () => {
  const track = watchEvents();
  const afterChange = jest.fn();
  const { open, find } = await openReservations({ as: 'host' });
  const request = find(HOST, ({ status }) => status === BookingStatus.Pending);
  await open(request.id, { isHost: true, afterChange });
  await heading('This reservation is awaiting your approval');

  await press('Accept request');
  await heading('Maya A. is coming for a reservation');
  expect(request.status).toBe(BookingStatus.Confirmed);
  expect(afterChange).toHaveBeenCalledTimes(1);
  expect(track).toHaveBeenCalledWith(
    'hostPressedAcceptReservationRequest',
    expect.objectContaining({ bookingId: request.id, bookingReason: 'CasualPlay' }),
  );
  expect(screen.queryByRole('button', { name: 'Accept request' })).toBeNull();
});

test('a request whose acceptance got no answer is accepted', async () => {
  const afterChange = jest.fn();
  const { open, find, marketplace } = await openReservations({ as: 'host' });
  const request = find(HOST, ({ status }) => status === BookingStatus.Pending);
  await open(request.id, { isHost: true, afterChange });

  marketplace.faults.lose({ operation: 'approveReservation' });
  await press('Accept request');
  await heading('Maya A. is coming for a reservation');
  expect(afterChange).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a refused answer is told in the words of the server, and counts as none', async () => {
  const afterChange = jest.fn();
  const refused = { status: 'APPROVE_RESERVATION_FAILED', message: 'This request has expired.' };
  const { open, find } = await openReservations({ as: 'host', answers: { approveReservation: refused } });
  const request = find(HOST, ({ status }) => status === BookingStatus.Pending);
  await open(request.id, { isHost: true, afterChange });

  await press('Accept request');
  expect(await screen.findByText('This request has expired.')).toBeTruthy();
  expect(afterChange).not.toHaveBeenCalled();
});

test('a host who declines a request reads to the end what that means, before the opener hears of it', async () => {
  const afterChange = jest.fn();
  const { open, find } = await openReservations({ as: 'host' });
  const request = find(HOST, ({ status }) => status === BookingStatus.Pending);
  await open(request.id, { isHost: true, afterChange });
  await press('Decline request');
  await settleSheets();
  await press('Decline anyways');
  await press('Continue with declining');
  fireEvent.press(await screen.findByRole('radio', { name: 'Poor weather conditions' }));
  await press('Next');
  fireEvent.changeText(await screen.findByLabelText('Your note'), 'A storm is coming.');
  await press('Confirm decline');
  await screen.findByText(/^Keep your score up/);
  // The answer is known by now, and its request gone from the page.
  await open(request.id, { refresh: true });
  await screen.findByRole('heading', { name: 'Declined', includeHiddenElements: true });
  await settleSheets();
  expect(screen.getByText(/^Keep your score up/)).toBeTruthy();
  expect(afterChange).not.toHaveBeenCalled();

  await act(async () => void pressBackButton());
  await settleSheets();
  await heading('Declined');
  expect(afterChange).toHaveBeenCalledTimes(1);
});

test('a guest who waits on the reservation reads the answer of the host, also without realtime', async () => {
  const { open, find } = await openReservations({ as: 'guest' });
  const request = find(GUEST, ({ status }) => status === BookingStatus.Pending);
  await open(request.id);
  await heading('This reservation is awaiting host approval');

  request.status = BookingStatus.Confirmed;
  await act(async () => jest.advanceTimersByTime(30_000));
  await heading('Your booking is confirmed');

  request.status = BookingStatus.Cancelled;
  request.cancellation = { by: 'host', at: NOW, reason: 'The pump broke.', compensation: 'NotSelected' };
  await act(async () => jest.advanceTimersByTime(30_000));
  await heading('This booking was cancelled');
});

test('a guest who waits on an inquiry reads that the host has pre-approved it', async () => {
  initPusher();
  const { open, find, marketplace } = await openReservations({ as: 'guest' });
  const inquiry = find(GUEST, ({ status }) => status === BookingStatus.Empty);
  await open(inquiry.id);
  await screen.findByText('Inquiry');

  inquiry.status = BookingStatus.PreApproved;
  tellStep(marketplace.world, inquiry, { kind: 'BookingPreApproved', by: 'host', at: NOW });
  await act(async () => marketplace.settle());
  await act(async () => jest.advanceTimersByTime(1000));
  await screen.findByText('Pre-approved');
  screen.getByText(/^Not booked yet\. You can book it in your chat/);
});

test.each(['CancelledAdminHost', 'CancelledAdminGuest'] as const)(
  'a guest whose booking support has called off reads what went back, and why (%s)',
  async (status) => {
    const { open, find } = await openReservations({ as: 'guest' });
    const booking = find(GUEST, (each) => each.status === BookingStatus[status]);
    await open(booking.id);
    await heading('This booking was cancelled');
    fireEvent.press(screen.getByText(/^Our support team cancelled on .* and a refund was issued/));
    await settleSheets();
    const refund = `$${(booking.price.total / 100).toFixed(2)} refunded on`;
    expect(screen.getByText(refund, { exact: false })).toBeTruthy();
    expect(screen.getByText(/^Canceled by support for the/)).toBeTruthy();
  },
);

test("a host sees what a guest's change alters, and accepts it", async () => {
  const { open, find } = await openReservations({ as: 'host' });
  const booking = find(HOST, ({ change }) => change?.by === 'guest');
  // Somebody who follows a link names no side.
  await open(booking.id);
  await screen.findByText('Your guest has requested a change');
  expect(screen.getByText('4 guests (4 adults)')).toBeTruthy();
  expect(screen.getByText(/My sister and her husband would love to join/)).toBeTruthy();

  // Nobody answers a change of their own.
  Object.assign(booking.change ?? {}, { by: 'host', at: NOW });
  await open(booking.id, { refresh: true });
  await screen.findByText('Your change request is pending');
  expect(screen.queryByRole('button', { name: 'Accept changes' })).toBeNull();
  Object.assign(booking.change ?? {}, { by: 'guest' });
  await open(booking.id, { refresh: true });
  await screen.findByText('Your guest has requested a change');

  // The guest thinks better of it meanwhile, and the host has not seen that.
  const { change } = booking;
  if (change)
    booking.change = {
      ...change,
      id: change.id + 1,
      terms: { ...change.terms, party: { ...booking.party, adults: 6 } },
    };
  await press('Accept changes');
  expect(await screen.findByRole('alert')).toHaveTextContent(/^This request has changed/);
  expect(booking.party.adults).not.toBe(6);
  await screen.findByText('6 guests (6 adults)');

  await press('Accept changes');
  await waitFor(() => expect(screen.queryByText('Your guest has requested a change')).toBeNull());
  expect(booking.party.adults).toBe(6);
});

test.each([
  ['host', 'You cancelled'],
  ['guest', 'Your host cancelled'],
] as const)('once the listing is gone, who comes by a link as its %s reads "%s"', async (as, notice) => {
  const { open, marketplace } = await openReservations({ as, isTerse: true });
  const { world } = marketplace;
  const stay = world.bookings.find((booking) =>
    as === 'host'
      ? listingById(world, booking.listingId).hostId === HOST && invitesOf(world, booking).length === 0
      : // Somebody else has booked, and brought them along.
        hasJoined(world, booking, GUEST),
  );
  if (!stay) throw new Error('There is no such booking.');
  listingById(world, stay.listingId).status = ListingStatus.Rejected;
  cancelBooking(world, stay, { by: 'host', at: NOW, reason: 'Repairs' });
  await open(stay.id);
  await screen.findByText(new RegExp(`^${notice}`));
});

test('a request that nobody pays for by its end expires on the open page, with its price and its change', async () => {
  const { open, find } = await openReservations({ as: 'host' });
  const booking = find(HOST, ({ change }) => change?.by === 'guest');
  const [begun, end] = [-HOUR, HOUR].map((away) => new Date(NOW.getTime() + away));
  Object.assign(booking, { status: BookingStatus.Approved, start: begun, end });
  await open(booking.id);
  await screen.findByRole('button', { name: 'Accept changes' });
  expect(await screen.findByRole('switch', { name: 'show breakdown' })).toBeTruthy();

  // The marketplace's clock stands still, so it leaves the booking as it is.
  await act(async () => jest.advanceTimersByTime(HOUR + 2000));
  await heading('This request has expired');
  expect(screen.queryByText('Your guest has requested a change')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Accept changes' })).toBeNull();
  expect(await screen.findByText('$0')).toBeTruthy();
  expect(screen.queryByRole('switch', { name: 'show breakdown' })).toBeNull();
});

test('a guest reviews a change of the host or declines it, but accepts none unseen', async () => {
  const { open, find } = await openReservations({ as: 'guest' });
  const booking = find(GUEST, ({ change }) => change?.by === 'host');
  await open(booking.id);
  await screen.findByText('Your host has requested a change');
  expect(screen.queryByRole('button', { name: 'Accept changes' })).toBeNull();

  await press('Decline changes');
  expect(await screen.findByText("What's your reason for declining?")).toBeTruthy();
});

test('a guest who asks to come back sees the area, and the way in only once that is confirmed', async () => {
  const { open, find } = await openReservations({ as: 'guest' });
  const past = find(GUEST, ({ status }) => status === BookingStatus.Completed);
  const request = find(GUEST, ({ status }) => status === BookingStatus.Pending);
  request.listingId = past.listingId;
  await open(request.id);
  await screen.findByText('The exact address is only shared for confirmed reservations.');
  expect(screen.queryByText('Access instructions')).toBeNull();
  expect(screen.queryByText('Copy address')).toBeNull();

  await open(past.id);
  expect(await screen.findByText('Copy address')).toBeTruthy();
  // The code may be a new one.
  expect(screen.queryByText('Access instructions')).toBeNull();

  await open(find(GUEST, ({ status }) => status === BookingStatus.Confirmed).id);
  await screen.findByText('Access instructions');
});

test('a guest whose host tells the address only shortly before reads that it is still to come', async () => {
  const { open, find, marketplace } = await openReservations({ as: 'guest' });
  const { bookings, listings } = marketplace.world;
  const stay = find(
    GUEST,
    ({ id, listingId, status, start: begin }) =>
      status === BookingStatus.Confirmed &&
      begin.getTime() > NOW.getTime() + 48 * HOUR &&
      !bookings.some((other) => other.listingId === listingId && other.id !== id && other.guestId === GUEST),
  );
  for (const { arrival } of listings) arrival.toldWhen = 'TwentyFourHoursBefore';

  await open(stay.id);
  expect(await screen.findByText(/^Your host shares the exact address and the way in shortly/)).toBeTruthy();
  expect(screen.queryByText('Access instructions')).toBeNull();

  const past = find(GUEST, ({ status }) => status === BookingStatus.Completed);
  userById(marketplace.world, listingById(marketplace.world, past.listingId).hostId).blockedUserIds.push(
    GUEST,
  );
  await open(past.id);
  await screen.findByText(/^The exact address is only shared/);
  expect(screen.queryByText(/shortly before you arrive/)).toBeNull();
});

test('a guest who is due to check in is asked to, and greeted afterwards', async () => {
  const { open, find, navigation } = await openReservations({ as: 'guest' });
  const stay = find(
    GUEST,
    ({ status, start, checkedInAt }) => status === BookingStatus.Confirmed && start > NOW && !checkedInAt,
  );
  stay.start = new Date(NOW.getTime() + 3 * 3600e3);
  await open(stay.id, { isHost: false });
  await heading('Your booking is today!');
  await settleSheets();
  expect(screen.getByText("It's time to check in.")).toBeTruthy();
  await act(async () => fireEvent.press(screen.getAllByText('Check in now')[1] as never));
  await screen.findByText('The check-in');

  stay.checkedInAt = NOW;
  await open(stay.id, { successfulCheckIn: true });
  await settleSheets();
  expect(screen.getByText("You're checked in")).toBeTruthy();
  expect(screen.queryByText("It's time to check in.")).toBeNull();
  // Once only.
  expect(navigation.getRootState()?.routes.at(-1)?.params).toMatchObject({ successfulCheckIn: false });
});

test('a guest answers the change of the host before the check-in asks for them', async () => {
  const { open, find, client, navigation } = await openReservations({ as: 'guest' });
  const stay = find(GUEST, ({ change }) => change?.by === 'host');
  const start = new Date(NOW.getTime() + 3 * HOUR);
  Object.assign(stay, { status: BookingStatus.Confirmed, start, checkedInAt: null });
  const { change } = stay;
  await open(stay.id, { isHost: false });
  for (const asked of [change, undefined, change, undefined]) {
    stay.change = asked;
    await open(stay.id, { refresh: true });
    await settleSheets();
    expect(!!screen.queryByText('Your host has requested a change')).toBe(!!asked);
    expect(!!screen.queryByText("It's time to check in.")).toBe(!asked);
  }

  // The host takes it back while the guest reads it on another screen.
  stay.change = change;
  await open(stay.id, { refresh: true });
  await act(async () => navigation.navigate('InitiateRefund', {} as never));
  stay.change = undefined;
  await act(() => refetchBookings(client));
  await settleSheets();
  expect(screen.queryByText("It's time to check in.")).toBeNull();
  act(() => navigation.goBack());
  await settleSheets();
  expect(screen.getByText("It's time to check in.")).toBeTruthy();

  stay.checkedInAt = NOW;
  await act(() => refetchBookings(client));
  await settleSheets();
  expect(screen.queryByText("It's time to check in.")).toBeNull();
});

test('a guest invites nobody more once every place is taken', async () => {
  const { open, find, marketplace } = await openReservations({ as: 'guest' });
  const invited = (booking: Booking) => invitesOf(marketplace.world, booking).length;
  const stay = find(GUEST, (booking) => invited(booking) > 2);
  stay.party = { ...stay.party, adults: invited(stay) + 1, children: 0, infants: 0 };
  await open(stay.id, { isHost: false });
  await press('Invite more friends');
  expect(await screen.findByText('Cannot invite more guests')).toBeTruthy();
  expect(screen.queryByText('Invite friends!')).toBeNull();
});

test.each([1, 2])(
  'with %i adults after all, the booker sees and removes the friends who have joined, and invites nobody',
  async (adults) => {
    const { open, find, marketplace } = await openReservations({ as: 'guest' });
    const stay = find(GUEST, (booking) => invitesOf(marketplace.world, booking).length > 2);
    stay.party = { adults, children: 4, infants: 0, pets: 0 };
    stay.invitesExperiment = 'Test1';
    await open(stay.id, { isHost: false });
    await heading('Your party is smaller now');
    expect(screen.queryByLabelText(/ joined$/)).toBeNull();
    await act(async () => fireEvent.press(await screen.findByRole('link', { name: 'See who joined (2)' })));
    await settleSheets();
    expect(screen.queryByText(/^Invite/)).toBeNull();

    for (const friend of screen.getAllByRole('checkbox')) await act(async () => fireEvent.press(friend));
    await press('Remove selected');
    await settleSheets();
    expect(invitesOf(marketplace.world, stay)).toEqual([]);
    expect(screen.queryByText(/^(Guests \(|See who joined)/)).toBeNull();
  },
);

test('a link to another booking leaves the open one and its step beneath it; going back tells the opener', async () => {
  const onBack = jest.fn();
  const { open, find, navigation } = await openReservations({ as: 'guest' });
  const changed = find(GUEST, ({ change }) => change?.by === 'host');
  const declined = find(GUEST, ({ status }) => status === BookingStatus.Declined);
  const past = find(GUEST, ({ status }) => status === BookingStatus.Completed);
  past.end = new Date(NOW.getTime() - HOUR);
  await open(changed.id);
  await press('Decline changes');
  await heading("What's your reason for declining?");
  await open(declined.id);
  await heading('Declined');
  await open(past.id, { openRequestRefundModal: true, onBack });
  await screen.findByText('The refund');
  await act(async () => navigation.goBack());
  await heading('Hope you enjoyed your Lagunex!');
  expect(onBack).not.toHaveBeenCalled();

  await act(async () => navigation.goBack());
  await heading('Declined');
  expect(onBack).toHaveBeenCalledTimes(1);
  await act(async () => navigation.goBack());
  await heading("What's your reason for declining?");

  // Whoever is led away has not gone back.
  await open(past.id, { onBack });
  await act(async () => navigation.dispatch(StackActions.popToTop()));
  await screen.findByText('Your bookings');
  expect(onBack).toHaveBeenCalledTimes(1);
});

const [TOO_SOON, REFUNDED] = [/^Refunds can only be initiated between/, /has already been refunded$/];

test('a link to a refund leads on once there can be one, also from a page that was open before, and only once', async () => {
  const { open, find, navigation } = await openReservations({ as: 'host' });
  const stay = find(HOST, ({ status }) => status === BookingStatus.Confirmed);
  const at = (hours: number) => new Date(NOW.getTime() + hours * HOUR);
  // Nobody has told whose page it is.
  const follow = () => open(stay.id, { openInitiateRefundModal: true });
  Object.assign(stay, { start: at(-1), end: at(1) });
  await follow();
  expect(await screen.findByRole('alert')).toHaveTextContent(TOO_SOON);

  Object.assign(stay, { start: at(-3), end: at(-1) });
  await follow();
  await screen.findByText('The refund');
  await act(async () => navigation.goBack());

  stay.refund = { at: NOW, money: 9900, credits: 0, ledgerLength: 0 };
  await open(stay.id, { refresh: true });
  await follow();
  expect(await screen.findByRole('alert')).toHaveTextContent(REFUNDED);
});
