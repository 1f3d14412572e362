/*
 * Runs the guest's review screen against the sandbox marketplace, in a navigator whose other
 * screens are stubs. `openReview` renders the app and picks a stay, and its `open` then goes to
 * the review, as often as a test needs. In between, the tests change the sandbox's records or make
 * its operations fail, and read the outcome from the screen, the current route and the tracked
 * events. A record has to be changed before the step that is meant to meet it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { userStore } from '@/core/stores/userStore';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { simulator } from '@/platform/simulator';
import { BookingStatus } from '../../../../sandbox/data/Booking';
import { ListingStatus } from '../../../../sandbox/data/Listing';
import { demoUser, listingById } from '../../../../sandbox/data/lookups';
import { Reviews } from './Reviews';

const Stack = createNativeStackNavigator<RootStackParamList>();

/** The demo guest's latest stay at the demo host's, opened from its details. */
async function openReview() {
  const track = watchEvents();
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="ReservationDetails">{() => <Text>Your stay</Text>}</Stack.Screen>
      <Stack.Screen name="Reviews" component={Reviews} />
      <Stack.Screen name="PoolDetailsLong">{() => null}</Stack.Screen>
      <Stack.Screen name="SelectDateTimeScreen">{() => <Text>When?</Text>}</Stack.Screen>
    </Stack.Navigator>,
    { as: 'guest' },
  );
  // The sandbox's own records, not copies: what a test assigns to `stay` is what the server's side
  // reads next.
  const { world } = app.marketplace;
  // By booking alone, so a review by either side rules the stay out.
  const isReviewed = (id: number) => world.reviews.some(({ bookingId }) => bookingId === id);
  const stay = world.bookings.find(
    ({ id, guestId, status }) => guestId === 1 && status === BookingStatus.Completed && !isReviewed(id),
  );
  // Tells of a gap in the demo data here, and narrows the type for the lines below.
  if (!stay) throw new Error('The demo guest has no stay left to review.');

  // One `afterReview` serves every `open` of a test, so its calls add up.
  const params = { bookingId: String(stay.id), fromScreen: 'ReservationDetails', afterReview: jest.fn() };
  const open = () => act(async () => app.navigation.navigate('Reviews', params));
  const events = () => track.mock.calls.map(([name]) => name);
  return { ...app, stay, open, track, events, afterReview: params.afterReview };
}

/**
 * Functions, not elements: each call looks at the screen as it is by then.
 */
const submit = () => screen.getByRole('button', { name: 'Submit' });
const words = () => screen.getByLabelText('Tell us about it');
const prompts = () => simulator.calls('storeReview', 'request').length;

// Stands outside the tests so that fake timers are undone even when a test fails halfway.
afterEach(() => jest.useRealTimers());

/**
 * Only the stars are waited for: they come once the stay has loaded, and the field for the words
 * comes with them.
 */
async function fillIn(stars: string) {
  fireEvent.press(await screen.findByRole('radio', { name: stars }));
  fireEvent.changeText(words(), 'Warm and quiet');
}

test('a refused review is kept as it was; with five stars the place can be booked again', async () => {
  const { stay, open, track, events, afterReview, navigation, marketplace } = await openReview();
  await open();
  fireEvent.press(await screen.findByRole('radio', { name: '5 stars' }));
  // Two labels end in a star: both the rating and the words are required.
  expect(screen.getAllByText(/ \*$/)).toHaveLength(2);
  // Blanks and a line break don't count as words, so five stars alone leave the button disabled.
  fireEvent.changeText(words(), '  \n');
  expect(submit()).toBeDisabled();
  await fillIn('5 stars');

  // The stay now ends 1,000,000 ms, nearly 17 minutes, after the marketplace's present, so the
  // server refuses the review. The true end is kept for the second try.
  const { end } = stay;
  stay.end = new Date(marketplace.now().getTime() + 1e6);
  fireEvent.press(submit());
  expect(await screen.findByText('A stay can be reviewed once it is over.')).toBeOnTheScreen();
  expect(await screen.findByRole('radio', { name: '5 stars', checked: true })).toBeOnTheScreen();
  expect(words()).toHaveDisplayValue('Warm and quiet');
  // A refusal neither tracks an event nor calls `afterReview`.
  expect([events(), afterReview.mock.calls]).toEqual([[], []]);

  stay.end = end;
  // A message left from another checkout must not reach this host; it is expected to be gone once
  // the booking begins.
  checkoutStore.getState().setMessageForHost('To the host of another place');
  fireEvent.press(submit());
  fireEvent.press(await screen.findByRole('button', { name: /^Book again from \$\d+\/hr/ }));
  expect(await screen.findByText('When?')).toBeOnTheScreen();

  const ids = { bookingId: stay.id, listingId: stay.listingId };
  expect(afterReview).toHaveBeenCalledTimes(1);
  expect(prompts()).toBe(1);
  expect(track).toHaveBeenCalledWith(
    'userSubmittedRatingValue',
    expect.objectContaining({ ...ids, ratingValueSubmitted: 5 }),
  );
  expect(track).toHaveBeenCalledWith('userPressedContinueRebookScreen', expect.objectContaining(ids));
  expect(checkoutStore.getState().messageForHost).toBeUndefined();
  // The route carries the listing's id as a string, though the record holds a number.
  expect(navigation.getCurrentRoute()?.params).toMatchObject({
    fromScreen: 'Reviews',
    pool: { id: String(stay.listingId), isInstantBook: expect.any(Boolean) },
  });
  // Going back from the choice of a date leads to the offer, not to the form that was sent.
  act(() => navigation.goBack());
  expect(screen.getByText('Rebook this space and save time')).toBeOnTheScreen();
});

// Each row gives the stars, how many store prompts they lead to, and how many answers of
// `reviewPool` get lost. Four stars prompt once, two stars not at all.
test.each([
  ['4 stars', 1, 0],
  ['2 stars', 0, 1],
])('%s end in thanks, and then where the guest came from', async (stars, asked, lostAnswers) => {
  // Microtasks stay real so that promises settle by themselves while the test moves the clock.
  // This precedes the rendering, so that timers set from then on are fake.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  const { open, events, marketplace } = await openReview();
  if (lostAnswers) marketplace.faults.lose({ operation: 'reviewPool', times: lostAnswers });
  await open();
  await fillIn(stars);
  fireEvent.press(submit());
  expect(await screen.findByText('Thanks for leaving a review!')).toBeOnTheScreen();
  expect(prompts()).toBe(asked);
  expect(events()).not.toContain('userOfferedBookAgain');
  // The thanks close by themselves; after 1.6 seconds of fake time they are gone.
  await act(() => jest.advanceTimersByTimeAsync(1600));
  expect(screen.queryByText('Thanks for leaving a review!')).toBeNull();

  // The second visit proves that the review was stored, even where its answer was lost.
  await open();
  expect(await screen.findByText('You already reviewed this stay')).toBeOnTheScreen();
  expect(screen.queryByText('How was your trip?')).toBeNull();
});

test('a skip offers the place again, a refused one closes', async () => {
  const { stay, open, events, navigation } = await openReview();
  const skip = async () => fireEvent.press(await screen.findByRole('button', { name: 'Close' }));
  const { end } = stay;
  await open();
  // The form has to be there before the end is moved, so that it is the skip that gets refused and
  // not the loading.
  await screen.findByRole('radio', { name: '5 stars' });
  // 1e9 ms is about eleven and a half days ahead.
  stay.end = new Date(Date.now() + 1e9);
  await skip();
  expect(await screen.findByText('Please try again')).toBeOnTheScreen();
  // The screen closes all the same, but the skip is not tracked.
  expect([navigation.getCurrentRoute()?.name, events()]).toEqual(['ReservationDetails', []]);

  stay.end = end;
  await open();
  await screen.findByRole('radio', { name: '5 stars' });
  await skip();
  expect(await screen.findByText('Rebook this space and save time')).toBeOnTheScreen();
  // Two skips were tried and one event is there: the refused one left none.
  expect(events()).toEqual(['userPressedSkipBookingReview']);
});

// Each row patches the demo guest's record and names the route that 'Book again' must then lead
// to. Only a guest who lacks nothing goes straight to the date; the others land on the listing's
// page.
test.each([
  ['lacks a phone number', { phone: '' }, 'PoolDetailsLong'],
  ['lacks a picture', { avatarPath: null }, 'PoolDetailsLong'],
  ['is too young', { identityCheck: { answer: 'UNDER_AGE', at: new Date() } }, 'PoolDetailsLong'],
  ['lacks nothing', {}, 'SelectDateTimeScreen'],
] as const)("who %s books again by way of what the listing's page would ask", async (_what, lack, next) => {
  const { stay, open, navigation, marketplace } = await openReview();
  // Done before the review opens, so that any later load of the profile finds the patch.
  Object.assign(demoUser(marketplace.world, 'guest'), lack);
  await open();
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }));
  const again = await screen.findByRole('button', { name: /^Book again/ });
  // Their record did not load, which says nothing of their profile.
  act(() => userStore.setState({ user: null }));
  // Fails once: the first press reports the failure and stays on the offer, the second loads the
  // profile and goes on.
  marketplace.faults.fail({ operation: 'getMe', times: 1, message: 'Not now.' });
  fireEvent.press(again);
  await screen.findByText('Your profile did not load. Please try again.');
  fireEvent.press(again);
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(next));
  if (next === 'PoolDetailsLong')
    expect(navigation.getCurrentRoute()?.params).toMatchObject({ poolId: String(stay.listingId) });
});

test('a place that takes no bookings by now is not offered again, after a skip or after five stars', async () => {
  const { stay, open, events, navigation, marketplace } = await openReview();
  // Paused before the first visit, so both visits below load the listing as closed to bookings.
  listingById(marketplace.world, stay.listingId).status = ListingStatus.Paused;
  await open();
  await screen.findByRole('radio', { name: '5 stars' });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(await screen.findByText('Your stay')).toBeOnTheScreen();
  expect(navigation.getCurrentRoute()?.name).toBe('ReservationDetails');

  // The skip left no review behind, so the same stay opens with its form again.
  await open();
  await fillIn('5 stars');
  fireEvent.press(submit());
  expect(await screen.findByText('Thanks for leaving a review!')).toBeOnTheScreen();
  expect(events()).not.toContain('userOfferedBookAgain');
});

test('a stay that did not load can be asked for again', async () => {
  const { open, marketplace } = await openReview();
  // Set without `times`, and lifted by `clear` before the retry is pressed.
  marketplace.faults.fail({ operation: 'newReservationDetails' });
  await open();
  const retry = await screen.findByRole('button', { name: 'Try again' });
  marketplace.faults.clear();
  fireEvent.press(retry);
  expect(await screen.findByText('How was your trip?')).toBeOnTheScreen();
});
