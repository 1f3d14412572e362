/*
 * Tests the booking details of the checkout on a sandbox listing and with the real checkout store.
 * show mounts them and fills the store, press taps a button and waits for the sheets, and stored
 * reads what was saved. The tests cover the notice, the party, the extras, special offers and
 * partnerships; the two tables at the end call the text helpers directly, without a screen.
 */
import { renderInListing } from '@testing/renderInListing';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { GuestPass } from '@/domain/passes/passFragments';
import { CheckoutBookingInfo, type CheckoutBookingInfoProps } from './CheckoutBookingInfo';
import { getAmenitiesInfo } from './getAmenitiesInfo';
import { getGuestInfo } from './getGuestInfo';

/**
 * Three adults and a child make the "4 guests" in the button's name; infants and pets at 0 are not
 * mentioned in the text.
 */
const booking = {
  ...{ selectedDate: '2027-06-30', startTime: 10, endTime: 12.5 },
  ...{ adults: 3, children: 1, infants: 0, pets: 0 },
};

const amenity = (id: string, title: string, price_amount: number, rest: Partial<CheckoutAmenity>) =>
  ({
    id,
    title,
    price_amount,
    price_type: 'Flat',
    enable: true,
    amenity: { name: title },
    ...rest,
  }) as CheckoutAmenity;
/**
 * One free and chosen, one paid and not chosen, one paid that the host no longer offers. The tests
 * count on these prices and on this order.
 */
const amenities = [
  amenity('1', 'Wi-Fi', 0, { active: true }),
  amenity('2', 'Grill', 25, { active: false }),
  amenity('3', 'Sauna', 40, { active: false, enable: false }),
];

/**
 * Asks for 24 hours of notice whatever the sandbox listing says, so a start on the same day falls
 * within it. The props come last and can replace any of the defaults.
 */
function Info(props: Partial<CheckoutBookingInfoProps>) {
  const { listing } = ListingDetailContext.useListingDetailContext();
  if (!listing?.id) return null;
  return (
    <CheckoutBookingInfo
      listing={{ ...listing, advance_notice: 24 }}
      isSpecialOffer={false}
      isZeroPrice={false}
      isPaidPartnership={false}
      {...props}
    />
  );
}

async function show(props: Partial<CheckoutBookingInfoProps> = {}) {
  const app = await renderInListing(<Info {...props} />, { as: 'guest', now: () => new Date() });
  // Filled inside act, so the mounted components have taken up the booking before the sheets
  // settle.
  act(() => {
    checkoutStore.getState().initializeStore({ bookingConfig: booking, amenities });
    checkoutStore.getState().updateBookingConfig(booking);
  });
  await settleSheets();
  return app;
}

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}
const stored = () => checkoutStore.getState();

// Half an hour before the start, by the listing's clocks.
const NOW = new Date('2027-06-30T16:30:00Z');
// Microtasks and nextTick stay real, so promises can go on settling while the clock is held.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('a guest is urged by the notice of the host, unless that has said yes', async () => {
  // Two hours earlier than in the other tests, which is two and a half hours before the start. A
  // yes for the very day of the booking silences the notice; one for the day after does not.
  jest.setSystemTime(new Date(NOW.getTime() - 2 * 3_600_000));
  await show({ approval: { instantOverride: booking.selectedDate } });
  expect(screen.queryByText(/^Hurry!/)).toBeNull();
  await show({ approval: { instantOverride: '2027-07-01' } });
  expect(screen.getByText(/^Hurry! This listing requires/)).toBeOnTheScreen();
});

test('a party that was not saved is forgotten, and a save takes what the steppers show', async () => {
  await show();
  const track = watchEvents();
  expect(screen.getByText('3 adults, 1 child')).toBeOnTheScreen();
  expect(screen.getByText(/^Hurry!/)).toBeOnTheScreen();
  await press('Edit, 4 guests');
  // This fourth adult is dropped by Close. The sheet that opens next starts from the store again,
  // so saving it leaves the booking as it was.
  await press('Increase Adults');
  await press('Close');
  await press('Edit, 4 guests');
  await press('Save guests');
  expect(stored().bookingConfig).toEqual(booking);

  await press('Edit, 4 guests');
  // Pressed without a pause, so a press must build on the one before it and the save must take the
  // last state: adults go from 3 to 5, children from 1 to 0, which makes 5 guests.
  for (const name of ['Increase Adults', 'Increase Adults', 'Decrease Children (2-12)', 'Save guests']) {
    fireEvent.press(screen.getByRole('button', { name }));
  }
  await settleSheets();
  expect(stored()).toMatchObject({ totalGuests: 5, bookingConfig: { ...booking, adults: 5, children: 0 } });
  expect(screen.getByText('5 adults')).toBeOnTheScreen();

  // The sheet was opened three times and saved twice. Sorted, because only the number of events
  // matters here and not their order.
  const told = track.mock.calls.filter(([name]) => name.startsWith('userAddGuests'));
  expect(told.map(([name]) => name.replace('userAddGuests', '')).sort()).toEqual([
    ...['Confirmed', 'Confirmed'],
    ...['Displayed', 'Displayed', 'Displayed'],
  ]);
  expect(told).toContainEqual([
    'userAddGuestsConfirmed',
    expect.objectContaining({ adultNumber: 5, childrenNumber: 0, totalGuests: 5 }),
  ]);
});

test('extras are saved as chosen, and none that the host does not offer', async () => {
  await show();
  await press('Edit, Amenities');
  expect(screen.queryByText('Sauna')).toBeNull();
  fireEvent.press(screen.getByText('Grill'));
  // The tap has changed the sheet only; the line on the screen still counts the Wi-Fi alone until
  // the save.
  expect(screen.getByText('1 amenity')).toBeOnTheScreen();
  await press('Save amenities');
  expect(screen.getByText('2 amenities (1 paid)')).toBeOnTheScreen();
  expect(stored().amenities.map(({ active }) => active)).toEqual([true, true, false]);
});

test('no extra is called a paid one while nobody can say which the pass brings', async () => {
  const { marketplace } = await show();
  // While the price with the pass can't be had, the Grill may or may not be covered, so the line
  // gives the number without a paid part.
  marketplace.faults.fail({ operation: 'guestPassPricing' });
  act(() => {
    stored().updateAmenitiesActive(['1', '2']);
    stored().setSelectedPass({ id: '31' } as GuestPass);
  });
  await settleSheets();
  expect(screen.getByText('2 amenities')).toBeOnTheScreen();

  marketplace.faults.clear();
  // Half an hour more changes the booking, and with the fault gone the price can be had. The pass
  // turns out not to cover the Grill.
  act(() => stored().updateBookingConfig({ ...booking, endTime: 13 }));
  await settleSheets();
  expect(screen.getByText('2 amenities (1 paid)')).toBeOnTheScreen();
});

test('a special offer can only be looked at', async () => {
  await show({ isSpecialOffer: true });
  // The only button left is the one that opens the amenities; the party has none.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  await press('View, Amenities');
  expect(screen.getByRole('heading', { name: 'View amenities' })).toBeOnTheScreen();
  expect(screen.queryByRole('checkbox')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Save amenities' })).toBeNull();
});

test('a partnership has details without buttons or hurry', async () => {
  await show({ isPaidPartnership: true });
  expect(screen.getByRole('heading', { name: 'Details' })).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByText(/^Hurry!/)).toBeNull();
});

// An empty party gives undefined and not a text with zeros. Pets count in the total: 2 + 3 + 0 + 1
// = 6.
test.each([
  [{}, undefined],
  [{ adults: 1 }, { total: 1, subtitle: '1 adult' }],
  [
    { adults: 2, children: 3, infants: 0, pets: 1 },
    { total: 6, subtitle: '2 adults, 3 children, 1 pet' },
  ],
])('the party %j reads %j', (party, info) => {
  expect(getGuestInfo(party)).toEqual(info);
});

// All three are chosen here. The Wi-Fi is free by its price of 0, and each covered id adds one:
// with the Grill 2 are free and 1 is paid, with the Sauna too all 3 are free and the bracket goes.
test.each([
  [[], '3 amenities (2 paid)', 1],
  [['2'], '3 amenities (1 paid)', 2],
  [['2', '3'], '3 amenities', 3],
])('with %j covered by the pass, the extras read "%s"', (coveredIds, subtitle, totalFree) => {
  const chosen = amenities.map((each) => ({ ...each, active: true }));
  expect(getAmenitiesInfo(chosen, coveredIds)).toMatchObject({ subtitle, totalFree });
});
