/*
 * Drives the three pricing steps as a host would, against a simulated marketplace whose listings
 * the tests read and alter directly. `open` prepares a draft and lands on one step, `press` taps a
 * button by its accessible name, and `hourly` reads back what was stored. Faults planted in the
 * marketplace make chosen operations fail or hang. The cases follow the way through all the steps,
 * the way back, a change of listing, and failures in loading and in saving.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteName } from '@/core/navigation/routes';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { listingsOfHost } from '../../../../../../sandbox/data/lookups';
import { OnboardingBasePrice } from './OnboardingBasePrice';
import { OnboardingFullPriceList } from './OnboardingFullPriceList';
import { OnboardingOffPeakPricing } from './OnboardingOffPeakPricing';

const STEPS = {
  Onboarding_V2_BasePrice: OnboardingBasePrice,
  Onboarding_V2_FullPriceList: OnboardingFullPriceList,
  Onboarding_V2_OffPeakPricing: OnboardingOffPeakPricing,
};

/** A draft for 12 guests that has everything up to its price. */
async function open(route: RouteName, failing?: string) {
  // The single tier costs 0, so a price that was stored shows at once. The 15 percent on days 1 to
  // 4 is the discount that the first test expects to survive.
  const app = await renderListingSteps(STEPS, {
    draft: {
      onboardingPercent: 67,
      maxGuests: 12,
      pricing: { scheme: 'TIERED', tiers: [{ minGuests: 1, maxGuests: 5, hourly: 0 }] },
      dayDiscounts: { 1: 15, 2: 15, 3: 15, 4: 15 },
      promotions: {},
    },
  });
  // Planted before the step opens, so that its first request already fails. With nine failures a
  // repeated request fails as well, until the test clears the fault.
  if (failing) app.marketplace.faults.fail({ operation: failing, status: 503, times: 9 });
  await app.goTo('HostView', route);
  return app;
}

/**
 * Waits for the button, so a call may directly follow a change of step. The async `act` lets
 * promises that the press starts run on before the test does.
 */
async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await act(async () => void fireEvent.press(button));
}
/**
 * Stored amounts are hundredths: 4500 reads as 45. A listing that is not tiered gives an empty
 * list.
 */
const hourly = ({ pricing }: Awaited<ReturnType<typeof open>>['listing']) =>
  pricing.scheme === 'TIERED' ? pricing.tiers.map((tier) => tier.hourly / 100) : [];

test('a host picks a base price, changes one of the others, and keeps a discount that is not on offer', async () => {
  const track = watchEvents();
  const { listing, goTo } = await open('Onboarding_V2_BasePrice');
  await screen.findByText('Recommended');
  await press('Higher price');
  expect(screen.queryByText('Recommended')).toBeNull();

  const { hostId } = listing;
  // With another owner the marketplace refuses the save, and the stored price has to stay 0. Once
  // the owner is back, the same press must succeed without a new choice.
  listing.hostId = 0;
  await press('Continue');
  await screen.findByText('Error saving base price, please try again');
  await screen.findByText('This listing is not yours.');
  expect(hourly(listing)).toEqual([0]);
  listing.hostId = hostId;
  await press('Continue');
  await screen.findByText('11 to 12 guests');
  // Stored by the time the price list shows, and kept here to compare with the first tier once the
  // list is saved.
  const [base = 0] = hourly(listing);

  await press('Change the price for 6 to 10 guests');
  await press('Higher price');
  await press('Set price');
  await press('Continue');
  await screen.findByText('15% off');
  const list = hourly(listing);
  // Exactly three tiers, since 12 guests are split into 1 to 5, 6 to 10 and 11 to 12. Changing the
  // second must leave the base price in the first.
  expect(list).toEqual([base, expect.any(Number), expect.any(Number)]);
  // The event carries text in whole units: a stored 4500 for the first tier has to arrive as price
  // '45' with maxGuests '5'.
  expect(track).toHaveBeenCalledWith(
    'hostPoolPricingEntered',
    expect.objectContaining({
      tiers: list.map((price, index) => ({ price: `${price}`, maxGuests: `${[5, 10, 12][index]}` })),
    }),
  );

  // Only the box is ticked and no percentage chosen, yet 20 is what gets stored. The weekday
  // discount is not touched, so its 15 must come through the save.
  fireEvent.press(screen.getByRole('checkbox', { name: 'Off peak discount' }));
  await press('Continue');
  await screen.findByText('Onboarding_V2_AvailabilitySettings');
  expect(listing).toMatchObject({ dayDiscounts: { 1: 15 }, promotions: { offPeak: 20 } });

  // Back at the base price, the list is as it was left.
  await goTo('HostView', 'Onboarding_V2_BasePrice');
  // A disabled button ignores a press, so the test waits until the step can be saved again.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled());
  await press('Continue');
  await screen.findByText('Onboarding_V2_AvailabilitySettings');
  expect(hourly(listing)).toEqual(list);
});

test('whoever looks back at the base price and leaves at once keeps the price list', async () => {
  const { listing, marketplace, navigation } = await open('Onboarding_V2_BasePrice');
  await screen.findByText('Recommended');
  await press('Continue');
  await press('Change the price for 1 to 5 guests');
  await press('Higher price');
  await press('Set price');
  await press('Continue');
  await screen.findByText('15% off');
  const list = hourly(listing);

  // From here the tiers query hangs, so the base price step cannot learn that the price list has
  // changed since. Leaving it must not write the older price over the new one.
  marketplace.faults.stall({ operation: 'serverOnboardingPricingTiers' });
  await act(async () => navigation.goBack());
  await act(async () => navigation.goBack());
  await press('Save & exit');
  await waitFor(() => expect(onboardingStore.getState().listingId).toBeUndefined());
  expect(hourly(listing)).toEqual(list);
});

test('what was changed for one listing is not there for the next one that is listed', async () => {
  const { listing, marketplace } = await open('Onboarding_V2_OffPeakPricing');
  const other = listingsOfHost(marketplace.world, listing.hostId).find(({ id }) => id !== listing.id);
  if (!other) throw new Error('The demo host has one listing only.');
  // With nothing stored for the other listing, a ticked box could only have come from the first
  // one.
  other.promotions = {};
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Off peak discount' }));
  expect(screen.getByRole('checkbox', { name: 'Off peak discount' })).toBeChecked();

  // Swaps the listing while the step stays open, so an unsaved change has to go with its listing
  // and cannot rely on the screen closing.
  await act(async () =>
    onboardingStore.getState().restoreOnboarding(other.id, 'pool', [], 'HostOnboardingFlow'),
  );
  expect(await screen.findByRole('checkbox', { name: 'Off peak discount' })).not.toBeChecked();
});

// Each row gives a step, the query it waits for, the text shown when that fails, a text that
// proves it has loaded, and the mutation that saves it.
test.each<[route: RouteName, operation: string, failure: RegExp, content: string, save: string]>([
  [
    'Onboarding_V2_BasePrice',
    'serverOnboardingBasePriceV2',
    /load the prices/,
    'Recommended',
    'setBasePrice',
  ],
  [
    'Onboarding_V2_FullPriceList',
    'defaultPriceTiers',
    /load your price list/,
    '6 to 10 guests',
    'saveTieredPricing',
  ],
  [
    'Onboarding_V2_OffPeakPricing',
    'getSavedPromotions',
    /load your discounts/,
    'Weekday discount',
    'SetListingPromotions',
  ],
])('%s waits for its values and for its save', async (route, operation, failure, content, save) => {
  const { marketplace, sent } = await open(route, operation);
  await screen.findByText(failure);
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();

  marketplace.faults.clear();
  await press('Try again');
  await screen.findByText(content);
  marketplace.faults.fail({ operation: save, times: 1, message: 'Not on a Sunday.' });
  await press('Continue');
  await screen.findByText('Not on a Sunday.');
  await press('Save & exit');
  await waitFor(() => expect(onboardingStore.getState().listingId).toBeUndefined());
  // One from the refused Continue and one from the exit. Neither counts as completing the step.
  expect(sent(save)).toHaveLength(2);
  expect(sent('completeOnBoardingScreen')).toEqual([]);
});
