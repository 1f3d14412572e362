/*
 * Changes an extra's notice, availability or price, or the listing's policy, while a checkout is
 * open, then checks what stays in the booking, what the guest is told and what is charged. The
 * changes are written straight into the marketplace's world, so the checkout learns of them only
 * when it asks again: after a move to another day, on a return to the front, or at the press of
 * the button. The ledger shows whether a press has charged anything.
 */
import { comeToFront } from '@testing/comeToFront';
import { type CheckoutApp, findCommit, ONE_CHARGE, pinClock, renderCheckout } from '@testing/renderCheckout';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { chosenOf } from '@/domain/bookings/chosenAmenities';
import { changePolicy } from '../../../../sandbox/booking/changePolicy';
import { listingById } from '../../../../sandbox/data/lookups';
import { cancellationPolicies } from '../../../../sandbox/data/tables/policies';
import type { CheckoutParams } from './CheckoutParams';

// Whether 48 hours of notice can still be given depends on the present time, and the visits lie on
// fixed days in June 2027.
beforeEach(pinClock);
afterEach(() => jest.useRealTimers());

/** Its host needs two days for them from now on. */
function askNotice({ marketplace }: CheckoutApp, ...names: string[]) {
  // A name that matches no extra is passed over without an error, so a misspelt one would leave
  // its notice as it was.
  for (const extra of listingById(marketplace.world, 1).amenities)
    if (names.includes(extra.amenity.name)) extra.noticeHours = 48;
}

/** They are free. */
function findToys({ marketplace }: CheckoutApp) {
  const toys = listingById(marketplace.world, 1).amenities.find(
    ({ amenity }) => amenity.name === 'Pool toys',
  );
  if (!toys) throw new Error('The pool has no toys.');
  // Handed out as the world's own record: tests set its enabled flag or price to change what the
  // server answers next.
  return toys;
}

const chosen = () => chosenOf(checkoutStore.getState().amenities).map(({ title }) => title);

function moveTo(selectedDate: string) {
  const { bookingConfig, updateBookingConfig } = checkoutStore.getState();
  act(() => updateBookingConfig({ ...bookingConfig, selectedDate }));
}

test('a visit that is moved keeps the extras that can be ready by then, and names the paid one that cannot', async () => {
  const app = await renderCheckout();
  const { amenities, updateAmenities } = checkoutStore.getState();
  const isWanted = (title: string) => ['Lounge chairs', 'Pool toys', 'Grill', 'Towels'].includes(title);
  // The store takes the ids of the extras to tick. A wanted one becomes its id, and the others
  // vanish with their empty arrays.
  act(() => updateAmenities(amenities.flatMap(({ id, title }) => (isWanted(title) ? [id] : []))));
  askNotice(app, 'Lounge chairs', 'Grill');

  moveTo('2027-06-22');
  await findCommit();
  expect(chosen()).toEqual(['Pool toys', 'Towels']);
  // Lounge chairs have gone too, but they are free and leave without a word. Of the two that
  // remain, Towels are the paid one.
  expect(screen.getByText('No longer in your booking: Grill')).toBeOnTheScreen();
  expect(screen.getByText('2 amenities (1 paid)')).toBeOnTheScreen();

  // What costs something is for the guest to choose again.
  moveTo('2027-06-29');
  await findCommit();
  expect(chosen()).toEqual(['Lounge chairs', 'Pool toys', 'Towels']);

  // A failed answer gives nothing to compare with, so the choice made for the 29th stands. The
  // fault has to be cleared before the app comes to the front, or the question asked on that
  // return would fail as well.
  app.marketplace.faults.fail({ operation: 'getListingAmenitiesDetails' });
  moveTo('2027-06-22');
  await findCommit();
  expect(chosen()).toEqual(['Lounge chairs', 'Pool toys', 'Towels']);
  app.marketplace.faults.clear();
  await comeToFront();
  await waitFor(() => expect(chosen()).toEqual(['Pool toys', 'Towels']));
});

test('nothing is booked before it is known what can be had', async () => {
  const app = await renderCheckout();
  askNotice(app, 'Lounge chairs');
  app.marketplace.faults.stall({ operation: 'getListingAmenitiesDetails' });
  moveTo('2027-06-22');
  // A second later the question is still open, and awaitAmenities keeps the price from being ready
  // for as long as it loads.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByRole('button', { name: /^Confirm and pay/ })).toBeDisabled();
  app.marketplace.faults.clear();
  fireEvent.press(await findCommit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

test.each<[string, Partial<CheckoutParams>, ending: string]>([
  ['an ordinary booking', {}, 'Confirmed'],
  ["a partner's programme", { isPaidPartnership: true }, 'On the waitlist'],
])('in %s, an extra that runs out meanwhile goes at the next press', async (_, params, ending) => {
  const app = await renderCheckout(params);
  expect(chosen()).toContain('Pool toys');
  // Nothing asks the server at this point. The toys stay ticked until the press, when
  // areStillOffered finds them gone, unticks them and stops the payment; the second press then
  // finds nothing lost.
  findToys(app).enabled = false;
  fireEvent.press(await findCommit());
  expect(
    await screen.findByText(/^No longer in your booking: Pool toys\. Please take a look/),
  ).toBeOnTheScreen();
  expect(app.ledger()).toEqual([]);
  fireEvent.press(await findCommit());
  expect(await screen.findByText(ending)).toBeOnTheScreen();
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

test('what was free costs nothing without a word, once its host has named a price', async () => {
  const app = await renderCheckout();
  findToys(app).price = 4000;
  // The move makes the checkout read the new price before the press. The ledger must still equal
  // the charge of an ordinary booking, without the 4000.
  moveTo('2027-06-22');
  fireEvent.press(await findCommit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

test('a policy that its host changes meanwhile is read before it holds', async () => {
  const app = await renderCheckout();
  const { world } = app.marketplace;
  expect(screen.getByText(/^Get a full refund/)).toHaveTextContent(/before 10:00 AM on June 28, 2027/);
  // The old deadline stays on the screen until the press, which compares the policy's hours with
  // those shown, reloads and charges nothing. The deadline then moves from June 28 to June 26, and
  // a second press accepts it.
  changePolicy(world, listingById(world, 1), cancellationPolicies.moderate);
  fireEvent.press(await findCommit());
  expect(await screen.findByText(/^The cancellation policy has changed/)).toBeOnTheScreen();
  expect(screen.getByText(/^Get a full refund/)).toHaveTextContent(/before 10:00 AM on June 26, 2027/);
  expect(app.ledger()).toEqual([]);
  fireEvent.press(await findCommit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
});
