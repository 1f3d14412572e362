import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { NotificationChannel } from '@/core/enums/account';
import type {
  NotificationSettingsQuery,
  NotificationSettingsQueryVariables,
  UpdateNotificationSettingsMutation,
  UpdateNotificationSettingsMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useMutation, useQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { LinkHandler } from '@/core/links/LinkHandler';
import { Logger } from '@/core/logging/Logger';
import type { PermissionStatus } from '@/core/notifications/PermissionStatus';
import { useUserStore } from '@/core/stores/userStore';
import { device } from '@/platform/device';
import { engagement } from '@/platform/engagement';
import { systemAlert } from '@/platform/systemAlert';
import { checkNotificationPermission, requestNotificationPermission } from './notificationPermission';
import { tellUnsavedSettings } from './tellUnsavedSettings';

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
    context: ownErrors.context,
    // Set here and not in an effect, so that it is drawn together with the end of `isSaving`.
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

  /** Whether a failure has been shown since the last press. What is pressed together fails together. */
  const isFailureTold = useRef(false);

  async function update(channel: NotificationChannel, isOptedIn: boolean) {
    if (channel === NotificationChannel.PUSH) {
      engagement.setPushSubscription(isOptedIn ? 'optedin' : 'unsubscribed');
    }
    const hasSignedOut = watchSession();
    const data = { is_opted_in: isOptedIn, channels: [channel] };
    await sendUpdate({ variables: { data } }).catch((failure) => {
      if (!hasSignedOut() && !isFailureTold.current) tellUnsavedSettings(failure);
      isFailureTold.current = true;
      return lookAgain(failure);
    });
  }

  /** When the answer got lost, the change may have been made all the same, so the settings are loaded again. */
  function lookAgain(failure: unknown): never {
    if (!skip && !isServerRefusal(failure)) {
      setLastAnswer(undefined);
      reload();
    }
    throw failure;
  }

  const { permissionStatus, requestPermission } = usePushPermission(async () => {
    // While somebody is signing in, the server would answer "Unauthenticated.", and that ends the sign-in.
    if (!isSignedIn) return;
    void LinkHandler.handleDeviceToken();
    await update(NotificationChannel.PUSH, true);
    onGranted.current?.();
  });

  const lacksPermission = (channel: NotificationChannel) =>
    channel === NotificationChannel.PUSH && permissionStatus !== 'granted';

  const isOptedIn = (channel: NotificationChannel) =>
    settings?.find((entry) => entry.channel === channel)?.is_opted_in;

  const isChannelEnabled = (channel: NotificationChannel) =>
    !lacksPermission(channel) && (isOptedIn(channel) ?? false);

  async function toggle(channel: NotificationChannel) {
    const question = lacksPermission(channel) ? requestPermission() : undefined;
    await update(channel, !isChannelEnabled(channel));
    void question?.then((status) => status === 'granted' && onGranted.current?.());
  }

  /** The work may go unawaited. */
  function press(work: () => Promise<void>) {
    isFailureTold.current = false;
    const done = work();
    done.catch(() => {});
    return done;
  }

  return {
    loading: loading || permissionStatus === null,
    /** Given where the settings have failed to load: nobody knows then which are on. */
    retry: error && !settings ? reload : undefined,
    isSaving,
    permissionStatus,
    /** The account's own choice, whatever the device permits. Undefined while it is not known. */
    isOptedIn,
    isChannelEnabled,
    toggleSetting: (channel: NotificationChannel) => press(() => toggle(channel)),
    updateSetting: (channel: NotificationChannel, isOptedIn: boolean) =>
      press(() => update(channel, isOptedIn)),
    requestPermission,
    areAllChecked: data?.notificationSettings?.every((entry) => entry.is_opted_in),
  };
}

const getNotificationSettings: TypedDocumentNode<
  NotificationSettingsQuery,
  NotificationSettingsQueryVariables
> = gql`
  query notificationSettings {
    notificationSettings {
      channel
      is_opted_in
      subscription_group_id
    }
  }
`;

export const updateNotificationSettings: TypedDocumentNode<
  UpdateNotificationSettingsMutation,
  UpdateNotificationSettingsMutationVariables
> = gql`
  mutation updateNotificationSettings($data: UpdateNotificationSettingsInput!) {
    updateNotificationSettings(data: $data) {
      channel
      is_opted_in
      subscription_group_id
    }
  }
`;

/**
 * The device's notification permission, read again whenever the app comes to the front.
 * `onGrantedElsewhere` hears of a permission that was given otherwise than through `requestPermission`.
 */
function usePushPermission(onGrantedElsewhere: () => Promise<void>) {
  const [permissionStatus, setPermissionStatus] = useState<PermissionStatus | null>(null);
  // Runs ahead of the state, so that two checks in a row cannot both find the same change.
  const lastSeen = useRef(permissionStatus);
  const isAsking = useRef(false);

  function settle(status: PermissionStatus) {
    lastSeen.current = status;
    setPermissionStatus(status);
  }

  const check = useEffectEvent(async () => {
    const status = (await checkNotificationPermission()) ?? 'unavailable';
    // Android's permission dialog sends the app to the background and back. `requestPermission` reads its answer.
    if (isAsking.current) return;

    const before = lastSeen.current;
    lastSeen.current = status;
    if (status === 'granted' && before !== null && before !== 'granted') {
      await onGrantedElsewhere().catch((error) => {
        Logger.ddReport(error);
        lastSeen.current = 'unavailable';
      });
    }
    setPermissionStatus(lastSeen.current);
  });

  useEffect(() => {
    void check();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void check();
    });
    return () => subscription.remove();
  }, []);

  async function requestPermission() {
    isAsking.current = true;
    const status = await requestNotificationPermission().catch(() => 'unavailable' as const);
    isAsking.current = false;
    if (status === 'blocked') offerSystemSettings();
    settle(status);
    return status;
  }

  return { permissionStatus, requestPermission };
}

function offerSystemSettings() {
  systemAlert.show('Enable notifications', 'Go to settings to enable push notifications.', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Open settings', onPress: () => void device.openAppSettings() },
  ]);
}
