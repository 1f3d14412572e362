import { NotificationChannel } from '@/core/enums/account';
import { clientRef } from '@/core/graphql/clientRef';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { engagement } from '@/platform/engagement';
import { updateNotificationSettings } from './useNotificationSettings';

/** Switches pushes on for the signed-in user's account. Not a hook, because the end of a sign-in closes its screen. */
export async function optInToPush() {
  const hasSignedOut = watchSession();
  const data = { is_opted_in: true, channels: [NotificationChannel.PUSH] };
  // The client shows a failure.
  await clientRef.client
    ?.mutate({ mutation: updateNotificationSettings, variables: { data } })
    .catch(() => {});
  // Last, because Braze learns a moment after the sign-in whose phone this is.
  if (!hasSignedOut()) engagement.setPushSubscription('optedin');
}
