/*
 * Stacks two crests, each joined to a block of its own colour, in a clipped box that begins 10
 * points above its parent. The box ignores touches, so whatever lies beneath it stays pressable.
 */
import { colors } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { verticalScale } from '@/components/theme/scaling';
import { WaveCrest } from './WaveCrest';

/** White water with a pale swell behind it: the top edge of a footer. */
export function Wave({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.wave, style]}>
      <View style={styles.swell}>
        <WaveCrest fill={colors['accent-200']} height={10} />
        <View style={styles.shallows} />
      </View>
      <WaveCrest fill={colors.white} height={12} style={styles.crest} />
      <View style={styles.water} />
    </View>
  );
}

/**
 * The swell is 144% as wide as the box, so its crests do not line up with the white ones. It ends
 * at 10 - 1 + 14 = 23 points, just where the white crest does (11 + 12). The margins of -1 overlap
 * crest and block, leaving no seam.
 */
const styles = StyleSheet.create({
  wave: {
    position: 'absolute',
    top: -10,
    left: 0,
    right: 0,
    height: verticalScale(110),
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  swell: { position: 'absolute', top: 0, left: '-14%', right: '-30%' },
  shallows: { height: 14, marginTop: -1, backgroundColor: colors['accent-200'] },
  crest: { marginTop: 11, marginBottom: -1 },
  water: { flex: 1, backgroundColor: colors.white },
});
