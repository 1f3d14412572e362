/*
 * Draws one wave crest, white unless told otherwise, positioned absolutely so that it adds no
 * height to its parent.
 */
import { colors } from 'korvane';
import { StyleSheet } from 'react-native';
import { waveHorizontalMargin } from './sheetLook';
import { WaveCrest } from './WaveCrest';

export function WaveOnlyHandle({ fill = colors.white }: { fill?: string }) {
  return <WaveCrest fill={fill} style={styles.wave} />;
}

/**
 * The negative top starts the wave 16 points above its parent's edge.
 */
const styles = StyleSheet.create({
  wave: { position: 'absolute', top: -16, left: waveHorizontalMargin, right: waveHorizontalMargin },
});
