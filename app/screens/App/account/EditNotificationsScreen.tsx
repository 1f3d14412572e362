/*
 * Shows one checkbox row per notification channel and saves a channel as soon as its row is
 * pressed. A press marks the channel as awaited, sends an analytics event and appends the save to
 * a promise chain, so saves run one at a time. While a channel is awaited its row shows a skeleton
 * instead of a tick, and it returns to the hook's value once the save has ended either way.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { Fragment, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Checkbox, LagunexSvg, LoadFailure, ScreenLayout, SkeletonLoader } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useNotificationSettings } from '@/domain/account/useNotificationSettings';
import { CHANNEL_ROWS, type ChannelRowData } from './channelRows';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    EditNotifications: undefined;
  }
}

export function EditNotificationsScreen() {
  // Reads past the cache, so the rows wait for the server's answer instead of showing an older
  // one.
  const { loading, retry, isChannelEnabled, toggleSetting } = useNotificationSettings({
    fetchPolicy: 'network-only',
  });
  // Channels whose save is queued or running. A channel is in here at most once, because `flip`
  // ignores a press on one that is awaited.
  const [flipped, setFlipped] = useState<ChannelRowData['channel'][]>([]);
  // The tail of the save chain. It sits in a ref because replacing it need not render, and the
  // next press must see the newest one.
  const lastSave = useRef(Promise.resolve());
  const isAwaited = ({ channel }: ChannelRowData) => loading || flipped.includes(channel);

  /** One after the other: each answer tells of all channels. */
  function flip(row: ChannelRowData) {
    // The row stays pressable while it waits, so this keeps a double press from toggling the
    // channel back.
    if (isAwaited(row)) return;
    const { channel, enableEvent, disableEvent } = row;
    setFlipped((others) => [...others, channel]);
    SegmentService.client?.[isChannelEnabled(channel) ? disableEvent : enableEvent]({});
    // The catch comes before the last step, so a failed save still frees its row and lets the next
    // one start. Press Emails, then marketing: both wait, and marketing is toggled only after
    // Emails has settled.
    lastSave.current = lastSave.current
      .then(() => toggleSetting(channel))
      .catch(() => {})
      .then(() => setFlipped((all) => all.filter((each) => each !== channel)));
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

type ChannelRowProps = {
  row: ChannelRowData;
  /** Absent until it is known. */
  isOn?: boolean;
  onPress(): void;
};

/**
 * An undefined `isOn` makes the row busy, without a checked state, so that an unknown setting is
 * not announced as off.
 */
function ChannelRow({ row: { label, icon, note }, isOn, onPress }: ChannelRowProps) {
  return (
    <View>
      <Touchable
        role="checkbox"
        aria-label={label}
        aria-checked={isOn}
        aria-busy={isOn === undefined}
        pressedOpacity={0.6}
        onPress={onPress}
        style={styles.row}
      >
        <View style={styles.tile}>
          <LagunexSvg icon={icon} width={24} height={24} color={colors['accent-500']} />
        </View>
        <Text preset="headline" style={styles.label}>
          {label}
        </Text>
        {isOn === undefined ? <SkeletonLoader style={[styles.mark, styles.awaited]} /> : renderCheckBox(isOn)}
      </Touchable>
      {!!note && (
        <Text preset="subheadline" color="secondary" style={styles.note}>
          {note}
        </Text>
      )}
    </View>
  );
}

const renderCheckBox = (isOn: boolean) => (
  <Checkbox
    selected={isOn}
    selectedColor={colors['accent-500']}
    overrideStyle={[styles.mark, !isOn && styles.ring]}
  />
);

/**
 * `mark` sizes both the skeleton and the checkbox, so the label does not shift when one replaces
 * the other. A radius of 11 on a side of 22 makes the skeleton round.
 */
const styles = StyleSheet.create({
  list: { paddingVertical: presets[2] },
  divider: { height: 1, marginHorizontal: presets[4], backgroundColor: colors['border-secondary'] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    marginHorizontal: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
  },
  tile: { padding: 10, borderRadius: radius.md, backgroundColor: colors['accent-100'] },
  label: { flex: 1 },
  mark: { width: 22, height: 22 },
  awaited: { borderRadius: 11 },
  ring: { borderWidth: 1.5, borderColor: colors['control-off'] },
  note: { marginTop: -presets[1], marginBottom: presets[3], marginHorizontal: presets[4] },
});
