/*
 * Checks that a single press on the turn-on button closes the modal, whatever the push permission
 * and the stored opt-in are. The cases differ in how many settings updates may be sent: none where
 * push is already on, one where the opt-in or the permission is still to be had.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { PushPermission } from '@/platform/push/types';
import { simulator } from '@/platform/simulator';
import { PostBookingNotificationRequestModal } from './PostBookingNotificationRequestModal';

test.each<[permission: PushPermission, isOptedIn: boolean, updates: number]>([
  ['authorized', true, 0],
  ['authorized', false, 1],
  ['not-determined', false, 1],
])(
  'with a permission that is %s, and the opt-in %s, one press is enough',
  async (pushPermission, is_opted_in, updates) => {
    simulator.set({ pushPermission });
    const track = watchEvents();
    const setVisible = jest.fn();
    const { sent } = await renderWithApp(
      <PostBookingNotificationRequestModal visible setVisible={setVisible} />,
      {
        as: 'guest',
        answers: { notificationSettings: [{ channel: 'PUSH', is_opted_in, subscription_group_id: null }] },
      },
    );
    await waitFor(() => expect(sent('notificationSettings')).toHaveLength(1));
    // The query has been sent by now, but its answer may not be rendered. This lets pending
    // promises settle, so that the press meets the loaded settings.
    await act(async () => {});

    fireEvent.press(screen.getByRole('button', { name: 'Turn on notifications' }));
    await waitFor(() => expect(setVisible).toHaveBeenCalledWith(false));
    // The modal can be closed from more than one place in its code, and just one of them may act
    // per press.
    expect(setVisible).toHaveBeenCalledTimes(1);
    expect(sent('updateNotificationSettings')).toHaveLength(updates);
    expect(track).toHaveBeenCalledWith('userPressedEnablePushNotificationsFromPopUp', {});
  },
);
