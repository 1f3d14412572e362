/*
 * Checks the listing type step in both onboarding generations: which option it opens at, when a
 * choice is saved, and what the change of type does to the steps after it. `open` prepares a draft
 * of the first generation, while the tests of the second one render their own routes. Results are
 * read from the sandbox listing, the onboarding store and the requests sent, so a test can tell a
 * type merely shown from a type saved.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button } from 'korvane';
import { Text } from 'react-native';
import type { ListingType } from '@/core/enums/listing';
import { onboardingStore, useOnboardingListingId } from '@/core/onboarding/onboardingStore';
import { useNavigateToCreateListing } from '@/domain/hosting/useNavigateToCreateListing';
import { useOnboardingReadPropertiesV2 } from '@/domain/listing-onboarding/useOnboardingReadPropertiesV2';
import { OnboardingDetails } from './OnboardingDetails';
import { OnboardingType } from './OnboardingType';

const PROMPT = 'Would you like to finish your existing listing?';

/**
 * Gives ids 0 to 2 and orders 1 to 3. The titles all say "Of your home", so a title about a court
 * can only come from a later change of the path.
 */
const steps = ['Location', 'ListingType', 'Title'].map((name, id) => ({
  id,
  listingId: 1,
  onboardingScreenId: id,
  isCompleted: false,
  onboardingScreen: { id, name, title: 'Of your home', order: id + 1, isActive: true },
}));

/** The demo host goes on with a draft in the first generation. The phone remembers the `stored` type. */
async function open({ stored }: { stored?: ListingType } = {}) {
  const app = await renderListingSteps(
    { Onboarding_ListingType: OnboardingType },
    { draft: { onboardingPercent: 15 }, onboardingV2: false },
  );
  await app.goTo('HostView');
  // Both calls share one act, so the draft is in the store by the time the act has rendered the
  // step.
  await act(async () => {
    app.navigation.navigate('Onboarding_ListingType');
    onboardingStore.getState().restoreOnboarding(app.listing.id, stored, steps, 'HostOnboardingFlow', 1);
  });
  return app;
}

/**
 * The async act lets the promises that a press sets off run before the test goes on.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
/**
 * A string has to match the whole accessible name, while a pattern such as `/^Pool/` allows more
 * text after it.
 */
const option = (name: string | RegExp) => screen.getByRole('radio', { name });

// Stands outside the test that fakes the timers, so that they are restored even if it fails
// halfway.
afterEach(() => jest.useRealTimers());

test('a court is asked for its kind, which a refusal leaves as it was', async () => {
  const track = watchEvents();
  const { marketplace, listing } = await open();
  fireEvent.press(option(/^Sports courts/));
  await press('Continue');
  await screen.findByText('What best describes your sports courts?');
  expect(option('Tennis court')).toBeChecked();
  fireEvent.press(option('Pickleball court'));

  // One failure is enough: the same choice is sent again below and must then succeed.
  marketplace.faults.fail({ operation: 'saveListingType', times: 1, message: 'Not on a Sunday.' });
  await press('Continue');
  await screen.findByText('Not on a Sunday.');
  expect(option('Pickleball court')).toBeChecked();
  // The event reports a type that was saved, so a refused save must not track it.
  expect(track).not.toHaveBeenCalled();

  await press('Continue');
  await screen.findByText('Onboarding_Details');
  expect(listing.type).toBe('pickleball');
  // The path in the store was restored with titles about a home. Saving a court has to reword the
  // steps ahead, not just change the listing's type.
  const ahead = onboardingStore
    .getState()
    .onboardingPath.map(({ onboardingScreen }) => onboardingScreen.title);
  expect(ahead).toContain('Give your court a name');
  expect(track).toHaveBeenCalledWith(
    'hostSelectedListingType',
    expect.objectContaining({ listingId: listing.id, pressedSaveExit: false }),
  );
});

test('a late answer does not change the listing that the host has turned to meanwhile', async () => {
  const { goTo, listing, marketplace } = await open({ stored: 'home' });
  // Holds the answer back until `clear`, which leaves time to switch listings in between.
  marketplace.faults.stall({ operation: 'saveListingType' });
  await press('Continue');
  await goTo('HostView');
  act(() => onboardingStore.getState().restoreOnboarding(7, 'pickleball', [], 'HostOnboardingFlow'));
  marketplace.faults.clear();
  // The save must still reach the listing it was meant for. Waiting for it also makes sure that
  // there is a late answer to test.
  await waitFor(() => expect(listing.type).toBe('home'));
  // Leaves 50 ms for the answer to reach the store, where it must not replace the type of listing
  // 7.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(onboardingStore.getState().listingType).toBe('pickleball');
});

test('only who leaves waits for the host’s lists, which name the type', async () => {
  const { marketplace, navigation, routeName, sent } = await open({ stored: 'home' });
  // Stays stalled through both halves of the test: Continue has to get by without this answer, and
  // "Save & exit" has to wait for it.
  marketplace.faults.stall({ operation: 'performanceTips' });
  // Microtasks and `nextTick` stay real, because promises would otherwise stop moving along with
  // the timers.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  await press('Continue');
  await screen.findByText('Onboarding_Details', {}, { timeout: 1000 });

  await act(async () => navigation.goBack());
  await press('Save & exit');
  // Once the second request is out the exit is under way, so the route checked next shows that it
  // really waits.
  await waitFor(() => expect(sent('performanceTips')).toHaveLength(2));
  expect(routeName()).toBe('Onboarding_ListingType');
  marketplace.faults.clear();
  await screen.findByText('HostView');
});

// `homeGym` has no option of its own here and opens at Pool, just like a listing without a type. A
// basketball court skips the general question and opens among the courts.
test.each<[ListingType | undefined, string | RegExp]>([
  [undefined, /^Pool/],
  ['home', /^Home/],
  ['homeGym', /^Pool/],
  ['basketballCourt', 'Basketball court'],
  ['other', 'Something else'],
])('a listing of the type %s opens at %s', async (stored, name) => {
  await open({ stored });
  expect(option(name)).toBeChecked();
});

// Three ways of looking without choosing: stepping back from the courts to the general question,
// doing nothing, and going on to the courts. The `homeGym` row matters because the step shows Pool
// for it, and that mere display must not be saved as the type.
test.each<[ListingType, look: () => Promise<unknown>]>([
  ['tennisCourt', () => press('Go Back')],
  ['homeGym', async () => undefined],
  [
    'pool',
    async () => {
      fireEvent.press(option('Sports courts'));
      await press('Continue');
    },
  ],
])('a host of a %s who only looks at the other kinds of space keeps theirs', async (type, look) => {
  const { listing, sent } = await open({ stored: type });
  // The sandbox listing gets the type that the phone remembers, so the last check would notice a
  // change.
  listing.type = type;
  await look();
  await press('Save & exit');
  await screen.findByText('HostView');
  expect(listing.type).toBe(type);
  expect(sent('saveListingType')).toHaveLength(0);
});

// The counterpart of the test above: the court checked by default is saved on exit if the phone
// remembers no type, whereas a remembered type wins over it.
test('the first court counts where nothing was chosen before', async () => {
  const { sent } = await open();
  fireEvent.press(option('Sports courts'));
  await press('Continue');
  await press('Save & exit');
  await screen.findByText('HostView');
  expect(sent('saveListingType')).toHaveLength(1);
});

/** The listing in question, in the server's words. */
function Words() {
  const listingId = useOnboardingListingId();
  // Asks for the title of the same screen on whichever route it stands, so the text varies with
  // the listing and not with the route.
  const { title } = useOnboardingReadPropertiesV2({ screenName: 'V2_LocationInput', listingId });
  return <Text>{title}</Text>;
}

/**
 * A bare home screen whose one button starts a new listing through the app's own hook.
 */
function Home() {
  return <Button onPress={useNavigateToCreateListing()}>List a new space</Button>;
}

test('in the second generation a court is listed as one, until its host changes their mind', async () => {
  const { goTo, marketplace, navigation, routeName } = await renderListingSteps({
    HostView: Home,
    Onboarding_V2_ListingType: OnboardingType,
    Onboarding_V2_ListingSubType: Words,
    Onboarding_V2_BasicsIntro: Words,
  });
  const { listings } = marketplace.world;
  // The sandbox already has listings, so `slice(before)` picks out those created from here on.
  const before = listings.length;
  const goBack = () => act(async () => navigation.goBack());
  await goTo('HostView');
  await press('List a new space');
  expect(routeName()).toBe('Onboarding_V2_ListingSubType');

  await goBack();
  // The listing just begun must not count as an unfinished one to be asked about.
  expect(screen.queryByText(PROMPT)).toBeNull();
  fireEvent.press(option(/^Sports courts/));
  await press('Continue');
  expect(option('Tennis court')).toBeChecked();
  await press('Continue');
  await screen.findByText('Where is your court?');
  expect(routeName()).toBe('Onboarding_V2_BasicsIntro');
  // The array has to match in length too, so this also proves that exactly one listing was
  // created.
  expect(listings.slice(before)).toMatchObject([{ type: 'tennisCourt' }]);

  await goBack();
  // From the intro, `goBack` returns to the question about courts; this button then leads to the
  // general question within the same step.
  await press('Back');
  fireEvent.press(option(/^Pool/));
  await press('Continue');
  await screen.findByText('Where is your pool?');
  // A pool goes on to the subtype step, whereas the court above went straight to the basics intro.
  expect(routeName()).toBe('Onboarding_V2_ListingSubType');
  // Still one new listing: the change of mind turned the court into a pool and created no second
  // listing.
  expect(listings.slice(before)).toMatchObject([{ type: 'pool' }]);
});

test('a half-listed home that becomes a court is asked about its courts', async () => {
  const { goTo, navigation } = await renderListingSteps(
    { Onboarding_V2_ListingType: OnboardingType, Onboarding_V2_Basics: OnboardingDetails },
    { draft: { type: 'home', details: {}, onboardingPercent: 60 } },
  );
  // Opens the basics once while the listing is a home, so the questions about a home have already
  // been loaded when the type changes.
  await goTo('HostView', 'Onboarding_V2_ListingType', 'Onboarding_V2_Basics');
  await screen.findByText('What kind of home is it?');
  // The draft has no details, so this answer is a default and not something the host has chosen.
  expect(await screen.findByRole('radio', { name: 'Indoor' })).toBeChecked();

  await act(async () => navigation.goBack());
  fireEvent.press(option(/^Sports courts/));
  await press('Continue');
  fireEvent.press(option('Pickleball court'));
  await press('Continue');
  // Questions kept from the first visit would still ask about the home.
  await screen.findByText('How many courts are there?');
  // Goes on without touching the form, which shows that the court's defaults are enough to reach
  // the next step.
  await press('Continue');
  await screen.findByText('Onboarding_V2_SpecialFeatures');
});

test('whoever comes by the intro is asked about an unfinished listing', async () => {
  const { goTo } = await renderListingSteps({ Onboarding_V2_ListingType: OnboardingType });
  await goTo('HostView', 'Onboarding_V2_ListingType');
  expect(screen.queryByText(PROMPT)).toBeNull();
  // Takes the listing out of the store while the step is in view; the prompt must then appear
  // without another navigation.
  act(() => onboardingStore.getState().reset());
  await screen.findByText(PROMPT);
});
