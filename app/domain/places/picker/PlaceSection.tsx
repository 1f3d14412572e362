/*
 * Draws one titled block of the picker: a row with the icon and a heading, then the children as
 * the caller passes them. The heading takes the width the icon leaves, so a long title wraps
 * beside the icon. The line of `separator` is a bottom border of the whole block, so it lies below
 * the children and not below the heading.
 */
import { colors, presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconKey, Text } from '@/components';

type Props = {
  icon: IconKey;
  title: string;
  /** A line under it. */
  separator?: boolean;
  children: ReactNode;
};

export const PlaceSection = ({ icon, title, separator, children }: Props) => (
  <View style={[styles.section, separator && styles.separator]}>
    <View style={styles.header}>
      <Icon icon={icon} />
      <Text role="heading" preset="h4" weight="bold" text={title} style={styles.title} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { paddingTop: presets[4], paddingBottom: presets[3] },
  separator: { borderBottomWidth: 1, borderBottomColor: colors['border-tertiary'] },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[2], marginBottom: presets[1] },
  title: { flex: 1 },
});
