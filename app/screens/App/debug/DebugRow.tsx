import { colors, Icon, type IconName, presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet } from 'react-native';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  label: string;
  icon?: IconName;
  mark?: ReactNode;
};

export function DebugRow({ label, icon, mark, ...rest }: Props) {
  return (
    <Pressable role="button" {...rest} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      {icon && <Icon name={icon} color="blue" />}
      <Text weight="semibold" style={styles.label}>
        {label}
      </Text>
      {mark}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
  },
  pressed: { backgroundColor: colors['accent-100'] },
  label: { flex: 1 },
});
