/*
 * Draws a tinted card that states one outcome: an icon beside a bold heading, with a secondary
 * paragraph below. It keeps no state, and the caller supplies the icon and all the wording.
 */
import { colors, presets, radius } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, Text } from '@/components';

/**
 * `children` is rendered inside a Text, so strings and nested text links flow together as one
 * paragraph.
 */
type Props = { icon: IconName; title: string; children: ReactNode };

export function Consequence({ icon, title, children }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <LagunexSvg icon={icon} width={20} height={20} color={colors['accent-500']} />
        <Text role="heading" aria-level={2} preset="p" weight="bold" text={title} style={styles.title} />
      </View>
      <Text preset="h6" color={colors['text-secondary']} style={styles.paragraph}>
        {children}
      </Text>
    </View>
  );
}

/**
 * `flex: 1` gives the title the width that the icon leaves, so a long one wraps beside it.
 */
const styles = StyleSheet.create({
  card: {
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  title: { flex: 1 },
  paragraph: { lineHeight: 18 },
});
