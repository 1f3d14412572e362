/*
 * Checks when the message step lets the guest go on, what it leaves in the store and what it
 * passes to the next screen. The last test renders BookingReason by itself in both layouts.
 */
import { renderBookingStep } from '@testing/renderBookingStep';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { BookingReason } from './BookingReason';
import { SendMessageToHost } from './SendMessageToHost';

const visit = { selectedDate: '2031-07-05', startTime: 13, endTime: 15.5 };
/**
 * The clock stands on the day before the visit. Had the visit begun, Continue would lead to the
 * choice of a new time and not to the checkout.
 */
const options = { listingId: 1, now: () => new Date('2031-07-04T18:00Z') };

const proceed = () => screen.getByRole('button', { name: 'Continue' });
const note = () => screen.getByLabelText('Message to the host');

afterEach(() => jest.restoreAllMocks());

test('a party of more than ten introduces itself, and all goes on to the checkout', async () => {
  // 8 adults, 1 infant and 2 pets make 11. Leaving out either the infant or the pets would give 10
  // or fewer, so this also checks that both count.
  const params = { ...visit, adults: 8, infants: 1, pets: 2, lfl: 'low', fromScreen: 'SelectGuestsScreen' };
  const { next } = await renderBookingStep(SendMessageToHost, { ...options, params });
  expect(proceed()).toBeDisabled();
  // Spaces alone are no message.
  fireEvent.changeText(note(), '  ');
  expect(proceed()).toBeDisabled();
  fireEvent.changeText(note(), 'A reunion');

  // The reasons load after the screen appears, so the first lookup waits; the later ones need not.
  fireEvent.press(await screen.findByRole('radio', { name: 'Family hangout' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Date' }));
  // getByRole throws on more than one match, so this also proves that the first choice was given
  // up.
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('Date');
  fireEvent.press(proceed());

  expect(checkoutStore.getState()).toMatchObject({
    messageForHost: 'A reunion',
    reasonForBooking: { icon: 'date_booking_reason' },
  });
  expect(next()).toMatchObject({
    name: 'BookingDetailsScreen',
    params: { ...params, fromScreen: 'SendMessageToHost' },
  });
});

test('a party of ten may go on without a word', async () => {
  // 9 and 1 make 10, the largest party that may stay silent.
  await renderBookingStep(SendMessageToHost, { ...options, params: { ...visit, adults: 9, pets: 1 } });
  await screen.findByRole('radio', { name: 'Date' });
  expect(proceed()).toBeEnabled();
});

// The second value is the number of host cards, and also of host queries, to expect.
test.each([
  [true, 0],
  [false, 1],
])('the note that was written before is there (onlyReasons %s)', async (onlyReasons, hosts) => {
  act(() => checkoutStore.getState().setMessageForHost('We are five'));
  const { marketplace } = await renderWithApp(
    <BookingReason listingId={1} bookingConfig={{ adults: 5 }} onlyReasons={onlyReasons} />,
    { as: 'guest' },
  );
  expect(note()).toHaveDisplayValue('We are five');
  await screen.findByRole('radio', { name: 'Date' });
  expect(screen.queryAllByText(/^On Lagunex since \w{3} \d{4}$/)).toHaveLength(hosts);
  // Counting the requests shows that the bare layout does not even ask for the host.
  const asked = marketplace.requests.filter((each) => each.operationName === 'listingHostForCheckout');
  expect(asked).toHaveLength(hosts);
});
