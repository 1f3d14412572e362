/*
 * Tests the host's first steps after going live and the wake-up checklist that follows them, all
 * through GraphQL. setUp returns a new marketplace with the demo host's hot tub, which still has
 * open steps, and pool, which has none, along with helpers that send queries as that host. The
 * tests finish steps, take a space live and try the same requests as another user. Some change
 * listing objects in the world directly, and the next query sees the change.
 */
import { ListingStatus } from '../data/Listing';
import { demoUser, listingsOfHost } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

/**
 * The queries below rename their result to "answer", so one Answer type and one send helper serve
 * them all.
 */
const STEPS = 'listingPostOnboardingSteps { isCompleted postOnboardingStep { name title isDisplayed } }';
const LOOK = `query ($input: GetListingPostOnboardingStepsInput!) { answer: listingPostOnboardingSteps(input: $input) {
  ... on GetListingPostOnboardingStepsResponse { ${STEPS} }
  ... on ListingNotFoundError { message }
} }`;
const COMPLETE = `mutation ($input: CompleteListingPostOnboardingStepInput!) {
  answer: completeListingPostOnboardingStep(input: $input) {
    ... on CompleteListingPostOnboardingStepResponse { ${STEPS} }
    ... on ListingNotFoundError { message }
  }
}`;
const CHECKLIST = 'listingTitle items { name isCompleted }';
const WAKE_UP = `query ($input: ListingWakeupChecklistInput!) { answer: listingWakeupChecklist(input: $input) {
  ... on WakeupChecklistResults { checklist { ... on WakeupChecklist { ${CHECKLIST} } ... on PostOnboardingCompletedError { listingId } } }
  ... on BaseError { message }
} }`;
const REVIEW = `mutation ($input: UpdateListingWakeupChecklistInput!) { answer: updateListingWakeupChecklist(input: $input) {
  ... on WakeupChecklist { ${CHECKLIST} }
  ... on ListingNotFoundError { message }
} }`;
const STATUS = `{
  meQuery { incomplete_post_onboarding_step_listing_ids }
  myPoolsQuery { id are_post_onboarding_steps_completed }
}`;

type Checklist = {
  listingTitle?: string;
  listingId?: string;
  items?: { name: string; isCompleted: boolean }[];
};
/**
 * Merges the fields of the possible results into one loose shape; which are filled depends on the
 * query and on whether it succeeded.
 */
type Answer = {
  answer: Checklist & {
    message?: string;
    checklist?: Checklist[];
    listingPostOnboardingSteps?: {
      isCompleted: boolean;
      postOnboardingStep: { name: string; title: string; isDisplayed: boolean };
    }[];
  };
};

function setUp() {
  const marketplace = createMarketplace();
  const { world } = marketplace;
  const listings = listingsOfHost(world, demoUser(world, 'host').id);
  const hotTub = listings.find(({ type }) => type === 'nivlo');
  const pool = listings.find(({ type }) => type === 'pool');
  // Stops early with a clear message if the demo data changes, and narrows both listings to
  // defined values for the tests.
  if (!hotTub || !pool) throw new Error('The demo host has no such listings.');
  const token = marketplace.signIn('host');

  async function send(query: string, input: object, session = token) {
    // Input without listingIds is aimed at the hot tub unless it names a listingId, which wins
    // because it is spread last.
    const variables = { input: 'listingIds' in input ? input : { listingId: hotTub?.id, ...input } };
    const { data, error } = await ask<Answer>(marketplace, query, { token: session, variables });
    // A refusal can arrive as a typed answer with a message or as a top-level GraphQL error. Both
    // end up in message, so tests can check them alike.
    return { ...data?.answer, message: data?.answer.message ?? error };
  }
  async function openSteps(input = {}) {
    // An answer without steps, such as an error, also reads as an empty list, so an empty result
    // alone does not prove that the steps are done.
    const { listingPostOnboardingSteps: steps = [] } = await send(LOOK, input);
    return steps.filter(({ isCompleted }) => !isCompleted).map(({ postOnboardingStep: { name } }) => name);
  }
  /** The listings that wait for their host, as each of the two places says. */
  async function waiting() {
    const { data } = await ask<{
      meQuery: { incomplete_post_onboarding_step_listing_ids: number[] };
      myPoolsQuery: { id: string; are_post_onboarding_steps_completed: boolean }[];
    }>(marketplace, STATUS, { token });
    const unfinished = data?.myPoolsQuery.filter((each) => !each.are_post_onboarding_steps_completed) ?? [];
    // Compares the two sources in order as well as content. The pool ids arrive as strings and are
    // converted to match the numbers in meQuery.
    expect(unfinished.map(({ id }) => Number(id))).toEqual(
      data?.meQuery.incomplete_post_onboarding_step_listing_ids,
    );
    return unfinished.map(({ id }) => Number(id));
  }
  return { marketplace, hotTub, pool, send, openSteps, waiting };
}

test('a listing waits for its host until each step is done, by a word or by what the listing shows', async () => {
  const { hotTub, send, openSteps, waiting } = setUp();
  expect(await waiting()).toEqual([hotTub.id]);
  const open = await openSteps();
  expect(open).toEqual(['Photos', 'Availability', 'GuestRules', 'Videos', 'Calendar']);

  const [photo] = hotTub.photos;
  // Eight copies of the first photo, each with its own index, complete the Photos step without a
  // call to the completion mutation.
  if (photo) hotTub.photos = Array.from({ length: 8 }, (_, index) => ({ ...photo, index }));
  expect(await openSteps()).toEqual(open.slice(1));

  // Photos is left out because the listing itself now shows it as done; the other steps are marked
  // one by one.
  for (const postOnboardingStepName of open.slice(1)) await send(COMPLETE, { postOnboardingStepName });
  expect(await waiting()).toEqual([]);
  // An unknown step name is refused outside the typed answer, so this message comes from the
  // GraphQL error.
  expect((await send(COMPLETE, { postOnboardingStepName: 'Sauna' })).message).toMatch(/find this step/);
});

test('there is a checklist only once the steps are done', async () => {
  const { hotTub, pool, send } = setUp();
  // Answers keep the order of the ids: the pool's checklist comes first, then the hot tub's error
  // entry, which doesn't spoil the rest.
  const { checklist } = await send(WAKE_UP, { listingIds: [pool.id, hotTub.id] });
  expect(checklist?.[0]?.items?.filter(({ isCompleted }) => isCompleted)).toHaveLength(2);
  expect(checklist?.[1]).toEqual({ listingId: `${hotTub.id}` });
  // No listingId is given, so this goes to the hot tub, whose steps are still open.
  expect((await send(REVIEW, { items: [{ name: 'ReviewCalendar', isCompleted: true }] })).message).toMatch(
    /first steps to do/,
  );

  const { items } = await send(REVIEW, {
    listingId: pool.id,
    items: [
      { name: 'ReviewCalendar', isCompleted: true },
      { name: 'ReviewNotificationSetting', isCompleted: false },
    ],
  });
  // Items left out of the update keep their state, which is why ReviewGeneralAvailabilitySettings
  // is still completed.
  expect(items?.filter(({ isCompleted }) => isCompleted).map(({ name }) => name)).toEqual([
    'ReviewCalendar',
    'ReviewGeneralAvailabilitySettings',
  ]);
});

test('a space that has just gone live starts with its steps, in words for its kind', async () => {
  const { marketplace, pool, send, openSteps, waiting } = setUp();
  expect(await openSteps({ listingId: pool.id })).toEqual([]);
  // Puts the pool back to just before going live, so that completing the last onboarding screen
  // brings it to Live through the real mutation.
  Object.assign(pool, { status: ListingStatus.Waitlisted, onboardingPercent: 97 });
  const { error } = await ask(
    marketplace,
    `mutation ($input: CompleteOnboardingScreenInput!) { completeOnboardingScreen(input: $input) { __typename } }`,
    {
      token: marketplace.signIn('host'),
      variables: {
        input: { listingId: pool.id, onboardingScreenName: 'V2_ReadyToGoLive', onboardingV2: true },
      },
    },
  );
  expect([error, pool.status]).toEqual([undefined, ListingStatus.Live]);

  expect(await waiting()).toContain(pool.id);
  const open = await openSteps({ listingId: pool.id });
  expect(open).toEqual(expect.arrayContaining(['StarterKit', 'Calendar']));
  // The onboarding has asked for these.
  expect(open.filter((name) => ['Availability', 'GuestRules'].includes(name))).toEqual([]);
  const { listingPostOnboardingSteps: steps } = await send(LOOK, { listingId: pool.id });
  // Calendar comes last. Its title is worded for a pool, and it is marked as not displayed
  // although it still counts as an open step.
  expect(steps?.at(-1)?.postOnboardingStep).toEqual({
    name: 'Calendar',
    title: 'Your pool is all set!',
    isDisplayed: false,
  });
});

// Each row holds a label, a query and its input. WAKE_UP brings its own listingIds, while the
// others fall back to the host's hot tub.
test.each([
  ['steps', LOOK, {}],
  ['completion', COMPLETE, { postOnboardingStepName: 'Photos' }],
  ['checklist', REVIEW, { items: [{ name: 'ReviewCalendar', isCompleted: true }] }],
  ['checklists', WAKE_UP, { listingIds: [1] }],
])('nobody else reads or changes it: %s', async (_name, query, input) => {
  const { marketplace, send, openSteps } = setUp();
  // The host's open steps are read before and after, to show that the refused requests, two of
  // them mutations, changed nothing.
  const before = await openSteps();
  const answer = await send(query, input, marketplace.signIn('guest'));
  // The guest is signed in but doesn't own the listing, so the answer holds the message and no
  // listing data.
  expect(answer).toEqual({ message: "We couldn't find this listing among yours." });
  expect((await send(query, input, '')).message).toMatch(/Unauthenticated/);
  expect(await openSteps()).toEqual(before);
});
