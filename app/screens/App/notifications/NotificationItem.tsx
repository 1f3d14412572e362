/*
 * Shows one in-app notice as a pressable card and carries out what a press on it means. The
 * notice's `action` decides: a dismissal takes it out of the today tab store, while a restart
 * first asks in a system alert and then installs the update. The card's one state of its own is
 * whether an installation is running, and `offerRestart` switches it through the setter that it is
 * given.
 */
import { colors, presets, radius, shadows, Text } from 'korvane';
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import Duck from '@/assets/duck.svg';
import type { InAppNotification } from '@/core/notifications/InAppNotification';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { CodepushEvt } from '@/core/updates/CodepushEvt';
import { errorText, logCodepush } from '@/core/updates/logCodepush';
import { performUserInitiatedUpdate } from '@/core/updates/performUserInitiatedUpdate';
import { systemAlert } from '@/platform/systemAlert';

type Props = { notification: InAppNotification; isLast: boolean };

export function NotificationItem({ notification, isLast }: Props) {
  const { key, title, description, action } = notification;
  const removeNotification = useTodayTabStore((state) => state.removeNotification);
  // While this is true the card is disabled and shows a spinner, so a second press cannot start
  // another installation.
  const [isInstalling, setInstalling] = useState(false);

  // A notice with an action other than these two ignores the press.
  function handlePress() {
    if (action === 'restart-app') offerRestart(notification, setInstalling);
    else if (action === 'dismiss') removeNotification(key);
  }

  return (
    <View style={[styles.item, !isLast && styles.divided]}>
      <Pressable
        role="button"
        aria-label={`${title}. ${description}`}
        aria-busy={isInstalling}
        disabled={isInstalling}
        onPress={handlePress}
        style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      >
        <View aria-hidden style={styles.pond}>
          {isInstalling ? (
            <ActivityIndicator color={colors['accent-500']} />
          ) : (
            <Duck width={32} height={32} />
          )}
        </View>
        <View style={styles.words}>
          <Text preset="headline" weight="bold">
            {title}
          </Text>
          <Text preset="subheadline" color="secondary">
            {description}
          </Text>
        </View>
      </Pressable>
    </View>
  );
}

/** Asks whether to restart into the notice's update. Whatever the answer, the notice stays. */
function offerRestart(
  { updateAttemptId, label }: InAppNotification,
  setInstalling: (isInstalling: boolean) => void,
) {
  // The tap, the postponement and the failure are logged with these same two fields, which ties
  // them to one attempt.
  const attempt = { updateAttemptId, label };

  async function restart() {
    setInstalling(true);
    // A rejection is given the shape of a reported failure, so the lines below treat both alike.
    const result = await performUserInitiatedUpdate(updateAttemptId, label).catch((error) => ({
      success: false as const,
      error: errorText(error),
    }));
    // The spinner is left on after a success, and the card stays disabled.
    if (result.success) return;

    // Enables the card again before the alert shows, so that the notice can be pressed for another
    // try.
    setInstalling(false);
    logCodepush(CodepushEvt.RestartSyncFailed, { ...attempt, error: result.error }, 'warn');
    systemAlert.show(
      'Update failed',
      "We couldn't install the update right now. Please try again in a little while.",
    );
  }

  logCodepush(CodepushEvt.NotificationTapped, { ...attempt, notificationType: 'in_app' });
  systemAlert.show(
    'App will be restarted',
    "If you don't want to update just now you can come back to this notification later",
    [
      {
        text: 'Do it later',
        style: 'cancel',
        // Only logs: the notice is not removed, which is what lets the user come back to it.
        onPress: () => logCodepush(CodepushEvt.UpdatePostponed, attempt),
      },
      { text: 'Restart app', style: 'destructive', onPress: restart },
    ],
  );
}

const styles = StyleSheet.create({
  item: { paddingBottom: presets[3] },
  divided: {
    marginBottom: presets[3],
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors['border-tertiary'],
  },
  card: {
    flexDirection: 'row',
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['background-secondary'],
  },
  pressed: { backgroundColor: colors['accent-100'] },
  pond: {
    width: presets[6],
    height: presets[6],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
  words: { flex: 1, gap: presets[1] },
});
