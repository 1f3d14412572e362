/*
 * Shows a fan group with its number of fans as a small rounded label, such as "Followers (4)".
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { FanGroup } from '@/domain/hosting/fansStore';
import { fanGroups } from './fanGroups';

export function FansGroupPill({ type, total }: { type: FanGroup; total: number }) {
  const { title, Picture } = fanGroups[type];
  return (
    <View style={styles.pill}>
      <Picture aria-hidden width={22} height={22} />
      <Text preset="subheadline" weight="semibold" style={styles.words}>
        {`${title} (${total})`}
      </Text>
    </View>
  );
}

/**
 * The pill is at most as wide as its container, and the words may shrink, so a long title wraps
 * instead of overflowing.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    maxWidth: '100%',
    paddingVertical: presets[1],
    paddingLeft: presets[2],
    paddingRight: 12,
    borderRadius: radius.full,
    backgroundColor: colors['background-tertiary'],
  },
  words: { flexShrink: 1 },
});
