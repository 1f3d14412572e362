/*
 * Tests the onboarding steps in which a host gets a suggested title and description, edits them
 * and saves them. Each test renders the real screens through open, against a simulated marketplace
 * whose listing can be read and changed directly. Changing the listing stands for an edit made
 * elsewhere, and faults make chosen operations fail or stall. Most of the tests then leave a step
 * and open it again, to see which text wins: the saved one or the one that was typed.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteName } from '@/core/navigation/routes';
import { pressBackButton } from '@/platform/backButton';
import { beginBranding } from '../../../../../../sandbox/onboarding/branding';
import { OnboardingListingDescription } from './OnboardingListingDescription';
import { OnboardingListingTitle } from './OnboardingListingTitle';
import { OnboardingVextaBranding } from './OnboardingVextaBranding';

const STEPS = {
  Onboarding_V2_VextaBranding: OnboardingVextaBranding,
  Onboarding_V2_ListingTitle: OnboardingListingTitle,
  Onboarding_V2_ListingDescription: OnboardingListingDescription,
};

type App = Awaited<ReturnType<typeof renderListingSteps>>;

/** The demo host has a draft that lacks its texts, and stands on the last of these steps. */
async function open(routes: RouteName[], prepare?: (app: App) => void) {
  // Only the last route counts: with the assistant's step beneath the title step, the draft is at
  // 45, not 41.
  const onboardingPercent = routes.at(-1) === 'Onboarding_V2_VextaBranding' ? 41 : 45;
  const app = await renderListingSteps(STEPS, { draft: { onboardingPercent, title: '', description: '' } });
  // Runs before the navigation, so that faults and changes to the listing are in place when the
  // step first loads.
  prepare?.(app);
  await app.goTo(...routes);
  return app;
}

/**
 * The async act lets the work that a press starts go on before the test does. getByRole throws if
 * no such button is there yet, so wait for the screen first.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
/**
 * Waits for the field, because a step may show it only after loading its text.
 */
const field = (name: string) => screen.findByLabelText(name);

test('the host’s own title outlives a Rewrite and a refused save, and their description leaves it alone', async () => {
  const app = await open(['HostView', 'Onboarding_V2_ListingTitle']);
  const { marketplace, listing } = app;
  const title = await field('Title');
  // The draft has no title, so this value is a suggestion. It is kept to show that Rewrite brings
  // a different one.
  const suggested = title.props.value;
  expect(suggested).toMatch(/pool in /);

  // The spaces at both ends are deliberate: the save further down has to store the title without
  // them.
  await act(async () => {
    fireEvent(title, 'focus');
    fireEvent.changeText(title, ' Where the lemons grow ');
  });
  await press('Rewrite');
  expect(title.props.value).not.toMatch(/lemons/);
  expect(title.props.value).not.toBe(suggested);
  await press('Back to my text');

  // The save is refused, and the typed title must still be in its field. clear() then drops what
  // is left of the five failures, so the next Continue succeeds.
  marketplace.faults.fail({ operation: 'savePoolInfo', status: 503, times: 5 });
  await press('Continue');
  await screen.findByText(/check your connection/);
  expect(title.props.value).toMatch(/lemons/);
  marketplace.faults.clear();
  await press('Continue');
  const description = await field('Description');
  expect(listing.title).toBe('Where the lemons grow');

  await press('Continue');
  await waitFor(() => expect(app.routeName()).toBe('Onboarding_V2_BookingSetupIntro'));
  // The description was saved as suggested, and saving it must not have changed the title.
  expect(listing).toMatchObject({ title: 'Where the lemons grow', description: description.props.value });

  // Changed in the marketplace and not in the app, so going back has to show the newer text rather
  // than what the step held before.
  listing.description = 'Written anew on another phone, with all that guests ask about before they book.';
  await act(async () => app.navigation.goBack());
  await screen.findByDisplayValue(listing.description);
  listing.title = 'Renamed on another phone';
  await act(async () => app.navigation.goBack());
  await screen.findByDisplayValue(listing.title);
  await app.goTo('HostView', 'Onboarding_V2_ListingTitle');
  expect((await field('Title')).props.value).toBe('Renamed on another phone');
});

test('the title step waits for what the assistant is still writing', async () => {
  // The assistant's work begins three seconds before the marketplace's present time, so it is
  // still going on when the step opens.
  await open(['HostView', 'Onboarding_V2_ListingTitle'], ({ marketplace: { world, now }, listing }) =>
    beginBranding(world, listing, new Date(now().getTime() - 3000)),
  );
  // Has to come before the waiting query below, which would otherwise give the title time to
  // appear.
  expect(screen.queryByLabelText('Title')).toBeNull();
  const title = await screen.findByLabelText('Title');
  expect(title.props.value).toMatch(/pool in /);
});

test('a text that is too short to be saved is there again the next time', async () => {
  const app = await open(['HostView', 'Onboarding_V2_ListingTitle']);
  const title = await field('Title');
  // Two letters between spaces. Continue is disabled, yet Save & exit still leaves the step, and
  // no save is sent.
  await act(async () => void fireEvent.changeText(title, ' Li '));
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press('Save & exit');
  await screen.findByText(/still a little short/);
  expect(app.routeName()).toBe('HostView');
  expect(app.sent('savePoolInfo')).toEqual([]);

  await app.goTo('HostView', 'Onboarding_V2_ListingTitle');
  // The text returns exactly as typed, spaces included, since it was never saved.
  expect((await field('Title')).props.value).toBe(' Li ');
});

// The same unsaved title is opened twice. It comes back while the listing's title is unchanged,
// and gives way once that has changed.
test('a title that was saved elsewhere since takes the place of an unsaved one', async () => {
  const app = await open(['HostView', 'Onboarding_V2_ListingTitle']);
  const title = await field('Title');
  await act(async () => void fireEvent.changeText(title, 'Where the lemons grow'));
  await app.goTo('HostView', 'Onboarding_V2_ListingTitle');
  expect((await field('Title')).props.value).toBe('Where the lemons grow');

  app.listing.title = 'Olive Grove Oasis';
  await app.goTo('HostView', 'Onboarding_V2_ListingTitle');
  expect((await field('Title')).props.value).toBe('Olive Grove Oasis');
});

// Without a newer text, the unsaved one must return; with one, the newer must win. The literal
// types from as const let the label form a route name and the part index the listing.
test.each([
  ['Title', 'title', undefined],
  ['Title', 'title', 'Olive Grove Oasis'],
  ['Description', 'description', 'Olive trees, and a pool between them.'],
] as const)(
  'after a first save, an unsaved text gives way to a newer one only (%s, %s: %s)',
  async (label, part, newer) => {
    const step = `Onboarding_V2_Listing${label}` as const;
    const app = await open(['HostView', step]);
    const text = await field(label);
    await act(async () => void fireEvent.changeText(text, 'Lemon trees, a hammock and you.'));
    await press('Continue');
    // Waits only until the step is left, because the title and the description lead on to
    // different steps.
    await waitFor(() => expect(app.routeName()).not.toBe(step));
    await act(async () => app.navigation.goBack());
    // Uses the field found before Continue: the step stays mounted beneath the next one, and going
    // back uncovers it.
    await act(async () => void fireEvent.changeText(text, 'Where the lemons grow, and the figs.'));

    if (newer) app.listing[part] = newer;
    await app.goTo('HostView', step);
    expect((await field(label)).props.value).toBe(newer ?? 'Where the lemons grow, and the figs.');
  },
);

test('what is written on during a save is there again the next time', async () => {
  const app = await open(['HostView', 'Onboarding_V2_ListingTitle']);
  const title = await field('Title');
  await act(async () => void fireEvent.changeText(title, 'Where the lemons'));
  // Holds the save open, so that the next change happens while it is under way. Clearing the fault
  // any earlier would let the save finish before the host writes on.
  app.marketplace.faults.stall({ operation: 'savePoolInfo' });
  await press('Save & exit');
  await act(async () => void fireEvent.changeText(title, 'Where the lemons grow'));
  app.marketplace.faults.clear();
  await waitFor(() => expect(app.routeName()).toBe('HostView'));
  // The listing gets the text as it was when the button was pressed. The longer one is kept as
  // unsaved and returns below.
  expect(app.listing.title).toBe('Where the lemons');

  await app.goTo('HostView', 'Onboarding_V2_ListingTitle');
  expect((await field('Title')).props.value).toBe('Where the lemons grow');
});

test('nothing can be saved over a text that did not load', async () => {
  // The listing already has a description, so there is something to lose if the step took the
  // failed load for an empty text.
  const app = await open(['HostView', 'Onboarding_V2_ListingDescription'], ({ marketplace, listing }) => {
    listing.description = 'Lemon trees, a hammock and you.';
    marketplace.faults.fail({ operation: 'getSavedTitleAndDescription', status: 503, times: 5 });
  });
  await screen.findByText('We could not load your description.');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();

  app.marketplace.faults.clear();
  await press('Try again');
  expect((await field('Description')).props.value).toBe('Lemon trees, a hammock and you.');
});

// Each case gives the route expected, the routes beneath the title step and the way back. The
// first passes over the assistant's step to the photos, and the second uses the device's back
// button. In the third, HostView isn't among the routes opened, so Back must lead there by itself.
test.each<[string, RouteName[], () => unknown]>([
  [
    'Onboarding_V2_AddPhotos',
    ['HostView', 'Onboarding_V2_AddPhotos', 'Onboarding_V2_VextaBranding'],
    () => press('Back'),
  ],
  [
    'Onboarding_V2_AddPhotos',
    ['HostView', 'Onboarding_V2_AddPhotos'],
    () => act(async () => void pressBackButton()),
  ],
  ['HostView', ['Onboarding_V2_VextaBranding'], () => press('Back')],
])('back from the title leads to %s, with %j beneath it', async (expected, beneath, goBack) => {
  const app = await open([...beneath, 'Onboarding_V2_ListingTitle']);
  // Waits until the step has loaded before going back.
  await field('Title');
  await goBack();
  expect(app.routeName()).toBe(expected);
});

test('where the assistant’s step can’t be completed by itself, Continue does it', async () => {
  const app = await open(['HostView', 'Onboarding_V2_VextaBranding'], ({ marketplace, listing }) => {
    listing.photos = [];
    marketplace.faults.fail({ operation: 'completeOnBoardingScreen', status: 503, times: 5 });
  });
  // No button has been pressed yet, so this message shows that the step tried to complete itself
  // and failed.
  await screen.findByText(/check your connection/);
  app.marketplace.faults.clear();
  await press('Continue');
  await waitFor(() => expect(app.routeName()).toBe('Onboarding_V2_ListingTitle'));
});
