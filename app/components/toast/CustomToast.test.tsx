/*
 * Runs the real toast host from request to disappearance. Tests send requests through `showToast`
 * or its helpers, move fake time on, and look for roles and words as a screen reader would find
 * them. Queries by role pass over hidden elements, so a card counts as gone once it begins to
 * slide out. Where a test asks for hidden elements too, it checks that the card has really been
 * unmounted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, View } from 'react-native';
import { hideToast, showToast } from '@/core/toast/showToast';
import type { ToastRequest } from '@/core/toast/ToastRequest';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { CustomToast } from './CustomToast';
import { showIconSuccessToast } from './showIconSuccessToast';

// The times below are those of the real hook, so a mock of it must not stand in.
jest.unmock('./useAutoHide');

const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');

const show = (request: ToastRequest) => act(() => showToast(request));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(async () => {
  // Microtasks and `nextTick` stay real, so that promises still settle while the timers stand
  // still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  announce.mockClear();
  render(<CustomToast />);
  // Lets work started by mounting finish before the first request.
  await act(async () => {});
});
afterEach(() => jest.useRealTimers());

test('every kind of toast shows its message', () => {
  // The four kinds taken out do not show `text1` as an alert: three write their own words and the
  // loading toast is a progress bar. They have their own cases below.
  const { FANS_SUCCESS, ICON_SUCCESS, INVITE_SENT, TOAST_LOADING, ...showingText1 } = ToastTypes;
  for (const type of Object.values(showingText1)) {
    show({ type, text1: `About ${type}` });
    expect(screen.getByRole('alert')).toHaveTextContent(`About ${type}`);
    expect(announce).toHaveBeenLastCalledWith(`About ${type}`);
  }
});

// Kinds with words of their own: a fallback for a missing `text1`, a fixed text that ignores it, a
// total of 0 that must still be written, and a prefix joined to its message.
test.each<[ToastRequest, string]>([
  [{ type: 'checkoutError' }, 'Error!'],
  [{ type: 'invitesSent', text1: 'Ignored' }, 'Invites sent!'],
  [{ type: 'fansSuccess', props: { total: 0 } }, 'You sent a promo code to 0 Fans via chat and email.'],
  [{ type: 'iconSuccess', props: { boldPrefix: 'Goal! ', message: 'You are in.' } }, 'Goal! You are in.'],
])('%j reads and says "%s"', (request, words) => {
  show(request);
  expect(screen.getByText(words)).toBeOnTheScreen();
  // Only a part is compared, because the fans toast also speaks its title.
  expect(announce).toHaveBeenLastCalledWith(expect.stringContaining(words));
});

test.each([
  [2500, () => showToast({ type: ToastTypes.API_ERROR, text1: 'Network error' })],
  [7000, () => showToast({ type: ToastTypes.API_ERROR, text1: 'Network error', visibilityTime: 7000 })],
  [4000, () => showIconSuccessToast({ message: 'You are in.' })],
])('a toast leaves after %s ms', (stay, request) => {
  act(request);

  // One millisecond before the end and the end itself are both checked, so a time that is too
  // short fails as well as one that is too long.
  wait(stay - 1);
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  wait(1);
  expect(screen.queryByRole('alert')).toBeNull();
});

// The 2500 ms asked for are not enough for a text of this length: the toast is still there after
// 5000 and gone by 10,000.
test('a refusal of two lines stays until it is read, and leaves by itself', () => {
  const text1 = 'Somebody else has just booked these hours. Please choose another time.';
  show({ type: ToastTypes.API_ERROR, text1, visibilityTime: 2500 });
  wait(5000);
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  wait(5000);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a toast that is touched as its time runs out does not stay for good', () => {
  show({ type: ToastTypes.API_ERROR, text1: 'Network error' });
  const { onResponderGrant, onResponderRelease } = screen.getByTestId('toastAnimatedContainer').props;
  // A bare touch with an empty history, enough for the host's gesture handlers to be called
  // directly.
  const touch = { nativeEvent: {}, touchHistory: { touchBank: [] } };

  act(() => onResponderGrant(touch));
  // Each wait is longer than the standard 2500 ms. The time thus runs out once under the finger,
  // and the toast must still leave after the release.
  wait(2600);
  act(() => onResponderRelease(touch));
  wait(2600);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a toast has its own time, not what was left of the one before', () => {
  show({ type: ToastTypes.API_ERROR, text1: 'Network error' });
  show({ type: ToastTypes.INFO, text1: 'Trying again', autoHide: false });
  // Far beyond the first toast's 2500 ms. A timer left over from it would close the second one,
  // which has none of its own.
  wait(60_000);
  expect(screen.getByRole('alert')).toHaveTextContent('Trying again');
});

test('the icon toast draws nothing without a message', () => {
  act(() => showIconSuccessToast({ boldPrefix: 'Goal! ' }));
  expect(screen.queryByRole('alert')).toBeNull();
});

test('takes an icon that was made while a component drew', () => {
  const parent: { child?: object } = {};
  // Makes the icon's props circular, as an element can be that refers to the component which made
  // it. Code that serialised the whole request would throw on it.
  parent.child = { parent };
  act(() => showIconSuccessToast({ message: 'You are in.', icon: <View testID="ball" {...parent} /> }));
  expect(screen.getByTestId('ball', { includeHiddenElements: true })).toBeOnTheScreen();
});

test.each<[ToastRequest, string]>([
  [{ type: 'checkoutError' }, 'Close'],
  [{ type: 'iconSuccess', props: { message: 'You are in.' } }, 'Dismiss'],
  [{ type: 'subscriptionSuccess', text1: 'Noted', props: { onClose: hideToast } }, 'Close'],
])('%j is closed by its button, which leaves with it', (request, name) => {
  show(request);
  press(name);
  expect(screen.queryByRole('alert')).toBeNull();

  // Longer than the 400 ms for which `ToastCard` keeps a hidden card mounted. After that not even
  // a hidden button may be left for the keyboard to reach.
  wait(1000);
  expect(screen.queryByRole('button', { includeHiddenElements: true })).toBeNull();
});

// Without `onClose` the button has nothing to call, and it does not fall back on hiding the toast.
test('only its owner closes the subscription toast', () => {
  show({ type: ToastTypes.SUBSCRIPTION_SUCCESS, text1: 'Noted' });
  press('Close');
  expect(screen.getByRole('alert')).toBeOnTheScreen();
});

test.each([
  ['it is hidden', hideToast],
  ['another toast comes', () => showToast({ type: ToastTypes.API_ERROR, text1: 'Network error' })],
])('the loading toast blocks the app until %s', (_, end) => {
  show({ type: ToastTypes.TOAST_LOADING, text1: 'Uploading', autoHide: false });
  wait(60_000);
  expect(screen.getByRole('progressbar', { name: 'Uploading' })).toBeOnTheScreen();

  act(end);
  // No time passes here: the block must be gone at once, not merely hidden.
  expect(screen.queryByRole('progressbar', { includeHiddenElements: true })).toBeNull();
});

// Never run: the type check is the test.
[
  // @ts-expect-error the count is required
  { type: ToastTypes.FANS_SUCCESS },
  // @ts-expect-error another kind's parameter
  { type: ToastTypes.ICON_SUCCESS, props: { total: 3 } },
  // @ts-expect-error not a glyph of the default set
  { type: 'checkoutError', props: { iconName: 'trash' } },
] satisfies ToastRequest[];
