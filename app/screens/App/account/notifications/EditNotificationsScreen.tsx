import { colors, presets } from 'korvane';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loader, LoadFailure, ScreenLayout } from '@/components';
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
  const isBusy = loading || isSaving;

  function flip({ channel, enableEvent, disableEvent }: ChannelRowData) {
    // The cover is a window of its own, and the second half of a double tap can get in before it.
    if (isBusy) return;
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
            <ChannelRow row={row} isOn={isChannelEnabled(row.channel)} onPress={() => flip(row)} />
          </Fragment>
        ))}
      </ScrollView>
      <Loader loading={isBusy} transparent />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: presets[2] },
  divider: { height: 1, marginHorizontal: presets[4], backgroundColor: colors['border-secondary'] },
});
