import { NotificationChannel } from '@/core/enums/account';
import { clientRef } from '@/core/graphql/clientRef';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { engagement } from '@/platform/engagement';
import { tellUnsavedSettings } from './tellUnsavedSettings';
import { updateNotificationSettings } from './useNotificationSettings';

/** Switches pushes on for the signed-in user's account. Not a hook, because the end of a sign-in closes its screen. */
export async function optInToPush() {
  const hasSignedOut = watchSession();
  const data = { is_opted_in: true, channels: [NotificationChannel.PUSH] };
  await clientRef.client
    ?.mutate({ mutation: updateNotificationSettings, variables: { data }, context: ownErrors.context })
    .catch((error) => !hasSignedOut() && tellUnsavedSettings(error));
  // Last, because Braze learns a moment after the sign-in whose phone this is.
  if (!hasSignedOut()) engagement.setPushSubscription('optedin');
}
