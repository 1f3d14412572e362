/*
 * Runs the review prompt inside the app against the sandbox marketplace. openHome prepares the
 * marketplace, mounts the prompt by setting the route's params, and returns the means to look at
 * dismissals, events and requests. The tests then press what a user would press, let the sheets
 * settle, and check that onDismiss comes once and that an exit event is recorded only for someone
 * who left.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { userStore } from '@/core/stores/userStore';
import type { DemoPerson } from '../../../../sandbox/demoAccounts';
import { PostBookingReview } from './PostBookingReview';

const Stack = createNativeStackNavigator<RootStackParamList>();

// These two stay real, so work queued on them runs without the clock being advanced.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

type Marketplace = Awaited<ReturnType<typeof renderWithApp>>['marketplace'];

/** Home, whose prompt starts with `begin`. */
async function openHome(as?: DemoPerson, prepare?: (marketplace: Marketplace) => unknown) {
  // Begins before rendering, so events sent while the app opens are caught too.
  const track = watchEvents();
  const onDismiss = jest.fn();
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="GuestView">
        {({ route }) => (route.params ? <PostBookingReview onDismiss={onDismiss} /> : <Text>Home</Text>)}
      </Stack.Screen>
    </Stack.Navigator>,
    { as },
  );
  // Stays from before it opened are not asked about.
  app.marketplace.world.createdAt = new Date(0);
  // Runs before the params mount the prompt, so removed stays and faults are in place when it
  // first asks the server.
  prepare?.(app.marketplace);
  // Without params the screen shows plain Home text; setting them puts the prompt there.
  act(() => app.navigation.setParams({ screen: 'TodayTab' } as never));
  await settleSheets();
  // Gives the properties of the events with that name, in the order they were sent.
  const events = (name: string) => track.mock.calls.filter((call) => call[0] === name).map((call) => call[1]);
  return { ...app, onDismiss, events };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a guest rates their last stay and leaves: one exit, and the next sheet is due', async () => {
  const { onDismiss, events } = await openHome('guest');
  expect(screen.getByText('How was your trip?')).toBeOnTheScreen();
  // The minutes are the stay's end minus now, so a stay that ended 90 minutes ago gives -90.
  const [shown] = events('userDisplayedPostBookingFlow') as { minutesSinceBookingCompleted: number }[];
  expect(shown?.minutesSinceBookingCompleted).toBeLessThan(0);

  // Two presses must give two events: changing the rating is reported as well as choosing it.
  fireEvent.press(screen.getByRole('radio', { name: '3 stars' }));
  fireEvent.press(screen.getByRole('radio', { name: '5 stars' }));
  expect(events('userPressedRatingValue')).toMatchObject([
    { ratingValuePressed: 3 },
    { ratingValuePressed: 5 },
  ]);
  expect(onDismiss).not.toHaveBeenCalled();

  // The first press leaves a Close button to press again, and the two together must count as one
  // exit.
  press('Close');
  await settleSheets();
  press('Close');
  await settleSheets();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(events('userPressedXToExitReview')).toHaveLength(1);
});

test('a host without a photo reviews the guest, and is done without having left', async () => {
  const { onDismiss, events, marketplace } = await openHome('host', () =>
    userStore.getState().updateUser({ img_url: null }),
  );
  expect(screen.getByText('How was your guest?')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('radio', { name: '4 stars' }));
  fireEvent.changeText(screen.getByLabelText('Tell us about them'), 'Kind and tidy');

  // The event tells which stay the sheet asks about, so the test alters that very one.
  const [shown] = events('userDisplayedPostBookingFlow') as { bookingId: number }[];
  const stay = marketplace.world.bookings.find(({ id }) => id === shown?.bookingId);
  if (!stay) throw new Error('The stay is not in the sandbox.');
  const { end } = stay;
  // Moves the end 1,000,000 ms, nearly 17 minutes, past the marketplace's present, so the stay is
  // not over yet.
  const refuse = () => {
    stay.end = new Date(marketplace.now().getTime() + 1e6);
  };
  const fail = () => marketplace.faults.fail({ operation: 'hostReviewStore', times: 1 });
  // After either hindrance the words must still be there and no submission recorded.
  for (const hinder of [refuse, fail]) {
    hinder();
    press('Submit');
    await settleSheets();
    expect(screen.getByLabelText('Tell us about them')).toHaveDisplayValue('Kind and tidy');
    expect(events('userSubmittedRatingValue')).toEqual([]);
    // Puts the end back, so the next attempt is not hindered by this one.
    stay.end = end;
  }

  press('Submit');
  await settleSheets();
  expect(marketplace.world.reviews.at(-1)).toMatchObject({ about: 'guest', authorId: 2, rating: 4 });
  // Nothing is pressed here: passing time ends the flow, and the missing exit event shows that it
  // closed as completed.
  await act(() => jest.advanceTimersByTimeAsync(1600));
  await settleSheets();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(events('userPressedXToExitReview')).toEqual([]);
});

test('a host who cannot skip is not held', async () => {
  const { onDismiss, marketplace } = await openHome('host');
  // Close sends the skip, because the sheet sets shouldNotifySkipping. Its failure must still lead
  // to onDismiss.
  marketplace.faults.fail({ operation: 'skipBookingReview' });
  press('Close');
  await settleSheets();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

// The last value is the expected number of onDismiss calls: 1 where there is nothing to ask, 0 for
// a visitor, who may still sign in.
test.each<[string, DemoPerson | undefined, (marketplace: Marketplace) => unknown, number]>([
  ['no stay waits', 'guest', ({ world }) => world.bookings.splice(0), 1],
  ['nobody answers', 'guest', ({ faults }) => faults.fail({ operation: 'latestBookingPendingReview' }), 1],
  ['nobody is signed in', undefined, () => {}, 0],
])('where %s, it gives way or is silent', async (_what, as, prepare, reports) => {
  const { onDismiss, sent } = await openHome(as, prepare);
  expect(onDismiss).toHaveBeenCalledTimes(reports);
  // A visitor must not cause the request at all.
  expect(sent('latestBookingPendingReview').length > 0).toBe(!!as);
  expect(screen.queryByText('How was your trip?')).toBeNull();
});
