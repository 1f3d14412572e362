/*
 * Draws a rounded button with an icon and a fixed label, and hands the press straight to its
 * caller. It holds no state.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';

/** Invites the host to answer a review. */
export function ReplyPill({ onPress }: { onPress(): void }) {
  return (
    <Touchable onPress={onPress} style={styles.pill}>
      <LagunexSvg icon="Message" width={20} height={20} color={colors['text-accent']} />
      <Text preset="subheadline" weight="semibold" color="text-accent" style={styles.label}>
        Leave a public response
      </Text>
    </Touchable>
  );
}

/**
 * The label may shrink and wrap, so the height is only a minimum: a second line makes the pill
 * taller instead of being cut off.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
    backgroundColor: colors['accent-50'],
  },
  label: { flexShrink: 1 },
});
