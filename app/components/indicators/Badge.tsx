import { colors } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';

type BadgeProps = { backgroundColor?: string; style?: StyleProp<ViewStyle>; children?: ReactNode };

export function Badge({ backgroundColor = colors['accent-500'], style, children }: BadgeProps) {
  // A box is never smaller than its padding, which would stretch a dot of a given size.
  const isDot = !children && StyleSheet.flatten(style)?.width !== undefined;

  return <View style={[styles.badge, !isDot && styles.padded, { backgroundColor }, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  badge: { borderRadius: 5 },
  padded: { paddingHorizontal: horizontalSpacing.small, paddingVertical: verticalSpacing.tiny },
});
