/*
 * Plays one long visit of a host against the sandbox: answering a review, deleting the answer, and
 * seeing the list follow each time. The list and the reply screen share a real navigator, so the
 * steps build on each other and their order matters. Server faults are switched on between presses
 * to cover a refused reply, a failed deletion and a late one.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { ListingReviewsList } from '@/domain/reviews/ListingReviewsList';
import { RespondToReviewScreen } from './RespondToReviewScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
const HOST = { id: 2, img_url: null };

// The clock is faked, while queueMicrotask and nextTick stay real, so that work queued through
// them runs without the clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * Takes the first match, since the list has a button of the same name for each unanswered review.
 * getAllByRole throws when there is none, which is why the cast can rule out undefined.
 */
const press = async (name: string | RegExp) => {
  const [button] = screen.getAllByRole('button', { name });
  fireEvent.press(button as NonNullable<typeof button>);
  await settleSheets();
};
const field = () => screen.getByLabelText('Add your reply');
const countUnanswered = () => screen.getAllByRole('button', { name: 'Leave a public response' }).length;

test('a host answers a review, takes the answer back, and the list of reviews follows', async () => {
  const track = watchEvents();
  // Keeps only the names that end in ReviewReply, so that other events can't upset the
  // comparisons.
  const events = () => track.mock.calls.map(([name]) => name).filter((name) => /ReviewReply$/.test(name));
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="HostView">
        {() => <ListingReviewsList listingId={1} listingHost={HOST} mode="host-analytics" />}
      </Stack.Screen>
      <Stack.Screen name="RespondToReview" component={RespondToReviewScreen} />
    </Stack.Navigator>,
    { as: 'host', isTerse: true },
  );
  await settleSheets();
  // Counted rather than written down, so the test holds for other sandbox data: one less after the
  // reply, the same again after the deletion.
  const before = countUnanswered();
  await press('Leave a public response');
  expect(field().props.autoFocus).toBe(true);
  fireEvent.changeText(field(), ' \n');
  expect(screen.getByRole('button', { name: 'Reply' })).toBeDisabled();
  fireEvent.changeText(field(), 'x'.repeat(499));
  expect(screen.getByText('1 character remaining')).toBeOnTheScreen();

  // The review is answered on another phone meanwhile.
  const params = navigation.getCurrentRoute()?.params as RootStackParamList['RespondToReview'] | undefined;
  // Found through the route, because press took whichever review came first.
  const review = marketplace.world.reviews.find(({ id }) => id === Number(params?.review.id));
  if (!review) throw new Error('The review is not in the sandbox.');
  review.response = { text: 'Thanks!', at: marketplace.now() };
  fireEvent.changeText(field(), 'Come again!');
  await press('Reply');
  // The refused text stays for another try, and no event has gone out.
  expect(field()).toHaveDisplayValue('Come again!');
  expect(events()).toEqual([]);

  review.response = null;
  await press('Reply');
  expect(screen.getByRole('heading', { name: 'Host response' })).toBeOnTheScreen();
  expect(review.response).toMatchObject({ text: 'Come again!' });
  expect(track).toHaveBeenCalledWith('hostSubmittedReviewReply', {
    bookingId: review.bookingId,
    guestId: review.authorId,
    hostId: 2,
    listingId: 1,
    listingTitle: expect.any(String),
    reply: 'Come again!',
  });
  act(() => navigation.goBack());
  expect(countUnanswered()).toBe(before - 1);

  // Opens the review with its reply in the params, so the screen starts with the answer and not
  // with the form.
  await press(/^You replied less than a minute ago/);
  await press('Delete response');
  await press('No, nevermind');
  await press('Delete response');
  // The second half of a double tap deletes nothing.
  await press('Yes, delete response');
  expect(review.response).not.toBeNull();
  // Fails once. The question stays up, so the same button can be pressed again.
  marketplace.faults.fail({ operation: 'removeListingReviewHostResponse', times: 1 });
  await press('Yes, delete response');
  expect(review.response).not.toBeNull();
  await press('Yes, delete response');
  expect(review.response).toBeNull();
  expect(field()).toHaveDisplayValue('');
  // After a deletion the empty form must not call up the keyboard by itself.
  expect(field().props.autoFocus).toBe(false);
  // Neither the ignored press nor the failed one leaves an entry: the deletion is tracked once.
  expect(events()).toEqual([
    'hostSubmittedReviewReply',
    'hostPressedDeleteReviewReply',
    'hostPressedCancelDeleteReviewReply',
    'hostPressedDeleteReviewReply',
    'hostDeletedReviewReply',
  ]);
  act(() => navigation.goBack());
  expect(countUnanswered()).toBe(before);

  // A deleted reply goes also where the question is closed before the server has answered.
  await press('Leave a public response');
  fireEvent.changeText(field(), 'See you!');
  await press('Reply');
  await press('Delete response');
  await settleSheets();
  // Holds the server's answer back until faults.clear(), so that the sheet is closed first and the
  // reply is still on show in between.
  marketplace.faults.stall({ operation: 'removeListingReviewHostResponse', times: 1 });
  await press('Yes, delete response');
  fireEvent.press(screen.getByLabelText('Dismiss', { includeHiddenElements: true }));
  await settleSheets();
  expect(screen.getByText('See you!')).toBeOnTheScreen();
  marketplace.faults.clear();
  await settleSheets();
  expect(field()).toHaveDisplayValue('');
});
