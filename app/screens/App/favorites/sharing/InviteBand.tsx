/*
 * Draws its children on an inverted wave in the accent colour, with equal padding above and below,
 * whatever those children are.
 */
import { colors, presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GenericWave } from '@/components';

/** The blue band below an invitation. */
export const InviteBand = ({ children }: { children: ReactNode }) => (
  <GenericWave waveInversed fillColor={colors['accent-500']} childrenStyle={styles.band}>
    {children}
  </GenericWave>
);

const styles = StyleSheet.create({
  band: { paddingVertical: presets[2] },
});
