/*
 * Follows a newcomer in Sydney from signing up to a paid booking, with the phone's country,
 * position and time zone set to match. It guards what differs by country: numbers in the local
 * form, distances in kilometres, and hours on the far side of a clock change.
 */
import { BookingStatus } from '../sandbox/data/Booking';
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { payWithNewCard } from './support/payWithNewCard';
import { press, see, tab } from './support/see';
import { enterEmail, enterName, enterNumber, enterTextedCode, introduceOneself } from './support/signIn';

/** In Coogee. It confirms parties of up to ten at once. */
const POOL = { id: 423, title: 'Sea Breeze Pool' };

test('an Australian signs up with the number as written at home, and books across the change of the clocks', async () => {
  // The app opens at +10:00, and the booked Sunday is at +11:00.
  const { page, sandbox } = await openApp({
    now: '2031-10-03T12:00+10:00',
    timeZone: 'Australia/Sydney',
    simulator: {
      country: 'AU',
      position: { latitude: -33.8935, longitude: 151.2625 },
      pushPermission: 'authorized',
    },
  });
  await press(page, 'Continue with mobile');
  await enterNumber(page, '0491 571 000');
  await enterTextedCode(page);
  await enterEmail(page, 'sam@example.com');
  await enterName(page, 'Sam', 'Rivers');
  await press(page, 'Continue');
  await press(page, 'Submit');
  await tab(page, 'Explore').click();
  await see(page, /^Coogee {2}• {2}[\d.]+ km away/);

  await openLink(page, `pooldetails/${POOL.id}`);
  await see(page, POOL.title);
  await press(page, 'Continue');
  await introduceOneself(page);

  // The clocks go forward in the night before.
  await press(page, 'Sunday, October 5, 2031');
  await page.getByRole('radio', { name: '9:00 AM — 12:00 PM' }).click();
  await press(page, 'Continue');
  await press(page, 'Increase Adults');
  await press(page, 'Continue');
  await see(page, 'Add amenities');
  await press(page, 'Continue');
  await payWithNewCard(page, 'Add a payment method', '4242 4242 4242 4242');
  await press(page, 'Confirm and pay • $165.00');
  await see(page, 'Sunday, October 5 • 9:00 AM to 12:00 PM');
  // 9:00 AM at +11:00 is 22:00 UTC on Saturday. Reckoned with the offset of the day of booking it
  // would be 23:00 UTC, an hour late, though the page could still say 9:00 AM. Hence the check of
  // the stored instants.
  expect(sandbox.marketplace.world.bookings.at(-1)).toMatchObject({
    listingId: POOL.id,
    status: BookingStatus.Confirmed,
    start: new Date('2031-10-05T09:00+11:00'),
    end: new Date('2031-10-05T12:00+11:00'),
  });
});
