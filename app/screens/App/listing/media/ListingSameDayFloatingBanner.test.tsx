/*
 * Renders the banner within a listing whose pricing details carry a same-day offer, then checks
 * that dismissing removes it and that a partnership listing does without it. Both tests share one
 * pricing answer and differ only in the answer to the partnership question.
 */
import { renderInListing } from '@testing/renderInListing';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { ListingSameDayFloatingBanner } from './ListingSameDayFloatingBanner';

const pricingDetails = {
  pricing_scheme: 'TIERED',
  discounts: [],
  pricing: [],
  smart_pricing_display: {
    same_day_pricing: { title: 'Swim today', description: 'Save **15%** when you book for today' },
  },
};

/**
 * Prints a marker once the listing has an id and the partnership question is settled. The second
 * test waits for it, because the banner is also absent while things load, and a check made too
 * early would pass for the wrong reason.
 */
function Settled() {
  const { listing, sameDayPricing, loadingIsPartnership } = ListingDetailContext.useListingDetailContext();
  return listing?.id && !loadingIsPartnership && <Text>{sameDayPricing ? 'offer' : 'no offer'}</Text>;
}

const draw = (isPartnership: boolean) =>
  renderInListing(
    <>
      <ListingSameDayFloatingBanner />
      <Settled />
    </>,
    { answers: { pricingDetails, isPartnership: { __typename: 'BooleanResult', value: isPartnership } } },
  );

test("today's offer stays away once dismissed", async () => {
  await draw(false);
  expect(await screen.findByText('Save 15% when you book for today')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss promotion' }));
  expect(screen.queryByText('Swim today')).toBeNull();
});

test("a partner's listing has none", async () => {
  await draw(true);
  await screen.findByText('no offer');
  expect(screen.queryByText('Swim today')).toBeNull();
});
