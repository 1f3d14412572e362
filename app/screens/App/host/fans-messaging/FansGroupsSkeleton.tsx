import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { FAN_GROUPS } from './fanGroups';

export const FansGroupsSkeleton = () => (
  <View aria-busy aria-label="Loading your fans">
    {FAN_GROUPS.map((group) => (
      <View key={group} style={styles.row}>
        <SkeletonLoader width={48} height={48} style={styles.picture} />
        <View style={styles.words}>
          <SkeletonLoader width="45%" height={18} style={styles.line} />
          <SkeletonLoader width="90%" height={14} style={styles.line} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], height: 92 },
  words: { flex: 1, gap: presets[2] },
  picture: { borderRadius: 24 },
  line: { borderRadius: 7 },
});
