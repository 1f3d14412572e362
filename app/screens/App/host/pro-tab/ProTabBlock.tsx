import { Icon, type IconName, isIconName, presets, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { ProTabDivider } from './ProTabDivider';

type Props = {
  /** The icon's name, from the server. */
  icon?: string | null;
  fallbackIcon: IconName;
  title?: string | null;
  /** Reaches from one edge of the screen to the other. */
  children: ReactNode;
};

/** One titled part of a section. */
export const ProTabBlock = ({ icon, fallbackIcon, title, children }: Props) => (
  <View style={styles.block}>
    <ProTabDivider />
    <View style={styles.titleRow}>
      <Icon name={isIconName(icon) ? icon : fallbackIcon} width={32} color="text-accent" />
      <Typography role="heading" variant="title" size="sm" weight="bold" style={styles.title}>
        {title}
      </Typography>
    </View>
    {children}
  </View>
);

/** Between the parts of a section, and on either side of the line that divides them. */
export const BLOCK_GAP = 28;

const styles = StyleSheet.create({
  block: { gap: presets[4] },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    marginTop: BLOCK_GAP - presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  title: { flex: 1 },
});
