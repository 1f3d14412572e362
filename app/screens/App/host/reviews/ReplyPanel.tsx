/*
 * Draws a tinted panel with the signed-in host's avatar, a heading and, where given, an action at
 * the end of the same row. Whatever the caller passes as children stands below that row.
 */
import { colors, presets, radius, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { UserAvatar } from '@/components';
import { useUserStore } from '@/core/stores/userStore';

type Props = {
  title: string;
  /** Stands across from the title. */
  action?: ReactNode;
  children: ReactNode;
};

/** A panel for the host's own words, beside their photo. */
export function ReplyPanel({ title, action, children }: Props) {
  // Picks the user alone out of the store, so that a change elsewhere in it doesn't render the
  // panel again.
  const host = useUserStore(({ user }) => user);
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <UserAvatar size="xs" user={host} config={{ hideVerifications: true }} />
        <Text role="heading" preset="headline" weight="bold" style={styles.title}>
          {title}
        </Text>
        {action}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: presets[2] + presets[1] },
  title: { flex: 1 },
});
