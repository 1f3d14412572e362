import { watchEvents } from '@testing/watchEvents';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { ReservationDetailsSecurityDeposit } from './ReservationDetailsSecurityDeposit';

const deposit = { amount_minor: 15000, refunded_amount_minor: null, claim_amount_minor: null };
const draw = (status: 'open' | 'under_review' = 'open') =>
  render(
    <ReservationDetailsSecurityDeposit
      reservation={{
        id: '41',
        end_datetime_utc: '2031-06-04 23:00:00',
        poolPrivate: { id: '7', country_code: 'US', time_zone: 'America/New_York' },
        security_deposit: { ...deposit, status },
      }}
    />,
  );

afterEach(() => jest.useRealTimers());

test('a deposit can be claimed from the end of the stay for a day, by the clock of the listing', () => {
  const track = watchEvents();
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation(() => {});
  const canClaim = (now: string, status?: 'under_review') => {
    jest.useFakeTimers({ now: new Date(now) });
    draw(status);
    return screen.queryByRole('button', { name: 'File a claim' }) !== null;
  };
  expect(canClaim('2031-06-04T22:59:59Z')).toBe(false);
  expect(canClaim('2031-06-05T23:00:01Z')).toBe(false);
  expect(canClaim('2031-06-05T12:00:00Z', 'under_review')).toBe(false);
  expect(canClaim('2031-06-05T23:00:00Z')).toBe(true);
  expect(screen.getByText('You have until Jun 05, 07:00 PM to submit a claim')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'File a claim' }));
  expect(track).toHaveBeenCalledWith('hostPressedFileSDClaim', { bookingId: '41', listingId: 7 });
  expect(navigate).toHaveBeenCalledWith('SecurityDepositClaim', { listingId: '7', reservationId: '41' });
});
