/*
 * Hangs a crest above a view without height, so the content below it does not shift.
 */
import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { waveHorizontalMargin } from '@/components/sheet/parts/sheetLook';
import { WaveCrest } from './WaveCrest';

type Props = { fill?: string; inset?: number };

/** Takes no room: the wave rises above the place where it stands. */
export function WaveOnlyHandle({ fill = colors.white, inset = waveHorizontalMargin }: Props) {
  // The crest is 18 points high by default, so it reaches 2 points below its place, or 1 when an
  // inset of 0 runs it from side to side.
  return (
    <View style={styles.place}>
      <WaveCrest fill={fill} style={[styles.wave, { top: inset ? -16 : -17, left: inset, right: inset }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'stretch' },
  wave: { position: 'absolute' },
});
