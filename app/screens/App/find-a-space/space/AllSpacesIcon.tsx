import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components';

const TILES = ['background-accent', 'light-orange', 'green', 'lagunex-brand-pink'] as const;

export const AllSpacesIcon = () => (
  <View aria-hidden style={styles.box}>
    {TILES.map((name) => (
      <View key={name} style={[styles.tile, { backgroundColor: colors[name] }]} />
    ))}
  </View>
);

const TILE = moderateScale(6);
const GAP = moderateScale(4);

const styles = StyleSheet.create({
  box: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, width: 2 * TILE + GAP },
  tile: { width: TILE, height: TILE, borderRadius: moderateScale(2) },
});
