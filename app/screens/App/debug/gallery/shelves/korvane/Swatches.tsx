/*
 * Lays out named colours as a grid of painted tiles with the name under each, inside a single
 * captioned Specimen.
 */
import { colors, presets, radius, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

type Props = {
  caption: string;
  /**
   * The name is both the text shown and the React key, so it must be unique within one grid.
   */
  swatches: [name: string, color: string][];
  /** For tints of white. */
  dark?: boolean;
};

export function Swatches({ caption, swatches, dark }: Props) {
  return (
    <Specimen caption={caption} dark={dark}>
      <View style={styles.grid}>
        {swatches.map(([name, color]) => (
          <View key={name} style={styles.cell}>
            <View style={[styles.paint, { backgroundColor: color }]} />
            <Typography selectable size="xxs" color={dark ? 'text-on-inverse-secondary' : 'text-secondary'}>
              {name}
            </Typography>
          </View>
        ))}
      </View>
    </Specimen>
  );
}

/**
 * Four cells of 25% fill a row. The negative margin cancels the cells' outer padding, so the first
 * and last tiles line up with the edges of the Specimen; change both together.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: presets[2], marginHorizontal: -presets[1] },
  cell: { gap: presets[1], width: '25%', paddingHorizontal: presets[1] },
  paint: { height: presets[5], borderWidth: 1, borderRadius: radius.sm, borderColor: colors['blackAlpha-8'] },
});
