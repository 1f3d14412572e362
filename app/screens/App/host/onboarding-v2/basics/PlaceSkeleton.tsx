/*
 * Draws a single loading placeholder, either a block that grows with its parent for a map or a bar
 * 56 high for a field, and presents it to screen readers as one busy element.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

export const PlaceSkeleton = ({ isMap = false }: { isMap?: boolean }) => (
  <View accessible aria-busy aria-label="Loading" style={styles.place}>
    <SkeletonLoader style={isMap ? styles.map : styles.field} />
  </View>
);

const styles = StyleSheet.create({
  place: { flexGrow: 1, paddingVertical: presets[3] },
  field: { height: 56, borderRadius: radius.lg },
  map: { flexGrow: 1, borderRadius: radius.xl },
});
