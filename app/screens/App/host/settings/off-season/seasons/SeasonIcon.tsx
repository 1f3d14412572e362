/*
 * Puts a season's tile next to its legend text, both looked up by the same season.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SeasonTile } from './SeasonTile';
import { SEASON_DETAILS, type Season } from './seasonDetails';

/** A row of the legend. */
export const SeasonIcon = ({ season }: { season: Season }) => (
  <View style={styles.row}>
    <SeasonTile season={season} />
    <Text preset="subheadline" color="secondary" style={styles.legend}>
      {SEASON_DETAILS[season].legend}
    </Text>
  </View>
);

/**
 * The text takes the width beside the tile and wraps there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  legend: { flex: 1 },
});
