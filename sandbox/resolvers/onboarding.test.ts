/*
 * Takes a draft listing of the demo host through onboarding by way of the API, in both generations
 * of the screens, until it goes live, is refused or waits for its day. Every test starts with
 * setUp, which makes a marketplace of its own and returns helpers bound to one listing and one
 * session. The tests also change the listing record directly, to bring about states that would
 * take many calls. Time comes from the shared variable now, so a test moves the clock by assigning
 * to it.
 */
import { type Listing, ListingStatus, type ListingType } from '../data/Listing';
import { demoUser, listingsOfHost } from '../data/lookups';
import { MINUTE, shifted } from '../data/time';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { describeBranding } from '../onboarding/branding';
import { saveBasePrice, saveTiers } from '../pricing/savePrices';
import { suggestTiers } from '../pricing/suggestPrices';

const LIST = 'listingOnboardingScreens { isCompleted onboardingScreen { name order } }';
/**
 * The alias gives the query and the mutation the same shape of answer, so send can read either of
 * them.
 */
const LOOK = `query ($input: GetListingOnboardingScreensInput!) { answer: listingOnboardingScreens(input: $input) { ${LIST} } }`;
const COMPLETE = `mutation ($input: CompleteOnboardingScreenInput!) {
  answer: completeOnboardingScreen(input: $input) {
    ... on CompleteOnboardingScreenResponse { ${LIST} }
    ... on BaseError { message }
  }
}`;
const SCORES = `query ($input: GetListingPhotoScoresInput!) {
  answer: listingPhotoScores(input: $input) {
    ... on GetListingPhotoScoresResponse { photos { id state scoreStatus } }
    ... on ListingNotFoundError { message }
  }
}`;
const START =
  'mutation ($input: SetStartDateInput!) { setStartDate(input: $input) { ... on SetStartDateResponse { result { succeeded } } } }';

/**
 * Asks for the two optional screens too, which the first generation shows on request.
 */
const ALL_STEPS = { requestAvailabilityScreen: true, requestVerificationScreen: true };

type Steps = { isCompleted: boolean; onboardingScreen: { name: string; order: number } }[];
type Answer = { answer: { listingOnboardingScreens?: Steps; message?: string } };

/**
 * The marketplace reads this through a closure, so a new value counts at once. It is set back
 * before each test.
 */
let now: Date;
beforeEach(() => {
  now = new Date('2031-06-02T17:00:00Z');
});

/** The demo host's pool, as if they had got as far as the percentage says. */
function setUp(percent: number, options: object = { onboardingV2: true }) {
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const [listing] = listingsOfHost(world, demoUser(world, 'host').id);
  if (!listing) throw new Error('The demo host has no listing.');
  // Written straight to the record, so a test can begin in the middle without completing the steps
  // before it.
  Object.assign(listing, { status: ListingStatus.Waitlisted, onboardingPercent: percent });
  const token = marketplace.signIn('host');

  async function send(query: string, input: object = {}, session = token) {
    // The later spreads win, so the input of a single call can override the options of the setup.
    const variables = { input: { listingId: listing?.id, ...options, ...input } };
    const { data, error } = await ask<Answer>(marketplace, query, { token: session, variables });
    const steps = data?.answer.listingOnboardingScreens ?? [];
    // The first open step in the order of the answer, or undefined once all are done.
    const next = steps.find(({ isCompleted }) => !isCompleted)?.onboardingScreen;
    // A refusal can come as a member of the answer's union or as an error of the whole call. Both
    // end up in message, so a test needn't know which.
    return { steps, next: next?.name, message: data?.answer.message ?? error };
  }
  const complete = (onboardingScreenName: string, session?: string) =>
    send(COMPLETE, { onboardingScreenName }, session);
  async function openOn(startDate: string) {
    const variables = { input: { listingId: listing?.id, startDate } };
    expect((await ask(marketplace, START, { token, variables })).error).toBeUndefined();
  }
  const status = () => {
    // Lets the marketplace catch up with the clock first. Without it, a status that depends on the
    // time could be the one from before now was changed.
    marketplace.settle();
    return listing.status;
  };
  return { marketplace, listing, token, send, complete, openOn, status };
}

test.each([
  ['the first', {}, 'Location', 'StartDate'],
  ['the second', { onboardingV2: true }, 'V2_ListingSubType', 'V2_YouAreLive'],
])(
  'whoever does one open step after the other goes live, in %s generation',
  async (_name, options, first, last) => {
    const { listing, send, complete } = setUp(0, options);
    const { steps, next } = await send(LOOK);
    // The order has to run from 1 without gaps or repeats, in the sequence in which the steps are
    // listed.
    expect(steps.map(({ onboardingScreen }) => onboardingScreen.order)).toEqual(
      steps.map((_, index) => index + 1),
    );
    expect([next, steps.at(-1)?.onboardingScreen.name]).toEqual([first, last]);

    // The app opens what follows an intro without completing the intro.
    let step = next;
    // The count stops the loop if a step stays open after it was completed. The test then fails on
    // the leftover step instead of running on.
    for (let count = 0; step && count < steps.length; count += 1) {
      const isIntro = ['V2_SpaceShowcaseIntro', 'V2_BookingSetupIntro'].includes(step);
      const index = steps.findIndex(({ onboardingScreen }) => onboardingScreen.name === step);
      // For an intro, the step after it is completed in its place, and the walk goes on only if
      // the intro then counts as done too.
      const done = isIntro ? steps[index + 1]?.onboardingScreen.name : step;
      const answer = await complete(done ?? '');
      expect(answer.message).toBeUndefined();
      step = answer.next;
    }
    expect(step).toBeUndefined();
    expect(listing).toMatchObject({ status: ListingStatus.Live, onboardingPercent: 100 });
  },
);

test('a draft that is no pool is not asked for the kind of pool', async () => {
  const { listing, send } = setUp(0);
  listing.type = 'home';
  // The question about the kind of pool counts as done here, so the first open step is the one
  // behind it.
  expect((await send(LOOK)).next).toBe('V2_BasicsIntro');
});

test('a draft goes on where its host has left it, and is not published early', async () => {
  const { marketplace, listing, send, complete } = setUp(20);
  // The percentage alone decides where the host goes on: 20 leads to the special features, and
  // completing those makes it 22.
  expect((await send(LOOK)).next).toBe('V2_SpecialFeatures');

  expect((await complete('V2_SpecialFeatures')).next).toBe('V2_RestroomAccess');
  expect(listing.onboardingPercent).toBe(22);
  // Three refusals follow: a step with open ones before it, a name that no step has, and a guest
  // who doesn't own the listing. The last expectation shows that none of them moved the draft.
  expect((await complete('V2_ReadyToGoLive')).message).toMatch(/still a step/);
  expect((await complete('V2_Sauna')).message).toMatch(/find this step/);
  expect((await complete('V2_RestroomAccess', marketplace.signIn('guest'))).message).toMatch(/among yours/);
  expect(listing).toMatchObject({ status: ListingStatus.Waitlisted, onboardingPercent: 22 });
});

// Either change makes the saved prices out of date, one through the base price and the other
// through the number of guests.
test.each<[string, change: (listing: Listing) => void]>([
  ['another base price', (listing) => saveBasePrice(listing, 95)],
  ['more guests', (listing) => void Object.assign(listing, { maxGuests: 45 })],
])(
  'with %s, a draft goes live only once its host has saved a price for every size of party',
  async (_name, change) => {
    const generations = [
      { count: 'V2_GuestCapacity', prices: 'V2_FullPriceList', last: 'V2_ReadyToGoLive', options: undefined },
      { count: 'GuestCount', prices: 'Price', last: 'StartDate', options: ALL_STEPS },
    ];
    for (const { count, prices, last, options } of generations) {
      const { listing, complete } = setUp(96, options);
      change(listing);
      expect((await complete(count)).next).toBe(prices);
      // Completing the price screen doesn't close it as long as no prices have been saved, so it
      // comes up again as the next one.
      expect((await complete(prices)).next).toBe(prices);
      expect((await complete(last)).message).toMatch(/still a step/);
      expect(listing.status).toBe(ListingStatus.Waitlisted);

      // Takes over the suggested prices unchanged, in the shape that saveTiers reads. Saving them
      // is enough, with no need to differ from the suggestion.
      const tiers = suggestTiers(listing).map(({ id, hourly }) => ({
        price_tier_id: id,
        hourly_price: hourly,
      }));
      saveTiers(listing, tiers);
      expect((await complete(last)).message).toBeUndefined();
      expect(listing.status).toBe(ListingStatus.Live);
    }
  },
);

const LATER = ['V2_ListingTitle', 'V2_ListingDescription', 'V2_GuestDemographics'];

test('a draft that becomes another kind of space is asked about that, and keeps nothing of the former', async () => {
  const { marketplace, token, listing, send, complete } = setUp(96);
  const turnInto = (type: ListingType) =>
    ask(
      marketplace,
      `mutation { saveListingType(data: { pool_id: ${listing.id}, listing_type: ${type} }) { status } }`,
      { token },
    );
  // Names the open steps and leaves out the closing ones, such as V2_ReadyToGoLive and StartDate,
  // which stay open in a draft whatever its kind.
  const openSteps = async (options?: object) =>
    (await send(LOOK, options)).steps.flatMap(({ isCompleted, onboardingScreen: { name } }) =>
      isCompleted || /Live|StartDate/.test(name) ? [] : name,
    );
  const offers = () => listing.amenities.map(({ amenity }) => amenity.name);
  const { details } = listing;
  // Fills in texts word for word from the suggestions, so the test can tell them from words of the
  // host's own.
  function takeSuggestions() {
    const { titles, descriptions } = describeBranding(marketplace.world, listing, now);
    Object.assign(listing, { title: titles.at(-1)?.value, description: descriptions.at(-1)?.value });
  }

  // Choosing the kind it already has is no change, so nothing opens again and the details stay.
  await turnInto('pool');
  expect([await openSteps(), listing.details]).toEqual([[], details]);
  expect(offers()).toEqual(expect.arrayContaining(['Pool toys', 'Lounge chairs']));

  takeSuggestions();
  // Now the title is a suggestion and the description is the host's own. The change of kind clears
  // the first and keeps the second.
  listing.description = 'Lemon trees, a hammock and you.';
  listing.rules.pets = 'NotInSpace';
  await turnInto('pickleball');
  expect(await openSteps()).toEqual(['V2_Basics', 'V2_SpecialFeatures', ...LATER]);
  // The same draft in the words of the first generation, where fewer screens cover what has to be
  // asked again.
  expect(await openSteps({ ...ALL_STEPS, onboardingV2: false })).toEqual(['Details', 'Title']);
  expect(listing).toMatchObject({ title: '', description: 'Lemon trees, a hammock and you.' });
  expect(listing.rules.pets).toBe('InSpace');
  // Details and amenities that belong to a pool go, while an amenity that suits both kinds, such
  // as Wi-Fi, stays.
  expect(listing.details).toEqual({});
  expect(offers()).not.toContain('Pool toys');
  expect(offers()).toContain('Wi-Fi');

  await complete('V2_Basics');
  takeSuggestions();
  // The other way round this time: the title is the host's own and the description a suggestion,
  // so the description is cleared.
  listing.title = 'Where the lemons grow';
  await turnInto('pool');
  // V2_Basics is open again although it was completed for the kind before, and the kind of pool
  // has to be asked once more.
  expect(await openSteps()).toEqual(['V2_ListingSubType', 'V2_Basics', 'V2_SpecialFeatures', ...LATER]);
  expect(listing).toMatchObject({ title: 'Where the lemons grow', description: '' });
  // Nobody has said yet that they may swim.
  expect(listing.rules.pets).toBe('NotInSpace');
});

test('a step counts as done whichever generation the app shows', async () => {
  const { send, complete } = setUp(20, {});
  // The setup names no generation, yet a step of the second can be completed, and the next look
  // sees it as done.
  expect((await complete('V2_SpecialFeatures')).message).toBeUndefined();
  expect((await send(LOOK, { onboardingV2: true })).next).toBe('V2_RestroomAccess');
});

test('a listing opens on the day that its host has chosen, or at once if they change their mind', async () => {
  const { complete, openOn, status } = setUp(90, {});
  const later = '2031-06-10T07:00:00Z';
  // Choosing the day comes before the last step. That step then leaves the listing paused instead
  // of live.
  await openOn(later);
  expect((await complete('StartDate')).message).toBeUndefined();
  expect(status()).toBe(ListingStatus.Paused);
  // Today as the start day ends the pause at once.
  await openOn(now.toISOString());
  expect(status()).toBe(ListingStatus.Live);

  await openOn(later);
  expect(status()).toBe(ListingStatus.Paused);
  // The clock stands exactly at the opening instant, which is enough for the listing to go live.
  now = new Date(later);
  expect(status()).toBe(ListingStatus.Live);
});

test('the second generation publishes at once, though the first had a later day', async () => {
  const { complete, openOn, status } = setUp(96);
  // The later day is stored, but the closing step of the second generation doesn't wait for it.
  await openOn('2031-06-10T07:00:00Z');
  expect((await complete('V2_ReadyToGoLive')).message).toBeUndefined();
  expect(status()).toBe(ListingStatus.Live);
});

test('nobody goes live with too few photos', async () => {
  const { listing, complete } = setUp(96);
  // Four photos are one short of the minimum of five, hence "1 more photo" in the message.
  listing.photos = listing.photos.slice(0, 4);
  expect((await complete('V2_ReadyToGoLive')).message).toBe('Please add 1 more photo before you go live.');
  expect(listing.status).toBe(ListingStatus.Waitlisted);
});

test('the assistant takes a few seconds to look at a new photo', async () => {
  const { marketplace, listing, token } = setUp(50);
  const states = async () => {
    const { data } = await ask<{ answer: { photos: { state: string; scoreStatus?: string }[] } }>(
      marketplace,
      SCORES,
      { token, variables: { input: { listingId: listing.id } } },
    );
    // A photo counts as looked at only with a finished state and a score status together.
    return data?.answer.photos.map(({ state, scoreStatus }) => state === 'COMPLETED' && !!scoreStatus);
  };
  // Makes one true fewer than there are photos. The photo still being looked at comes last in the
  // answer, so its place is filled in separately.
  const others = listing.photos.slice(1).map(() => true);
  expect(await states()).toEqual([...others, false]);
  now = shifted(now, MINUTE);
  expect(await states()).toEqual([...others, true]);
});
