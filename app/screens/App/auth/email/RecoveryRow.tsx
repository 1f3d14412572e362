/*
 * Draws one pressable choice of a list: an icon in a round disc, a label, and a chevron at the far
 * end.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';

type Props = { icon: IconName; label: string; hasSeparator?: boolean; onPress(): void };

/**
 * Without `hasSeparator` the style array holds `false`, which React Native ignores, so the row
 * gets no line beneath it.
 */
export function RecoveryRow({ icon, label, hasSeparator = false, onPress }: Props) {
  return (
    <Touchable onPress={onPress} style={[styles.row, hasSeparator && styles.separated]}>
      <View style={styles.disc}>
        <LagunexSvg icon={icon} width={25} height={25} color={colors['accent-500']} />
      </View>
      <Text weight="semibold" style={styles.label}>
        {label}
      </Text>
      <LagunexSvg icon="ChevronRight" color={colors['icon-secondary']} />
    </Touchable>
  );
}

/**
 * The label's `flex: 1` takes the spare width, which keeps the chevron at the right edge however
 * short the text is.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  separated: { borderBottomWidth: 1, borderBottomColor: colors['border-secondary'] },
  disc: { padding: 10, borderRadius: radius.full, backgroundColor: colors['accent-100'] },
  label: { flex: 1 },
});
