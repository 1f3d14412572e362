/*
 * Renders the guest's tabs within the app and checks that they open on Home, that each can be
 * reached, and that unread messages mark the Chat tab.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEventAsync, screen } from '@testing-library/react-native';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import { appStore } from '@/core/stores/appStore';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { GuestNavigator } from './GuestNavigator';

// Wraps the real function in a mock, so the launch screen is still dealt with as usual while the
// test can see the call.
jest.mock('@/core/navigation/hideSplashAfterPaint', () => {
  const actual = jest.requireActual('@/core/navigation/hideSplashAfterPaint');
  return { ...actual, hideSplashAfterPaint: jest.fn(actual.hideSplashAfterPaint) };
});

// Home would open a screen that asks for it.
beforeEach(() => useTodayTabStore.getState().setDefaultLocation());

// Home is left out of the loop because it is selected from the start.
test('opens on Home, lifts the launch screen, and leads to every tab', async () => {
  await renderWithApp(<GuestNavigator />);
  expect(screen.getByLabelText('Home')).toBeSelected();
  expect(hideSplashAfterPaint).toHaveBeenCalled();

  for (const label of ['Explore', 'For You', 'Chat', 'Profile']) {
    // A user event is timed, and on a busy machine becomes a long press.
    await fireEventAsync.press(screen.getByLabelText(label));
    expect(screen.getByLabelText(label)).toBeSelected();
  }
});

test('marks Chat while messages are unread', async () => {
  await renderWithApp(<GuestNavigator />);

  // The store is changed outside React, so act is needed for the new label to be rendered before
  // the check.
  act(() => appStore.getState().setHasUnreadMessages(true));
  expect(screen.getByLabelText('Chat, unread')).toBeOnTheScreen();

  act(() => appStore.getState().setHasUnreadMessages(false));
  expect(screen.getByLabelText('Chat')).toBeOnTheScreen();
});
