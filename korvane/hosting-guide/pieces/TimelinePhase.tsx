/*
 * Draws one phase of a vertical timeline: a disc with an icon on the left, its label and content
 * on the right. The line below the disc has no length of its own: the row stretches the rail to
 * the height of the content, and the line fills what the disc leaves.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconNames';
import { Disc } from '../../layout/Disc';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';

/**
 * Shared by the disc, the rail's width and the label's least height, which keeps a one-line label
 * centred on the disc.
 */
const STOP = 36;

type Props = { icon: IconName; label: string; isLast?: boolean; children: ReactNode };

export function TimelinePhase({ icon, label, isLast, children }: Props) {
  return (
    <View style={styles.phase}>
      <View style={styles.rail}>
        <Disc side={STOP} style={styles.stop}>
          <Icon name={icon} width={20} color="text-accent" />
        </Disc>
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={[styles.content, isLast && styles.last]}>
        <View style={styles.label}>
          <Typography size="sm" weight="bold" color="text-accent">
            {label}
          </Typography>
        </View>
        {children}
      </View>
    </View>
  );
}

/**
 * The room between phases is padding inside `content`, not a margin outside, so the rail spans it
 * and the line reaches the next phase.
 */
const styles = StyleSheet.create({
  phase: { flexDirection: 'row', gap: 12 },
  rail: { width: STOP, alignItems: 'center' },
  stop: { backgroundColor: colors['accent-100'] },
  line: { flex: 1, width: 2, backgroundColor: colors['accent-200'] },
  content: { flex: 1, gap: presets[3], paddingBottom: presets[6] },
  last: { paddingBottom: 0 },
  label: { minHeight: STOP, justifyContent: 'center', marginBottom: -presets[2] },
});
