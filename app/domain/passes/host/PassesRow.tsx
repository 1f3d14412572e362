/*
 * Draws a bordered, pressable row with an icon, a label that takes the free width, and a chevron
 * at the end. Where it leads is up to the caller's `onPress`.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';

/**
 * Exported so that a placeholder can match it. It is a minimum, so a label of several lines makes
 * its row higher.
 */
export const ROW_HEIGHT = 56;

type Props = { icon: IconName; label: string; onPress(): void };

/** Leads from a screen of a listing's passes to what belongs to it. */
export const PassesRow = ({ icon, label, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    <LagunexSvg icon={icon} width={24} height={24} color={colors['text-primary']} />
    <Text weight="semibold" style={styles.label}>
      {label}
    </Text>
    <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: ROW_HEIGHT,
    paddingVertical: presets[2],
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderRadius: radius.lg,
    borderColor: colors['border-primary'],
    backgroundColor: colors.white,
  },
  label: { flex: 1 },
});
