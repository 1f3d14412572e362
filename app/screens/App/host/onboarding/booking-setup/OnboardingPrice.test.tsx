/*
 * Plays a host on the price step against a simulated marketplace and checks what is shown, sent
 * and stored. Each test begins with `open`, which prepares a draft listing and walks to the step;
 * `press` and `setPrice` then act through the visible buttons and fields. Failures are switched on
 * by operation name, so a test can refuse the prices, the offer or the suggestions separately.
 * Stored prices are whole hundredths, while the host types and reads dollars.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen } from '@testing-library/react-native';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { OnboardingPrice } from './OnboardingPrice';

// Timers are faked, but these two stay real: code that waits on them would otherwise stand still
// until the test moved the clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/** A draft for 12 guests in Canada, that has everything up to its prices. */
async function open(failing?: string) {
  // The draft holds a single tier without a price, although it takes 12 guests. The tests still
  // meet three tiers (up to 5, 6 to 10, 11 to 12), as the step fills in the suggested ones. The
  // undefined offer stands for a host who hasn't answered yet, for whom the switch starts checked.
  const app = await renderListingSteps(
    { Onboarding_Price: OnboardingPrice },
    {
      draft: {
        onboardingPercent: 40,
        maxGuests: 12,
        pricing: { scheme: 'TIERED', tiers: [{ minGuests: 1, maxGuests: 5, hourly: 0 }] },
        hasOpeningOffer: undefined,
      },
      onboardingV2: false,
    },
  );
  app.listing.address = { ...app.listing.address, country: 'CA' };
  // Failing once wouldn't do: the last test opens the step twice and needs the query to fail both
  // times, until it clears the faults itself.
  if (failing) app.marketplace.faults.fail({ operation: failing, status: 503, times: 9 });
  await app.goTo('HostView', 'Onboarding_Price');
  return app;
}

/**
 * Waits for the sheets to settle, so that the price editor has opened or closed before the next
 * action.
 */
async function press(name: string) {
  fireEvent.press(await screen.findByRole('button', { name }));
  await settleSheets();
}

/**
 * `guests` is the tier's wording on its edit button. The field is found by a digit in its
 * placeholder, so it doesn't matter which price is suggested.
 */
async function setPrice(guests: string, price: string) {
  await press(`Edit the price for ${guests}`);
  fireEvent.changeText(screen.getByPlaceholderText(/\d/), price);
  await press('Set price');
}

/**
 * Leaving the onboarding clears the listing from the store.
 */
const isDone = () => onboardingStore.getState().listingId === undefined;

test('a host prices each size of party, and goes on without the offer for the first bookings', async () => {
  const track = watchEvents();
  const { listing, marketplace } = await open();
  await setPrice('up to 5 guests', '200');
  // 200 is more than the suggested price of the next tier, which blocks Continue. Raising that
  // tier to 200 as well is enough, since equal prices are allowed.
  screen.getByText('Price cannot be greater than next tier');
  expect(screen.getByRole('button', { name: 'Yep, continue!' })).toBeDisabled();
  await setPrice('6 to 10 guests', '200');
  await setPrice('11 to 12 guests', '220.50');
  fireEvent.press(screen.getByRole('switch', { checked: true }));

  // Refuses the prices once. The host stays on the step, and the analytics event must not be sent
  // for prices that weren't stored.
  marketplace.faults.fail({ operation: 'saveTieredPricing', times: 1, message: 'Not on a Sunday.' });
  await press('Yep, continue!');
  await screen.findByText('Error saving listing prices, please try again');
  expect(track).not.toHaveBeenCalledWith('hostPoolPricingEntered', expect.anything());

  // The refusal is used up, so the same press now succeeds and 220.50 is stored as 22,050.
  await press('Yep, continue!');
  await screen.findByText('Onboarding_Title');
  expect(listing).toMatchObject({
    hasOpeningOffer: false,
    pricing: { tiers: [{ hourly: 20_000 }, { hourly: 20_000 }, { hourly: 22_050, maxGuests: 12 }] },
  });
  // The event carries prices as text in dollars, not in hundredths. The currency follows from the
  // country that `open` has set.
  expect(track).toHaveBeenCalledWith(
    'hostPoolPricingEntered',
    expect.objectContaining({
      hourlyPriceCurrency: 'CAD',
      pressedSaveExit: false,
      tiers: expect.arrayContaining([{ price: '220.5', maxGuests: '12' }]),
    }),
  );
});

test('an offer that was not saved is told on the next step', async () => {
  const { marketplace } = await open();
  fireEvent.press(await screen.findByRole('switch', { checked: true }));
  // Only the offer is refused here. The prices are stored, so the host moves on and reads about
  // the offer there.
  marketplace.faults.fail({ operation: 'setPoolsDiscountFirstBooking', message: 'No offers today.' });
  await press('Yep, continue!');
  await screen.findByText('Onboarding_Title');
  screen.getByText('The discount for your first bookings could not be switched off.');
});

test('whoever leaves takes along even prices that need another look', async () => {
  const { listing, sent } = await open();
  await setPrice('up to 5 guests', '200');
  await press('Save & exit');
  expect(isDone()).toBe(true);
  // 200 is above the next tier and would block Continue, yet Save & exit stores it. The untouched
  // switch is stored as a yes, and the step isn't reported as completed.
  expect(listing).toMatchObject({ hasOpeningOffer: true, pricing: { tiers: [{ hourly: 20_000 }, {}, {}] } });
  expect(sent('completeOnBoardingScreen')).toEqual([]);
});

test('a price waits for a host who has gone back, until a newer one is stored; so does their no to the offer', async () => {
  const { goTo, listing } = await open();
  await setPrice('up to 5 guests', '20');
  fireEvent.press(screen.getByRole('switch', { checked: true }));
  // Leaves the step without saving and opens it again, so whatever is still there was remembered
  // outside the screen.
  const lookAgain = async () => {
    await goTo('HostView');
    await goTo('HostView', 'Onboarding_Price');
  };
  await lookAgain();
  await screen.findByText(/\$20\/hr/);
  expect(screen.getByRole('switch')).not.toBeChecked();
  // A price that has since been stored on the listing wins over the remembered one: $99 appears
  // instead of $20.
  listing.pricing = { scheme: 'TIERED', tiers: [{ minGuests: 1, maxGuests: 5, hourly: 9_900 }] };
  await lookAgain();
  await screen.findByText(/\$99\/hr/);
});

test('without suggested prices there is nothing to save, but a way out and a way to load anew', async () => {
  const { goTo, marketplace, sent } = await open('defaultPriceTiers');
  await screen.findByText("We couldn't load your prices.");
  await press('Save & exit');
  expect(isDone()).toBe(true);
  // With no tiers loaded there is no answer, so leaving sends no prices at all.
  expect(sent('saveTieredPricing')).toEqual([]);

  await goTo('HostView', 'Onboarding_Price');
  await screen.findByText("We couldn't load your prices.");
  expect(screen.getByRole('button', { name: 'Yep, continue!' })).toBeDisabled();
  marketplace.faults.clear();
  await press('Try again');
  expect(await screen.findByRole('button', { name: 'Yep, continue!' })).toBeEnabled();
});
