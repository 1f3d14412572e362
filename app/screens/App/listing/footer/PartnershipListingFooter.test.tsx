/*
 * Renders the partnership footer against a prepared programme and checks the button's words,
 * whether a press reaches onJoin, and whether the note on charging is there. Each case lays its
 * change over the base programme, and the result is the answer the query gets.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { fireEvent, screen } from '@testing-library/react-native';
import { PartnershipListingFooter } from './PartnershipListingFooter';

const NOTE = /not approved will not be charged/;

const programme = {
  __typename: 'Partnership',
  id: 1,
  name: 'Sunset Sessions',
  active: true,
  listingTypeId: 16,
  listingTypeName: 'roofDeck',
  hasExplicitAvailability: true,
  hasWaitListBooking: true,
  showBanners: true,
  submitCaption: 'Request a spot',
  isPriced: true,
};

test.each([
  ['priced', {}, '$95', 'Request a spot • $95*', true],
  ['without words of its own', { submitCaption: '' }, undefined, 'Join waitlist', true],
  ['whose price is not told', { isPriced: false }, '$95', 'Request a spot', true],
  ['that is full', { hasExplicitAvailability: false }, undefined, 'Sold out', false],
])('a programme %s', async (_, change, priceToShow, caption, isOpen) => {
  const onJoin = jest.fn();
  await renderWithApp(
    <PartnershipListingFooter
      isPartnershipListing
      listingTypeId={16}
      priceToShow={priceToShow}
      onJoin={onJoin}
    />,
    { answers: { getPartnershipByListingTypeId: { ...programme, ...change } } },
  );
  // The button exists only once the answer has come, so it is awaited. The name has to match the
  // whole caption, price and asterisk included. A press on a disabled button is ignored, which
  // leaves onJoin uncalled when the programme is full.
  fireEvent.press(await screen.findByRole('button', { name: caption }));
  expect(onJoin).toHaveBeenCalledTimes(isOpen ? 1 : 0);
  expect(screen.queryAllByText(NOTE)).toHaveLength(priceToShow ? 1 : 0);
});
