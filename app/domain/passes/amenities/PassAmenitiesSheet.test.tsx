/*
 * Opens the amenities in a real sheet against the sandbox marketplace, lets the first request fail
 * and retries it.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { CustomSheet, type SheetHandle } from '@/components';
import { showcaseOf } from '../../../../sandbox/data/tables/showcase';
import { createMarketplace } from '../../../../sandbox/marketplace';
import { PassAmenitiesSheet } from './PassAmenitiesSheet';

test("a pass's amenities can be asked for again, and tell what they cost otherwise", async () => {
  const { id, amenities } = showcaseOf(createMarketplace().world).amenities;
  // Taken from the same showcase data that the marketplace serves, so the id matches the one in
  // the answer.
  const towels = amenities.find(({ amenity }) => amenity.name === 'Towels');
  const sheet = createRef<SheetHandle>();
  const { marketplace } = await renderWithApp(
    <CustomSheet isModal sheetRef={sheet} snapPoints={['75%']}>
      <PassAmenitiesSheet listingId={id} passAmenities={[String(towels?.id)]} />
    </CustomSheet>,
  );
  // Set before the sheet is presented, because its content asks for the listing only then.
  marketplace.faults.fail({ operation: 'getListingAmenitiesDetails', times: 1 });
  act(() => sheet.current?.present());

  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Towels')).toBeOnTheScreen();
  expect(screen.getByText('$2 /guest')).toBeOnTheScreen();
  // The grill isn't in `passAmenities`, and `includeFree` is off by default.
  expect(screen.queryByText('Grill')).toBeNull();
});
