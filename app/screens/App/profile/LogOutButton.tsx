/*
 * Shows a signed-in person a button that asks for confirmation and logs out only when that is
 * given; the button shows as loading while logOut runs.
 */
import { Button, useSubmit } from '@/components';
import { useUserStore } from '@/core/stores/userStore';
import { logOut } from '@/domain/account/logOut';
import { systemAlert } from '@/platform/systemAlert';

export function LogOutButton() {
  const isSignedIn = useUserStore((state) => state.user !== null);
  const [leave, isLeaving] = useSubmit(logOut);
  // This return has to stay below the hooks, which must run on every render.
  if (!isSignedIn) return null;

  const ask = () =>
    systemAlert.show(
      'Log out of Lagunex?',
      'Your bookings and messages will be here when you come back.',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Log out', style: 'destructive', onPress: leave },
      ],
      { cancelable: true },
    );

  return (
    <Button preset="fullWidthInverse" text="Log out" testID="logOut" loading={isLeaving} onPress={ask} />
  );
}
