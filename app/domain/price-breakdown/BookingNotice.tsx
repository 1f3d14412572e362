/*
 * Lays out a small coloured icon with a caption beside it, as used by the notices for advance
 * warnings and full-day pricing. The row aligns to its top, so the icon stays at the first line
 * when the text wraps.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, type LagunexSvgProps } from '@/components';

type Props = { icon: LagunexSvgProps['icon']; color: string; children: string };

/** One line above the price of a booking step. */
export function BookingNotice({ icon, color, children }: Props) {
  return (
    <View style={styles.row}>
      <LagunexSvg icon={icon} width={20} height={20} color={color} />
      <Text preset="caption" color="secondary" style={styles.words}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: presets[2] },
  words: { flex: 1 },
});
