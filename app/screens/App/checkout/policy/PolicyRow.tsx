/*
 * Lays out one line of the policy: an icon, a text that fills the width, and an optional control.
 */
import { colors, presets, Text, type TextProps } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';

type Props = {
  icon?: IconName;
  weight?: TextProps['weight'];
  /** Beside the text, at the right. */
  control?: ReactNode;
  /**
   * Belongs to the text alone, so it does not compete with a press on the control.
   */
  onPress?(): void;
  children: ReactNode;
};

export function PolicyRow({ icon = 'Check', weight = 'regular', control, onPress, children }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <LagunexSvg icon={icon} width={20} height={20} color={colors['icon-secondary']} />
      </View>
      <Text preset="subheadline" weight={weight} onPress={onPress} style={styles.text}>
        {children}
      </Text>
      {control}
    </View>
  );
}

/**
 * The icon is 20 wide in a column of 24, which leaves 2 on either side and keeps the texts
 * aligned.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[2] },
  icon: { width: 24, alignItems: 'center' },
  text: { flex: 1 },
});
