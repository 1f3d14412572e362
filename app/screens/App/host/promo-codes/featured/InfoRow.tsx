/*
 * Draws a row with an icon in a tinted disc and, beside it, a text that can go on with a pill and
 * a second text, wrapping where the width runs out.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { Drawing } from '@/components';
import { PromoPill } from '@/domain/hosting/promo-codes/PromoPill';

type Props = {
  Icon: Drawing;
  text1: string;
  /** Stands out between the two texts. */
  badge?: string;
  /**
   * Left out when empty as well as when missing. The `!!` keeps a bare empty string out of the
   * `View`.
   */
  text2?: string;
};

/** One of the things that a featured code brings. */
export const InfoRow = ({ Icon, text1, badge, text2 }: Props) => (
  <View style={styles.row}>
    <View style={styles.disc}>
      <Icon aria-hidden width={24} height={24} color={colors['text-accent']} />
    </View>
    <View style={styles.words}>
      <Text>{text1}</Text>
      {!!badge && <PromoPill text={badge} />}
      {!!text2 && <Text>{text2}</Text>}
    </View>
  </View>
);

/**
 * Half of it is the corner radius, 22, which makes the square a circle. The icon of 24 has 10 left
 * on each side.
 */
const DISC = 44;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: colors['accent-100'],
  },
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
});
