/*
 * Checks that a host who changes something that bears on the prices, leaves and comes back is
 * shown the new prices before the listing goes live with them. Each case renders the steps over a
 * draft listing, makes the change, saves and exits, and returns by one of three ways. It must then
 * land on the price screen with the listing still waitlisted. At the end it publishes, and
 * compares the prices the listing holds with the amounts that were on screen.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigateToOnboardingScreen } from '@/core/onboarding/navigateToOnboardingScreen';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { NoListingsScreen } from '@/domain/hosting/my-listings/NoListingsScreen';
import { OnboardingAllSetV2 } from '@/screens/App/host/onboarding-v2/go-live/OnboardingAllSetV2';
import { OnboardingReadyToContinue } from '@/screens/App/host/onboarding-v2/milestones/OnboardingReadyToContinue';
import { OnboardingBasePrice } from '@/screens/App/host/onboarding-v2/pricing/OnboardingBasePrice';
import { OnboardingFullPriceList } from '@/screens/App/host/onboarding-v2/pricing/OnboardingFullPriceList';
import { ListingStatus } from '../../../../../sandbox/data/Listing';
import { OnboardingGuests } from './booking-setup/OnboardingGuests';
import { OnboardingPrice } from './booking-setup/OnboardingPrice';
import { OnboardingStartDate } from './go-live/OnboardingStartDate';

/** It lies beneath the steps all the time, and knows how far the listing was before. */
const Home = () => <NoListingsScreen listing={{ id: '1', listingType: { name: 'pool' } } as HostListing} />;

const STEPS = {
  HostView: Home,
  Onboarding_GuestCount: OnboardingGuests,
  Onboarding_Price: OnboardingPrice,
  Onboarding_StartDate: OnboardingStartDate,
  // Draws nothing, as no expectation here concerns this screen.
  AllSet: () => null,
  Onboarding_V2_ReadyToContinue: OnboardingReadyToContinue,
  Onboarding_V2_BasePrice: OnboardingBasePrice,
  Onboarding_V2_FullPriceList: OnboardingFullPriceList,
  Onboarding_V2_ReadyToGoLive: OnboardingAllSetV2,
};

/**
 * Waits until the button is enabled as well as present, since a press on a disabled one does
 * nothing and the test would only fail later, at a less telling place. The async callback lets act
 * flush the promises that the press starts.
 */
async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await waitFor(() => expect(button).toBeEnabled());
  await act(async () => void fireEvent.press(button));
}

/**
 * What differs between the two flows: the routes, the words on the buttons and the change that
 * affects the prices. With "as const" the routes stay literal types, from which the parameter of
 * open is built.
 */
const GENERATIONS = {
  first: {
    change: 'Onboarding_GuestCount',
    prices: 'Onboarding_Price',
    publishing: 'Onboarding_StartDate',
    publish: 'Go live immediately',
    goOn: 'Yep, continue!',
    // Goes one guest past the end of the draft's last tier, which is why three tiers are expected
    // at the end in place of two.
    async makeChange() {
      fireEvent.changeText(await screen.findByDisplayValue('10'), '11');
    },
  },
  second: {
    change: 'Onboarding_V2_BasePrice',
    prices: 'Onboarding_V2_FullPriceList',
    publishing: 'Onboarding_V2_ReadyToGoLive',
    publish: 'Publish',
    goOn: 'Continue',
    makeChange: () => press('Higher price'),
  },
} as const;

type Generation = keyof typeof GENERATIONS;
type Way = 'their tab' | 'the greeting' | 'a link to the last step';

// The greeting is paired with the second generation only, as the screen it opens belongs to that
// one.
test.each<[Generation, Way]>([
  ['first', 'their tab'],
  ['first', 'a link to the last step'],
  ['second', 'their tab'],
  ['second', 'the greeting'],
  ['second', 'a link to the last step'],
])(
  'in the %s generation, a host who comes back by %s sees all prices before they hold',
  async (name, way) => {
    const { change, makeChange, prices, publishing, publish, goOn } = GENERATIONS[name];
    // The listing is read again after publishing, so it has to be the object that the mocked
    // server changes, not a copy.
    const { listing, goTo, routeName } = await renderListingSteps(STEPS, {
      draft: {
        onboardingPercent: name === 'first' ? 90 : 96,
        maxGuests: 10,
        pricing: {
          scheme: 'TIERED',
          tiers: [
            { minGuests: 1, maxGuests: 5, hourly: 6000 },
            { minGuests: 6, maxGuests: 10, hourly: 7500 },
          ],
        },
      },
      onboardingV2: name === 'second',
    });
    await goTo('HostView');
    await screen.findByText('Finish my listing');
    // Passing both routes puts the step on top of the home screen, to which "Save & exit" then
    // returns.
    await goTo('HostView', change);
    await makeChange();
    await press('Save & exit');
    await waitFor(() => expect(routeName()).toBe('HostView'));

    const open = (screenName: typeof publishing | 'Onboarding_V2_ReadyToContinue') =>
      act(async () => {
        const enteredFrom = 'HostExistingListingManagement';
        navigateToOnboardingScreen({ listingId: listing.id, listingType: 'pool', screenName, enteredFrom });
      });
    if (way === 'their tab') await press('Finish my listing');
    if (way === 'the greeting') {
      await open('Onboarding_V2_ReadyToContinue');
      await press('Continue');
    }
    if (way === 'a link to the last step') {
      await open(publishing);
      // This press must not publish yet. The host is offered "Go to it" instead, which leads to
      // the prices.
      await press(publish);
      await press('Go to it');
    }
    await waitFor(() => expect(routeName()).toBe(prices));
    expect(listing.status).toBe(ListingStatus.Waitlisted);
    // Waits for a row that shows the price list has been drawn, so that the amounts aren't read
    // too early.
    await screen.findByText(name === 'first' ? /^11/ : /^6 to 10/);
    // Keeps the whole dollars at the start of each text: "$75 per hour" becomes "$75".
    const seen = screen.getAllByText(/^\$\d+/).map(({ props }) => /\$\d+/.exec(props.children)?.[0]);

    await press(goOn);
    // The first generation leads through all steps behind this one.
    if (name === 'first') await goTo('HostView', publishing);
    await waitFor(() => expect(routeName()).toBe(publishing));
    await press(publish);
    await waitFor(() => expect(listing.status).toBe(ListingStatus.Live));
    const held = listing.pricing.scheme === 'TIERED' ? listing.pricing.tiers : [];
    // The count also guards the loop below, which would pass without checking anything if the list
    // were empty, as it is for a scheme other than "TIERED".
    expect(held).toHaveLength(name === 'first' ? 3 : 2);
    // Hourly prices are in cents, so 7500 is looked for as "$75". This relies on whole dollars, as
    // the amounts seen were cut at the decimal point.
    for (const { hourly } of held) expect(seen).toContain(`$${hourly / 100}`);
  },
);
