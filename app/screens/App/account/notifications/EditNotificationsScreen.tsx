/*
 * Shows the notification settings and lets the person flip one channel at a time. The settings
 * hook supplies the values and the saving; the screen adds only which row was pressed last, so
 * that this row alone turns into a skeleton during its save. A load that can be retried replaces
 * the list with a failure message.
 */
import { colors, presets } from 'korvane';
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadFailure, ScreenLayout } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useNotificationSettings } from '@/domain/account/notifications/useNotificationSettings';
import { ChannelRow } from './ChannelRow';
import { CHANNEL_ROWS, type ChannelRowData } from './channelRows';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    EditNotifications: undefined;
  }
}

export function EditNotificationsScreen() {
  const { loading, retry, isSaving, isChannelEnabled, toggleSetting } = useNotificationSettings({
    fetchPolicy: 'network-only',
  });
  // Not cleared after a save: `isSaving` decides whether it counts.
  const [flipped, setFlipped] = useState<ChannelRowData['channel']>();
  const isAwaited = ({ channel }: ChannelRowData) => loading || (isSaving && channel === flipped);

  function flip({ channel, enableEvent, disableEvent }: ChannelRowData) {
    // `flipped` remembers a single channel, so a second press during a save would move the
    // skeleton to another row.
    if (loading || isSaving) return;
    setFlipped(channel);
    // Picks the event from the value before the toggle: a channel that is on now is being switched
    // off, so it reports `disableEvent`.
    SegmentService.client?.[isChannelEnabled(channel) ? disableEvent : enableEvent]({});
    void toggleSetting(channel);
  }

  return (
    <ScreenLayout
      preset="fixed"
      title="Notification Settings"
      error={!!retry}
      errorComponent={retry && <LoadFailure message="Your settings did not load." onRetry={retry} />}
    >
      <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.list}>
        {CHANNEL_ROWS.map((row, index) => (
          <Fragment key={row.channel}>
            {index > 0 && <View style={styles.divider} />}
            <ChannelRow
              row={row}
              isOn={isAwaited(row) ? undefined : isChannelEnabled(row.channel)}
              onPress={() => flip(row)}
            />
          </Fragment>
        ))}
      </ScrollView>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: presets[2] },
  divider: { height: 1, marginHorizontal: presets[4], backgroundColor: colors['border-secondary'] },
});
