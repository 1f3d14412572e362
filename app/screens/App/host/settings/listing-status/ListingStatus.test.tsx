/*
 * Tests the listing status screen against a sandbox marketplace, mostly by pressing buttons and
 * then comparing three things: the text on screen, the listing as the sandbox holds it, and the
 * requests that were sent. Most tests open the screen alone with a prepared listing; those that
 * move between screens start it in a navigator with the unlisting and off season pages. Faults are
 * injected to refuse a request or lose its answer, which shows whether the screen tells the host
 * the truth afterwards.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderEditor } from '@testing/renderEditor';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { pusherConnection } from '@/core/realtime/pusherConnection';
import { ListingStatus as Status } from '@/domain/listings/ListingStatus';
import { GoOffSeason } from '@/screens/App/host/settings/off-season/GoOffSeason';
import { UnlistListing } from '@/screens/App/host/settings/unlist/UnlistListing';
import type { Listing } from '../../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../../../sandbox/marketplace';
import { ListingStatus } from './ListingStatus';

// Microtasks and nextTick stay real, so that promise-based work can go on while the timers are
// faked.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator<RootStackParamList>();

/**
 * The preparation can change the listing and set faults before the first load, which one test uses
 * to make that load fail.
 */
const openStatus = (prepare?: (listing: Listing, marketplace: Marketplace) => void) =>
  renderEditor('ListingStatus', ListingStatus, { prepare });

async function press(name: RegExp | string, role: 'button' | 'radio' = 'button') {
  // The last match is taken because a sheet may repeat the name of a button beneath it.
  // getAllByRole throws if nothing matches, so the fallback to the root merely satisfies the
  // types.
  fireEvent.press(screen.getAllByRole(role, { name }).at(-1) ?? screen.root);
  await settleSheets();
  await settleSheets();
}

/**
 * Lists the statuses on offer in screen order, cut down to their titles. The pattern is anchored
 * at the start, so "Exit stealth mode" is not counted. The query throws if there are no buttons at
 * all, so an empty list means that there were others, such as "Try again".
 */
const offered = () =>
  screen
    .getAllByRole('button')
    .map((button) => /^(Active|Offseason|Stealth mode|Unlist my \w+)/.exec(nameOf(button))?.[0])
    .filter(Boolean);

/**
 * Joins the plain strings inside a button. Comparing the type with "Text" picks the host elements
 * and skips the components around them, which would otherwise repeat the same words.
 */
const nameOf = (button: ReturnType<typeof screen.getByRole>) =>
  button
    .findAll(({ type, props }) => `${type}` === 'Text' && typeof props.children === 'string')
    .map(({ props }) => props.children)
    .join(' ');

/**
 * The request does reach the sandbox and takes effect there; what fails is the way back, with the
 * TypeError that fetch throws when the network breaks. It applies to the very next request, so it
 * has to be called right before the press that is meant to suffer.
 */
function loseNextAnswer(fetch: Awaited<ReturnType<typeof openStatus>>['fetch']) {
  const answer = fetch.getMockImplementation();
  fetch.mockImplementationOnce(async (...request) => {
    await answer?.(...request);
    throw new TypeError('The answer was lost');
  });
}

const OFF_SEASON = { from: '2031-10-01', to: '2032-04-01' };

// The columns are the status, the stealth flag, the expected text and the options in their order.
// Listings that are waiting or rejected can do nothing but unlist, and an unlisted one can do
// nothing but become active.
test.each([
  [Status.Live, false, /^Your pool is live/, ['Offseason', 'Stealth mode', 'Unlist my pool']],
  [Status.CommercialLive, true, /^Your pool is live/, ['Offseason', 'Unlist my pool']],
  [
    Status.Paused,
    false,
    /scheduled to go live Thu, Apr 1, 2032\. Don't/,
    ['Active', 'Stealth mode', 'Unlist my pool'],
  ],
  [Status.Deactivated, true, 'Your pool has been removed from Lagunex', ['Active']],
  [0, false, /^Your pool is waiting for its inspection/, ['Unlist my pool']],
  [Status.AwaitingApproval, false, /^Your pool is waiting for approval/, ['Unlist my pool']],
  [Status.CommercialWaitlisted, false, /^Your pool is waiting for approval/, ['Unlist my pool']],
  [Status.Rejected, false, /^Your pool was not approved/, ['Unlist my pool']],
])('a listing of status %i, in stealth mode: %s', async (status, stealth, text, options) => {
  await openStatus((listing) => {
    Object.assign(listing, { status, stealth });
    // The other rows get no pause, so no planned season adds a notice to them.
    listing.availability.pause = status === Status.Paused ? OFF_SEASON : null;
  });
  await screen.findByText(text);
  expect(offered()).toEqual(options);
  // An unlisted listing may still carry the stealth flag, as its row does, but the notice must not
  // appear, since the listing is gone from the site anyway.
  const isHidden = stealth && status !== Status.Deactivated;
  expect(screen.queryAllByText("You're in stealth mode")).toHaveLength(isHidden ? 1 : 0);
});

test.each([
  ['Australia/Sydney', '2031-07-09T14:00:00Z'],
  ['America/Los_Angeles', '2031-07-10T07:00:00Z'],
])('a new listing in %s opens on the day of its clocks, also after a look at the dates', async (...place) => {
  // Both instants are midnight on July 10 by local clocks: Sydney is ten hours ahead of UTC in
  // July, so it is still 14:00 on the 9th there, and Los Angeles is seven behind, so it is 07:00
  // on the 10th.
  const [timeZone, opening] = place;
  const pause = { from: '2020-01-01', to: '2031-07-10', opensAt: new Date(opening) };
  const { listing } = await openStatus((pool) => {
    Object.assign(pool, { timeZone, status: Status.Paused });
    pool.availability.pause = pause;
  });
  await screen.findByText('Your pool will not be bookable until Thu, Jul 10, 2031.');
  await settleSheets();
  // The dates are confirmed without being touched. A mistake in converting zones would move the
  // opening by a day here, and the last check would find a different pause.
  await press('Change date');
  await press('Update pause length');
  await screen.findByText('Listing status successfully saved');
  screen.getByText('Your pool will not be bookable until Thu, Jul 10, 2031.');
  expect(listing).toMatchObject({ status: Status.Paused, availability: { pause } });
});

test('a host who would unlist a paused pool for the winter is offered its dates, and not to open it', async () => {
  const { sent, routeName } = await openStatus((pool) => {
    pool.status = Status.Paused;
    pool.availability.pause = OFF_SEASON;
  });
  await screen.findByText('Current');
  await press('Unlist my pool');
  await press("I'm going off season for the winter", 'radio');
  await press('Next');
  await press('Off season mode');
  // The button names the end of the existing pause, which shows that the host is offered their own
  // dates instead of an empty calendar.
  expect(screen.getByRole('button', { name: 'To April 1, 2032' })).toBeEnabled();
  // The offer opens on the same route, and up to here no change has been sent.
  expect([routeName(), sent('setGeneralListingAvailability')]).toEqual(['ListingStatus', []]);
});

test('a host calls off an off season, and a refusal changes nothing', async () => {
  const { listing, marketplace, sent } = await openStatus(({ availability }) => {
    availability.pause = OFF_SEASON;
  });
  await screen.findByText(/from Wed, Oct 1, 2031 to Thu, Apr 1, 2032$/);

  // Fails once, so the first press is refused and the second goes through.
  marketplace.faults.fail({
    operation: 'setGeneralListingAvailability',
    times: 1,
    message: 'Not on a Sunday.',
  });
  await press('Cancel scheduled status change');
  await screen.findByText('Not on a Sunday.');
  // The notice must survive the refusal, as the season is still planned.
  screen.getByText(/^Your listing is scheduled/);

  await press('Cancel scheduled status change');
  await screen.findByText('Listing status successfully saved');
  expect(screen.queryByText(/^Your listing is scheduled/)).toBeNull();
  expect(listing).toMatchObject({ status: Status.Live, availability: { pause: null } });
  // The refused request counts too, so this proves one request per press.
  expect(sent('setGeneralListingAvailability')).toHaveLength(2);
});

test('a pool opens before the day its host had named, though the answer is lost, and its winter stays planned', async () => {
  // The listing has two closed periods: until its opening day in July, and the winter after it.
  // Calling off the first must leave the second alone.
  const { listing, marketplace } = await openStatus(({ availability }) => {
    Object.assign(availability, { startsOn: '2031-07-10', pause: OFF_SEASON });
  });
  await screen.findByText(/ to Thu, Jul 10, 2031$/);
  // The change arrives but its answer doesn't, so the success message that follows can't rest on
  // that answer.
  marketplace.faults.lose({ operation: 'setGeneralListingAvailability', hangUp: true });
  await press('Cancel scheduled status change');
  await screen.findByText('Listing status successfully saved');
  // Once the opening day is gone, the notice moves on to the winter.
  screen.getByText(/from Wed, Oct 1, 2031 to Thu, Apr 1, 2032$/);
  expect(listing.availability).toMatchObject({ startsOn: undefined, pause: OFF_SEASON });
});

test('whoever cannot be told whether they opened sees how the pool stands before they can press again', async () => {
  const { listing, marketplace } = await openStatus(({ availability }) => {
    Object.assign(availability, { startsOn: '2031-07-10', pause: OFF_SEASON });
  });
  await screen.findByText(/ to Thu, Jul 10, 2031$/);
  marketplace.faults.lose({ operation: 'setGeneralListingAvailability', hangUp: true });
  // Set after the first load, so it concerns the readings that follow the press: one gets through
  // and the next fails. The screen then can't know the outcome and must say so instead of showing
  // the old status.
  marketplace.faults.fail({ operation: 'getListingDetailsForListingStatus', skip: 1, times: 1 });
  await press('Cancel scheduled status change');
  await screen.findByText("We couldn't load the status of your listing.");
  expect(offered()).toEqual([]);
  // Reading again reveals that the opening day was dropped after all, with the winter still
  // planned.
  await press('Try again');
  await screen.findByText(/from Wed, Oct 1, 2031 to Thu, Apr 1, 2032$/);
  expect(listing.availability.pause).toEqual(OFF_SEASON);
});

// It was named for the very day on which the winter will end.
test('an opening day that has come since is no winter to call off', async () => {
  const { listing, sent } = await openStatus(({ availability }) => {
    // Both periods end on the same day, so the end date alone can't tell them apart. The start in
    // the notice can, which is why the next check looks for October 1.
    Object.assign(availability, { startsOn: OFF_SEASON.to, pause: OFF_SEASON });
  });
  const cancel = 'Cancel scheduled status change';
  await screen.findByRole('button', { name: cancel });
  expect(screen.queryByText(/from Wed, Oct 1, 2031/)).toBeNull();
  // Changes the sandbox behind the open page, which still shows the old notice. Pressing its
  // button now would call off the winter if the page trusted what it shows.
  listing.availability.startsOn = undefined;
  await press(cancel);
  await screen.findByText('Your listing has changed. Please check its status again.');
  screen.getByText(/from Wed, Oct 1, 2031 to Thu, Apr 1, 2032$/);
  expect(sent('setGeneralListingAvailability')).toEqual([]);
});

test('a page that was left open hears that the space is unlisted by now, and does not offer to open it', async () => {
  const { listing } = await openStatus(({ availability }) => {
    availability.pause = OFF_SEASON;
  });
  await screen.findByRole('button', { name: 'Cancel scheduled status change' });
  // The listing changes without any action on the page, so the page can learn of it only by
  // reading again.
  listing.status = Status.Deactivated;
  // The connection comes up, drops and comes up again. The second pass imitates a reconnection,
  // the moment at which the page has to catch up on what it missed.
  act(() => {
    for (const state of ['CONNECTING', 'CONNECTED', 'CONNECTING', 'CONNECTED'] as const)
      pusherConnection.handleConnectionStateChange(state);
  });
  await screen.findByText('Your pool has been removed from Lagunex');
  expect(screen.queryByRole('button', { name: 'Cancel scheduled status change' })).toBeNull();
});

test('what did not load is no status, neither at first nor after a change that is saved', async () => {
  const fault = { operation: 'getListingDetailsForListingStatus', times: 1 };
  const { listing, marketplace } = await openStatus((pool, { faults }) => {
    pool.status = Status.Deactivated;
    faults.fail(fault);
  });
  await screen.findByText("We couldn't load the status of your listing.");
  expect(offered()).toEqual([]);
  await press('Try again');
  await screen.findByText('Your pool has been removed from Lagunex');

  // The skipped reading and the failing one both come after the press. The change itself isn't
  // touched by the fault, which the check of the listing's status confirms.
  marketplace.faults.fail({ ...fault, skip: 1 });
  await press(/^Active/);
  await screen.findByText(/^Your change is saved, but/);
  expect(offered()).toEqual([]);
  expect(listing.status).toBe(Status.Live);
  await press('Try again');
  await screen.findByText(/^Your pool is live/);
});

test('a status that the server leaves out is not shown as unlisted', async () => {
  const { client, listing } = await openStatus();
  await screen.findByText(/^Your pool is live/);
  // Clears the status in the client's cache instead of the sandbox, to imitate an answer without
  // that field. The screen must treat this as a failed load, not as an unlisted space.
  const id = client.cache.identify({ __typename: 'MyPool', id: `${listing.id}` });
  act(() => void client.cache.modify({ id, fields: { status: () => null } }));
  await screen.findByText("We couldn't load the status of your listing.");
  expect(offered()).toEqual([]);
});

/** The status of the demo host's court, with the screens that it leads to. */
async function openCourt() {
  // The real unlisting and off season screens are registered under their route names, so buttons
  // that navigate there work as in the app.
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="ListingStatus" component={ListingStatus} initialParams={{ listingId: '2' }} />
      <Stack.Screen name="UnlistListing" component={UnlistListing} />
      <Stack.Screen name="GoOffseason" component={GoOffSeason} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  await screen.findByText('Current');
  return app;
}

test('whoever unlists because of their neighbors is offered stealth mode, unless they are in it', async () => {
  await openCourt();
  // Used twice, as the same reason has to lead to different screens: first to the offer of stealth
  // mode, then, once the listing is in it, straight to the question whether to unlist.
  const complain = async () => {
    await press('Unlist my court');
    await press('Neighbor / HOA complaints', 'radio');
    await press('Next');
  };
  await complain();
  await press('Go stealth');
  await press('HOA concerns', 'radio');
  await press('Next');
  await press('Okay');
  await complain();
  expect(screen.queryByRole('button', { name: 'Go stealth' })).toBeNull();
  screen.getByText('Are you sure you want to unlist your court?');
});

test('a court is unlisted for the reason of its host, also after a look at the status of another space', async () => {
  const { marketplace, navigation, sent } = await openCourt();
  await press('Unlist my court');
  await press('Other', 'radio');
  await press('Next');
  // The note has to outlast the detour to the other listing below and still be sent with the
  // change.
  fireEvent.changeText(screen.getByLabelText(/^Let us know why/), 'Too noisy');
  await press('Submit');

  // Pausing the other listing makes its off season page refuse and offer a link to its status.
  // That opens the status of a second listing on top of the court's.
  listingById(marketplace.world, 3).status = Status.Paused;
  act(() => navigation.navigate('GoOffseason', { listing: { id: '3' } }));
  await screen.findByText(/has to be active first$/);
  await press('Listing status');
  await screen.findByText(/^Shhhh/);
  act(() => navigation.goBack());
  await settleSheets();

  screen.getByText('Are you sure you want to unlist your court?');
  // The order matters: the first press brings up a last offer, the second declines it, and the
  // third unlists the court.
  for (const step of ['Unlist court', 'Not right now', 'Unlist my court']) await press(step);
  await screen.findByText('Your court has been removed from Lagunex');
  await press(/^Active/);
  await screen.findByText(/^Your court is live/);
  const changes = sent('setGeneralListingAvailability').map(({ variables }) => variables.input);
  // The reason belongs to the unlisting and must not be sent along when the court becomes active
  // again. expect.anything() matches neither null nor undefined, so an empty field would pass as
  // well.
  expect(changes).toEqual([
    expect.objectContaining({ listingId: '2', statusReason: 'Other: Too noisy' }),
    expect.not.objectContaining({ statusReason: expect.anything() }),
  ]);
});

test('a host goes stealth once they have said why, and comes back though the answer is lost', async () => {
  const { listing, fetch } = await openStatus();
  await screen.findByText('Current');
  await press(/^Stealth mode/);
  // Pressed without a choice, and later with "Other" but no note, to go through both checks before
  // the request.
  await press('Next');
  await screen.findByText('Please select a reason');
  await press('Other', 'radio');
  await press('Next');
  await screen.findByText('Please provide a reason');

  fireEvent.changeText(
    screen.getByLabelText('Let us know why you want to go stealth'),
    'My aunt is visiting',
  );
  await press('Next');
  await screen.findByText("You're now in stealth mode");
  expect(listing.stealth).toBe(true);
  await press('Okay');

  // Placed after "Okay", so that the lost answer is the one for leaving stealth mode and not the
  // one for entering it.
  loseNextAnswer(fetch);
  await press('Exit stealth mode');
  await screen.findByText('Stealth mode successfully saved');
  expect(listing.stealth).toBe(false);
});

test('the host of a court reads of no pool, and the server gets the reason that it knows', async () => {
  const { sent } = await openStatus((listing) => {
    listing.type = 'pickleball';
  });
  await screen.findByText('Your court will not be bookable until the next season.');
  await press(/^Stealth mode/);
  // The option is found by its wording for a court, which lacks the final "pool" of the reason
  // that is sent.
  await press('I only want people who I know personally booking my space', 'radio');
  await press('Next');
  await screen.findByText("You're now in stealth mode");
  const stealthReason = 'I only want people who I know personally booking my space pool';
  expect(sent('setListingStealthMode')).toMatchObject([{ variables: { stealthReason } }]);
});
