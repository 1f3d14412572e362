/*
 * Renders the card with a mix of paid, free and pending amenities, then opens the sheet from its
 * link. It covers both the count on the card and the names in the list.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { fireEvent, screen, within } from '@testing-library/react-native';
import type { OfferedAmenity } from '@/domain/passes/amenities/getIncludedAmenities';
import { ListingOwnedPassCard } from './ListingOwnedPassCard';

/**
 * Free and available unless `changes`, spread last, says otherwise.
 */
const offer = (id: string, title: string, changes: Partial<OfferedAmenity> = {}): OfferedAmenity => ({
  id,
  title,
  description: null,
  price_amount: 0,
  price_type: 'Flat',
  amenity: { name: title },
  ...changes,
});

test("the pass's amenities and the free ones open in a list, without what is not to be had", async () => {
  // Grill costs 25 but is in the pass, Towels and Wi-Fi are free: that makes 3. Heated pool has a
  // price and isn't in the pass, and Sauna awaits approval.
  const enabled_premium_amenities = [
    offer('1', 'Grill', { price_amount: 25 }),
    offer('2', 'Towels'),
    offer('3', 'Heated pool', { price_amount: 15 }),
    offer('4', 'Sauna', { is_pending_approval: true }),
    offer('5', 'Wi-Fi'),
  ];
  await renderWithApp(
    <ListingOwnedPassCard pass={{ passAmenities: ['1'] }} listing={{ enabled_premium_amenities }} />,
  );
  expect(screen.getByText('3 amenities included')).toBeOnTheScreen();

  // The link is there because 3 amenities are more than the line names.
  fireEvent.press(screen.getByRole('button', { name: 'View all amenities' }));
  const sheet = within(await screen.findByLabelText('Amenities included with Pass'));
  for (const title of ['Grill', 'Towels', 'Wi-Fi']) expect(sheet.getByText(title)).toBeOnTheScreen();
  expect(sheet.queryByText('Sauna')).toBeNull();
});
