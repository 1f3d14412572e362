import { useEffect, useRef, useState } from 'react';
import { NotificationChannel } from '@/core/enums/account';
import type { NotificationSettingsQuery } from '@/core/graphql/generated';
import { useMutation, useQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { LinkHandler } from '@/core/links/LinkHandler';
import { useUserStore } from '@/core/stores/userStore';
import { engagement } from '@/platform/engagement';
import { getNotificationSettings, updateNotificationSettings } from './notificationDocuments';
import { usePushPermission } from './usePushPermission';

type Settings = NotificationSettingsQuery['notificationSettings'];

type Options = {
  fetchPolicy?: 'network-only' | 'cache-first' | 'cache-and-network';
  /** For callers that only update: the settings are not read. */
  skip?: boolean;
  /** Runs once push has been switched on after the device's permission turned to granted. */
  onPermissionGrantedCallback?(): void;
};

/**
 * The signed-in user's opt-ins, in line with the device's push permission. A failed update has been shown
 * to the user already: `updateSetting` and `toggleSetting` reject for whoever waits, and need no catch otherwise.
 */
export function useNotificationSettings({
  fetchPolicy = 'network-only',
  skip = false,
  onPermissionGrantedCallback,
}: Options = {}) {
  const isSignedIn = useUserStore((state) => Boolean(state.user));
  const { data, loading, error, reload } = useQuery(getNotificationSettings, {
    fetchPolicy,
    skip: skip || !isSignedIn,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const [lastAnswer, setLastAnswer] = useState<Settings>();
  const [sendUpdate, { loading: isSaving }] = useMutation(updateNotificationSettings, {
    fetchPolicy: 'network-only',
    // In the same draw as the end of `isSaving`.
    onCompleted: (answer) => setLastAnswer(answer?.updateNotificationSettings),
  });
  const settings = lastAnswer?.length ? lastAnswer : data?.notificationSettings;

  // A grant can come long after the press, when the caller has changed or gone.
  const onGranted = useRef(onPermissionGrantedCallback);
  useEffect(() => {
    onGranted.current = onPermissionGrantedCallback;
    return () => {
      onGranted.current = undefined;
    };
  }, [onPermissionGrantedCallback]);

  async function update(channel: NotificationChannel, isOptedIn: boolean) {
    if (channel === NotificationChannel.PUSH) {
      engagement.setPushSubscription(isOptedIn ? 'optedin' : 'unsubscribed');
    }
    await sendUpdate({ variables: { data: { is_opted_in: isOptedIn, channels: [channel] } } }).catch(
      lookAgain,
    );
  }

  /** The answer may have been lost, and not the change. */
  function lookAgain(failure: unknown): never {
    if (!skip && !isServerRefusal(failure)) {
      setLastAnswer(undefined);
      reload();
    }
    throw failure;
  }

  const { permissionStatus, requestPermission } = usePushPermission(async () => {
    // The server's "Unauthenticated." would throw somebody out of the sign-in that they are in the midst of.
    if (!isSignedIn) return;
    void LinkHandler.handleDeviceToken();
    await update(NotificationChannel.PUSH, true);
    onGranted.current?.();
  });

  const lacksPermission = (channel: NotificationChannel) =>
    channel === NotificationChannel.PUSH && permissionStatus !== 'granted';

  const isChannelEnabled = (channel: NotificationChannel) =>
    !lacksPermission(channel) && (settings?.find((entry) => entry.channel === channel)?.is_opted_in ?? false);

  async function toggle(channel: NotificationChannel) {
    const question = lacksPermission(channel) ? requestPermission() : undefined;
    await update(channel, !isChannelEnabled(channel));
    void question?.then((status) => status === 'granted' && onGranted.current?.());
  }

  return {
    loading: loading || permissionStatus === null,
    /** Given where the settings have failed to load: nobody knows then which are on. */
    retry: error && !settings ? reload : undefined,
    isSaving,
    permissionStatus,
    isChannelEnabled,
    toggleSetting: (channel: NotificationChannel) => mayGoUnawaited(toggle(channel)),
    updateSetting: (channel: NotificationChannel, isOptedIn: boolean) =>
      mayGoUnawaited(update(channel, isOptedIn)),
    requestPermission,
    areAllChecked: data?.notificationSettings?.every((entry) => entry.is_opted_in),
  };
}

function mayGoUnawaited(work: Promise<void>) {
  work.catch(() => {});
  return work;
}
