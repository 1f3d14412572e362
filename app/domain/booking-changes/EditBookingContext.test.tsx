/*
 * Runs the change of a booking from the pending edits to the answer, against a sandbox whose world
 * the tests can alter behind the client's back. Most of them start from plan, which loads a
 * guest's booking, picks its card and moves its end; submitting then leads to a status sheet,
 * recorded requests and a changed booking. Faults stand for lost, failed or late answers. Prices
 * in the context are in whole currency units, those in the sandbox in hundredths, hence the factor
 * of 100 in the comparisons.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import type { ReactNode } from 'react';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { GOOGLE_PAY_ID } from '@/domain/payments/pseudoSources';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { ledgerOf } from '../../../sandbox/booking/ledger';
import { type Booking, BookingStatus } from '../../../sandbox/data/Booking';
import { listingById } from '../../../sandbox/data/lookups';
import { EditBookingContext, useEditBookingContext } from './EditBookingContext';
import { sendEditBookingRequest } from './editBookingDocuments';
import { useGetGuestPriceDifference } from './useGetGuestPriceDifference';

const NOW = new Date('2031-06-23T19:00:00Z');

type Sandbox = Awaited<ReturnType<typeof connectToSandbox>>;

/**
 * Puts the context and the price difference into one result, so that both come from the same
 * render. Read result.current anew after every act, since a value taken out earlier belongs to an
 * older render.
 */
function draw({ client }: Sandbox, booking: Booking, backAction?: () => void) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GraphQLProvider client={client}>
      <EditBookingContext bookingId={booking.id} backAction={backAction}>
        {children}
      </EditBookingContext>
    </GraphQLProvider>
  );
  return renderHook(() => ({ ...useEditBookingContext(), price: useGetGuestPriceDifference() }), { wrapper });
}

/**
 * Takes the first match and throws when there is none, so that missing sample data shows up here
 * and not as a puzzling failure later. The booking is the world's own object: writing to it
 * changes what the sandbox answers.
 */
function findBooking({ marketplace: { world } }: Sandbox, isWanted: (booking: Booking) => boolean) {
  const booking = world.bookings.find(
    (each) =>
      each.guestId === 1 && each.status === BookingStatus.Confirmed && each.start > NOW && isWanted(each),
  );
  if (!booking) throw new Error('There is no such booking.');
  return booking;
}

/** The demo guest is about to stay longer in the pool of the coming hours. */
async function plan({ hours = 1 } = {}) {
  const sandbox = await connectToSandbox({ as: 'guest', now: NOW });
  const { marketplace } = sandbox;
  const booking = findBooking(sandbox, ({ start }) => start < addDays(NOW, 1));
  listingById(marketplace.world, booking.listingId).instantUpTo = 20;
  const backAction = jest.fn();
  const { result } = draw(sandbox, booking, backAction);
  // The edits below start from the loaded booking. Before it is there, bookingConfig is undefined
  // and the end would be counted from 0.
  await waitFor(() => expect(result.current.price).toMatchObject({ loading: false, newCharges: 0 }));
  const stay = (longer: number) => {
    // Counts from the booked times, not from the pending ones, so calls do not add up: stay(1)
    // followed by stay(0.5) asks for half an hour more than is booked.
    const { selectedDate, startTime, endTime = 0 } = result.current.bookingConfig ?? {};
    act(() => result.current.setPendingTimeEdits({ selectedDate, startTime, endTime: endTime + longer }));
  };
  // The context drops a card that is not among the user's saved ones, so the one that the booking
  // was made with is chosen.
  act(() => result.current.setSelectedPaymentMethod({ id: booking.cardId ?? '' }));
  stay(hours);
  const sent = () =>
    marketplace.requests.filter(({ operationName }) => operationName === 'sendEditBookingRequest');
  return { result, marketplace, booking, backAction, sent, stay };
}

test('a change that costs more goes out once, however often it is sent', async () => {
  const { result, booking, backAction, sent } = await plan();
  // Kept from before the change, which gives the booking a new end and a new price to compare with
  // these.
  const { end, price } = booking;
  await waitFor(() => expect(result.current.price.difference).toBeGreaterThan(0));
  const told = result.current.price.difference ?? 0;

  const { submitChangeRequest } = result.current;
  // Both calls use the function of a single render and start before either has an answer. No state
  // drawn in between can hold back the second; payOnce has to.
  await act(() => Promise.all([submitChangeRequest(), submitChangeRequest()]));
  expect(sent()).toHaveLength(1);
  expect(booking.end).toEqual(addHours(end, 1));
  expect(booking.price.total - price.total).toBe(Math.round(told * 100));

  expect(result.current.statusSheet).toMatchObject({
    title: 'Your reservation was changed',
    statusType: 'success',
  });
  // This closes the flow through handleBackAction without an argument, so the true below comes
  // from the hasChanged ref.
  result.current.statusSheet?.onPress?.();
  expect(backAction).toHaveBeenCalledWith(true);
});

test('what is refused says why, and what gets no answer says so; neither counts as a change', async () => {
  // Nine hours less puts the end before the start, which the sandbox refuses.
  const { result, marketplace, backAction, sent } = await plan({ hours: -9 });
  act(() => result.current.setSpecialOfferPrice(90));
  act(() => result.current.setSelectedPaymentMethod({ id: GOOGLE_PAY_ID }));
  await act(() => result.current.submitChangeRequest('We are late'));
  // A price of their own is the host's to make.
  const variables = sent().at(-1)?.variables;
  // The price goes down, so that the wallet has nothing to pay.
  expect(variables).toMatchObject({
    data: { reschedule_message: 'We are late', is_apple_google_pay: false },
  });
  expect(variables).not.toHaveProperty('data.special_offer_price');
  // An exact match: there is no onPress, so a refusal does not end the flow, and the guest can
  // correct the change.
  expect(result.current.statusSheet).toEqual({
    title: 'Request failed',
    description: expect.stringContaining('end must be after'),
    ctaText: 'Okay',
    statusType: 'error',
  });

  marketplace.faults.fail({ operation: 'sendEditBookingRequest', times: 1 });
  await act(async () => expect(await result.current.submitChangeRequestWithApplePay()).toBeUndefined());
  expect(result.current.statusSheet).toMatchObject({ title: 'There was an error', statusType: 'error' });

  // Neither attempt brought a successful answer, so hasChanged is still false and the caller hears
  // that nothing was changed.
  result.current.handleBackAction();
  expect(backAction).toHaveBeenCalledWith(false);
});

test('a change whose answer was lost is found, and sending it again costs nothing more', async () => {
  const { result, marketplace, booking } = await plan();
  marketplace.faults.lose({ operation: 'sendEditBookingRequest', times: 1 });
  await act(() => result.current.submitChangeRequest());
  expect(result.current.statusSheet?.title).toBe('Your reservation was changed');
  // No new charges means that the booking has been loaded again and its end has caught up with the
  // pending one. The total read after this is the baseline for the second press.
  await waitFor(() => expect(result.current.price).toMatchObject({ loading: false, newCharges: 0 }));

  const paid = booking.price.total;
  await act(() => result.current.submitChangeRequest());
  expect([result.current.statusSheet?.statusType, booking.price.total]).toEqual(['success', paid]);
});

test('without a connection nobody can tell of a change, until the next press finds it', async () => {
  const { result, marketplace, sent } = await plan();
  // Neither fault has a limit, so the answer is lost and looking the booking up fails as well.
  // That leaves the outcome open until the faults are cleared.
  marketplace.faults.lose({ operation: 'sendEditBookingRequest' });
  marketplace.faults.fail({ operation: 'bookingEditInfo' });
  await act(() => result.current.submitChangeRequest());
  expect(result.current.statusSheet?.description).toMatch(/cannot tell yet/);

  marketplace.faults.clear();
  await act(() => result.current.submitChangeRequest());
  expect(result.current.statusSheet?.title).toBe('Your reservation was changed');
  // Still the request of the first press: the second found the change in the booking instead of
  // sending it again.
  expect(sent()).toHaveLength(1);
});

test('a booking that has changed meanwhile is looked at again, and nothing else is paid than was read', async () => {
  const { result, marketplace, booking, backAction, sent } = await plan();
  await waitFor(() => expect(result.current.price.difference).toBeGreaterThan(0));
  // The page has just asked, and gets an answer from before.
  marketplace.faults.delay({ operation: 'bookingEditInfo', times: 1, ms: 500 });
  act(() => result.current.refetch());
  // Gives the delayed request time to set out before the booking changes, while its answer is
  // still 400 ms away. Submitting must not settle for that older answer.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  // From another phone.
  booking.party = { ...booking.party, adults: booking.party.adults + 1 };
  await act(() => result.current.submitChangeRequest());
  expect([result.current.statusSheet?.title, sent()]).toEqual(['Your reservation has changed', []]);
  // Nothing was sent, so hasChanged is false. The flow still reports true, because this sheet
  // closes it with handleBackAction(true), and the caller learns that the booking is no longer the
  // one it knew.
  result.current.statusSheet?.onPress?.();
  expect(backAction).toHaveBeenCalledWith(true);
});

test('at a price that the host has changed since it was read, nothing is sent before another press', async () => {
  const { result, marketplace, booking, sent } = await plan();
  await waitFor(() => expect(result.current.price.difference).toBeGreaterThan(0));
  const read = result.current.price.difference ?? 0;
  const { pricing } = listingById(marketplace.world, booking.listingId);
  if (pricing.scheme === 'TIERED') for (const tier of pricing.tiers) tier.hourly *= 2;
  // The second argument is the price that was on the screen. It still holds the old rate, as the
  // tiers were doubled in the world alone.
  await act(() => result.current.submitChangeRequest('', result.current.price));
  expect([result.current.statusSheet?.title, sent()]).toEqual(['Please look at the price', []]);

  // Submitting again makes sense once the higher price has been drawn, since that is the one
  // handed over as read.
  await waitFor(() => expect(result.current.price.difference).toBeGreaterThan(read));
  await act(() => result.current.submitChangeRequest('', result.current.price));
  expect(result.current.statusSheet?.title).toBe('Your reservation was changed');
});

test("a guest's change does not take the place of what the host has asked for meanwhile", async () => {
  const { result, booking, sent } = await plan();
  // The very same, so that it could be taken for the guest's own.
  const terms = { ...booking, end: addHours(booking.end, 1) };
  const request = { id: 1, by: 'host', at: NOW, needsAnswer: true, isUnpaid: false } as const;
  booking.change = { ...request, paidWith: null, note: 'We open late', hostDiscount: 0, terms };
  await act(() => result.current.submitChangeRequest());
  expect([result.current.statusSheet?.title, sent()]).toEqual(['Your reservation has changed', []]);
  // The host's request is still in place, although its terms equal the guest's pending ones to the
  // hour.
  expect(booking.change.note).toBe('We open late');
});

test('without a price there is no difference, until it is asked for again', async () => {
  const { result, marketplace, stay } = await plan();
  await waitFor(() => expect(result.current.price.difference).toBeGreaterThan(0));
  marketplace.faults.fail({ operation: 'pricingSummary', times: 1 });
  // Another length needs another price, and the one request for it fails. The difference for the
  // full hour must not linger, nor may a missing price pass for 0.
  stay(0.5);
  await waitFor(() => expect(result.current.price.hasFailed).toBe(true));
  expect(result.current.price).toMatchObject({ guestHasFinancialChanges: false });
  expect(result.current.price.difference).toBeUndefined();

  act(() => result.current.price.retry());
  await waitFor(() => expect(result.current.price.difference).toBeGreaterThan(0));
});

test('with a lifeguard and a monitor, a host reads what they still earn, and gives back what they read', async () => {
  // The sandbox reads its clock through a function, so that the test can move on to a time after
  // the visit.
  let now = NOW;
  const sandbox = await connectToSandbox({ as: 'host', now: () => now });
  const { world } = sandbox.marketplace;
  const booking = findBooking(
    sandbox,
    ({ listingId, change }) => listingById(world, listingId).hostId === 2 && !change,
  );
  const service = { providerId: 1, providerName: 'Ana' };
  booking.services = [
    { ...service, id: 1, kind: 'lifeguard', price: 7000 },
    { ...service, id: 2, kind: 'monitor', price: 5600 },
  ];
  const { result } = draw(sandbox, booking);
  const move = async (from: number, to: number) => {
    const { selectedDate, startTime = 0, endTime = 0 } = result.current.bookingConfig ?? {};
    act(() =>
      result.current.setPendingTimeEdits({
        selectedDate,
        startTime: startTime + from,
        endTime: endTime + to,
      }),
    );
    await waitFor(() => expect(result.current.price.lastCharges).toBeDefined());
    await waitFor(() => expect(result.current.price.loading).toBe(false));
  };
  await waitFor(() => expect(result.current.bookingConfig).toBeDefined());
  // Start and end move together, so the length stays the same and the change costs nothing new.
  await move(1, 1);
  const { price, originalPricing } = result.current;
  expect([price.newCharges, price.price.hostEarnings]).toEqual([0, originalPricing?.host_earnings]);
  // The monitor's 5600 comes off the host's earnings as 56.00, while the lifeguard's 7000 leaves
  // them alone.
  expect(originalPricing?.host_earnings).toBe((booking.price.hostEarnings - 5600) / 100);

  now = addHours(booking.end, 1);
  // Again counted from the booked times, so this replaces the earlier shift: the start returns to
  // its place and the end comes an hour sooner.
  await move(0, -1);
  const data = { ...result.current.mutationVariables, booking_id: booking.id, is_from_refund_flow: true };
  await act(() => sandbox.client.mutate({ mutation: sendEditBookingRequest, variables: { data } }));
  // Charges below zero are money given back. At -45.5 the ledger would have to show 4550.
  const refund = { kind: 'refund', amount: Math.round(-100 * (result.current.price.newCharges ?? 0)) };
  // Matching an array also compares its length, so a second entry in the ledger would fail here.
  expect(ledgerOf(world)).toMatchObject([refund]);
});

test('whoever changes a booking again reads what its pass has left by now', async () => {
  const sandbox = await connectToSandbox({ as: 'guest', now: NOW });
  const { client, marketplace } = sandbox;
  const booking = findBooking(sandbox, () => true);
  const pass = marketplace.world.guestPasses.find(({ guestId }) => guestId === 1);
  if (!pass) throw new Error('The demo guest has no pass.');
  Object.assign(booking, { guestPassId: pass.id, passHours: 2 });
  const first = draw(sandbox, booking);
  await waitFor(() => expect(first.result.current.guestPass?.hoursLeft).toBe(pass.hoursLeft));

  pass.hoursLeft -= 1;
  await act(() => refetchBookings(client));
  expect(first.result.current.guestPass?.hoursLeft).toBe(pass.hoursLeft);
  // With nobody watching the pass, the next drop in its hours goes unnoticed, and the client's
  // cache keeps the older number. The second draw uses the same client, so it has to ask again to
  // get past that.
  first.unmount();

  pass.hoursLeft -= 1;
  const { result } = draw(sandbox, booking);
  await waitFor(() => expect(result.current.guestPass?.hoursLeft).toBe(pass.hoursLeft));
});
