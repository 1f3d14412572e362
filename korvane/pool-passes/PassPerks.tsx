/*
 * Lists the perks of a pass in one colour, either as a checklist with a tick before each perk or
 * as centred lines without ticks.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import type { ColorToken } from '../tokens/colors';

type Props = { perks: readonly string[]; isChecklist: boolean; color: ColorToken };

/**
 * The text of a perk is also its React key, so the perks of one list have to differ from each
 * other. An empty array still renders the list's container.
 */
export function PassPerks({ perks, isChecklist, color }: Props) {
  return (
    <View role="list" style={styles.list}>
      {perks.map((perk) => (
        <View key={perk} role="listitem" style={styles.perk}>
          {isChecklist && <Icon name="check-thin" width={20} color={color} style={styles.check} />}
          <Typography weight="medium" color={color} style={[styles.text, !isChecklist && styles.centred]}>
            {perk}
          </Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * `flex: 1` gives the text the rest of the row, which centring needs and which makes a long perk
 * wrap beside its tick.
 */
const styles = StyleSheet.create({
  list: { gap: presets[2] },
  perk: { flexDirection: 'row', gap: presets[2] },
  // Level with the first line of a perk that wraps.
  check: { marginTop: 2 },
  text: { flex: 1 },
  centred: { textAlign: 'center' },
});
