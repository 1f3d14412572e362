/*
 * Checks the header's lines of text for bookings in different states, passing raw reservations
 * through `bookingCardHelpers` as the app's own data would be.
 */
import { render, screen } from '@testing-library/react-native';
import { bookingCardHelpers } from './bookingCardHelpers';
import { ListingDetailsHeader } from './ListingDetailsHeader';

/**
 * Los Angeles is seven hours behind UTC in July, so 20:30 to 07:00 reads as 1:30 PM to 12 AM, all
 * on Jul 5. Two adults and one child make 3 guests.
 */
const booking = {
  id: '7',
  status: 5,
  start_datetime_utc: '2031-07-05 20:30:00',
  end_datetime_utc: '2031-07-06 07:00:00',
  adult_guests: 2,
  children_guests: 1,
  infant_guests: 0,
  pet_guests: 0,
  poolPrivate: { time_zone: 'America/Los_Angeles' },
};
/**
 * Brings the count down to one, for the singular "1 guest".
 */
const alone = { adult_guests: 1, children_guests: 0 };

test.each([
  ['until midnight', {}, ['Cancelled reservation • Jul 5', '1:30 PM - 12 AM • 3 guests']],
  ['an expired inquiry', { status: 13, ...alone }, ['Jul 5', '1:30 PM - 12 AM • 1 guest']],
  ['a request', { status: 0 }, ['New request • Jul 5', 'Requested for Jul 5 - 1:30 PM to 12 AM', '3 guests']],
  ['without times', { start_datetime_utc: null }, ['Cancelled reservation', '3 guests']],
])('%s', (_case, changes, lines) => {
  render(
    <ListingDetailsHeader
      listingInfo={bookingCardHelpers.getListingInfoFromPrivateListing({ id: '1', title: 'Palm Court' })}
      bookingInfo={bookingCardHelpers.getBookingInfoFromReservation({ ...booking, ...changes })}
      showBookingRequests
    />,
  );
  expect(screen.getByRole('button')).toHaveTextContent(['Palm Court', ...lines].join(''));
});
