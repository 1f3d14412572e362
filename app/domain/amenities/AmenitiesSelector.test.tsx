/*
 * Checks the list of extras through the screen as a guest sees it: order, prices, choosing, pass
 * labels and the review of a change. The two tables at the end call the helpers for pass labels
 * and icons directly.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { PriceTypeEnum } from '@/core/enums/listing';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { AmenitiesSelector, type AmenitiesSelectorProps } from './AmenitiesSelector';
import { getAmenityIcon } from './getAmenityIcon';
import { getPassLabel } from './getPassLabel';

/**
 * Builds only the fields that the list reads; the cast stands in for the rest of the record.
 */
const extra = (id: string, title: string, price_type: PriceTypeEnum, price_amount: number) =>
  ({ id, title, price_type, price_amount, description: null, amenity: { name: title } }) as CheckoutAmenity;

const sauna = extra('1', 'Sauna', 'PerHour', 15);
const towels = extra('2', 'Towels', 'PerGuest', 2.5);
const grill = extra('3', 'Grill', 'Flat', 1250);
const wifi = extra('4', 'Wi-Fi', 'Flat', 0);

/**
 * Plays the parent that holds the choice. The selector keeps none, so without this state a press
 * would never show as checked.
 */
function Choosing({ selectedAmenities = [], ...props }: AmenitiesSelectorProps) {
  const [ids, setIds] = useState<readonly string[]>(selectedAmenities);
  return <AmenitiesSelector {...props} selectedAmenities={ids} onChange={setIds} />;
}

const rows = () => screen.getAllByRole('checkbox');
const titles = () =>
  rows().map((row) => ['Sauna', 'Towels', 'Grill', 'Wi-Fi'].find((title) => text(row, title)));
/**
 * Gives undefined where the row lacks the title, which lets the search in `titles` move on to the
 * next name.
 */
const text = (row: ReturnType<typeof rows>[number], title: string) =>
  row.findAllByProps({ children: title })[0];

test('the guest picks extras by their price, and cannot drop what must stay', async () => {
  await renderWithApp(
    <Choosing
      listingAmenities={[sauna, grill, towels, wifi]}
      selectedAmenities={['3']}
      disabledIds={['3']}
      listingCountryCode="US"
    />,
  );
  // Given as sauna, grill, towels, Wi-Fi: the two flat prices come first in their given order,
  // then the price per guest, then the one per hour.
  expect(titles()).toEqual(['Grill', 'Wi-Fi', 'Towels', 'Sauna']);
  for (const price of ['+$1,250', 'Free', '+$2.50 /guest', '+$15 /hr']) {
    expect(screen.getByText(price)).toBeOnTheScreen();
  }

  // Grill is chosen and disabled, so the first round adds the other three and makes 4, and the
  // second drops those three and leaves 1.
  for (const row of rows()) fireEvent.press(row);
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(4);
  for (const row of rows()) fireEvent.press(row);
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(1);
});

test('the pass tells what it makes free', async () => {
  // The pass covers 90 of the 120 booked minutes, which the label gives as 1.5 hours.
  const pricing = {
    __typename: 'GetGuestPassPricingResponse',
    pricingStatus: 'PartiallyCovered',
    includedMinutes: 90,
    bookingMinutes: 120,
  };
  await renderWithApp(
    <AmenitiesSelector
      listingAmenities={[sauna, towels, grill]}
      guestPass={{ id: '9', hoursLeft: 1.5, end: '2031-08-01T00:00Z', pass: { passAmenities: ['1', '3'] } }}
      bookingConfig={{ selectedDate: '2031-07-04', startTime: 10, endTime: 12, adults: 2 }}
    />,
    { answers: { guestPassPricing: pricing } },
  );
  expect(await screen.findByText('Free for 1.5 hours with Pass')).toBeOnTheScreen();
  // Sauna and grill carry a label; towels, with id 2, are not among the pass's amenities.
  expect(screen.getAllByText(/with Pass/i)).toHaveLength(2);
  expect(screen.getByText('Some amenities come with your pass')).toBeOnTheScreen();
});

test('a change under review names only what it does', async () => {
  await renderWithApp(
    <AmenitiesSelector
      isReviewOnly
      amenitiesDifference={{ added: [sauna], remaining: [grill], removed: [] }}
    />,
  );
  // Added and remaining each get a heading, while the section with no entries is left out.
  expect(screen.getAllByRole('heading')).toHaveLength(2);
  expect(screen.queryByText('Removed')).toBeNull();
  expect(screen.queryByRole('checkbox')).toBeNull();
});

// Part of the time is named only for prices by the hour: 100 of 120 minutes becomes 1.67 hours. A
// flat price is free as a whole with 30 minutes covered, and no covered minutes give no label.
test.each([
  ['PerHour', 30, 120, 'Free for 30 minutes with Pass'],
  ['PerHour', 60, 120, 'Free for 1 hour with Pass'],
  ['PerHour', 100, 120, 'Free for 1.67 hours with Pass'],
  ['PerHour', 120, 120, 'Free with Pass'],
  ['Flat', 30, 120, 'Free with Pass'],
  ['PerHour', 0, 120, undefined],
] as const)('%s, %i of %i minutes: %s', (priceType, included, booked, label) => {
  expect(getPassLabel(priceType, included, booked)).toBe(label);
});

// Unknown and absent names fall back to the bell. The name "constructor" is in the table because
// plain objects inherit a property so called, which a careless lookup would find.
test.each([
  ['Firepit', 'fire-pit'],
  ['Heating', 'heated-pool'],
  ['Hot Tub', 'hot-tub'],
  ['Towels provided', 'towels'],
  ['Wi-Fi', 'wifi'],
  ['BBQ grill', 'grill'],
  ['Speakers / sound system', 'speakers'],
  ['Custom Host Service', 'custom-host-service'],
  ['Petting zoo', 'call-bell'],
  ['constructor', 'call-bell'],
  [undefined, 'call-bell'],
])('%s is drawn as "%s"', (name, icon) => {
  expect(getAmenityIcon(name)).toBe(icon);
});
