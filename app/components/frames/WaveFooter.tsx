import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BottomWave } from '@/components/sheet/wave/BottomWave';
import { horizontalSpacing } from '@/components/theme/spacing';

/** The buttons of a screen under a wave. In the flow, so that the last section scrolls clear of it. */
export const WaveFooter = ({ children }: { children: ReactNode }) => (
  <BottomWave skipBottomInset style={styles.column} overrideWrapperStyle={styles.band}>
    {children}
  </BottomWave>
);

const styles = StyleSheet.create({
  band: { position: 'relative' },
  column: {
    flexDirection: 'column',
    alignItems: 'stretch',
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});
