/*
 * Draws a heading marked with a sun and, below it, one line with a check mark for each perk.
 * Without perks, whether null or missing, the heading stands alone.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import type { SummerPassCopy } from './SummerPassCopy';

/**
 * U+FE0F asks for the emoji form of the sign instead of the plain text one.
 */
const SUN = '\u2600\uFE0F';

export function SummerPassBenefits({ benefitsText, perks }: Pick<SummerPassCopy, 'benefitsText' | 'perks'>) {
  // Each perk's text is also its key, so no two perks in a list may be the same.
  return (
    <View style={styles.lines}>
      <View style={styles.line}>
        <Typography aria-hidden color="yellow-500" style={styles.mark}>
          {SUN}
        </Typography>
        <Typography weight="bold" color="text-on-inverse-primary" style={styles.text}>
          {benefitsText}
        </Typography>
      </View>
      {perks?.map((perk) => (
        <View key={perk} style={styles.line}>
          <Icon name="check" width={18} color="whiteAlpha-full" style={styles.check} />
          <Typography weight="medium" color="text-on-inverse-primary" style={styles.text}>
            {perk}
          </Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * The check is 18 wide with a margin of 3 on both sides, which makes 24, the sun's least width;
 * change them together, or the texts no longer line up.
 */
const styles = StyleSheet.create({
  lines: { gap: presets[2] },
  line: { flexDirection: 'row', gap: presets[2] },
  // Both marks fill a square as high as one line.
  mark: { minWidth: 24, textAlign: 'center' },
  check: { margin: 3 },
  text: { flex: 1 },
});
