/*
 * Checks that a host who opens a stay they have reviewed gets a message and no form.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { screen } from '@testing-library/react-native';
import { createMarketplace } from '../../../../sandbox/marketplace';
import { HostBookingReview } from './HostBookingReview';

test('a host who has reviewed a guest is told so, in place of the form', async () => {
  // One fixed time goes to this marketplace and to the app's, so that a booking picked from the
  // first is found in the second.
  const now = new Date('2031-07-02T12:10-07:00');
  const review = createMarketplace({ now }).world.reviews.find(({ authorId }) => authorId === 2);
  await renderWithApp(
    <HostBookingReview bookingPendingReviewOrId={String(review?.bookingId)} onClose={jest.fn()} />,
    { as: 'host', now },
  );
  expect(await screen.findByText('You already reviewed this guest')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Submit' })).toBeNull();
});
