/*
 * Stands in for the fan groups while they load, with one placeholder row per group and a busy
 * state for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { PictureRowLoading } from '@/components/loader/PictureRowLoading';
import { FAN_GROUPS } from './fanGroups';

export const FansGroupsSkeleton = () => (
  <View aria-busy aria-label="Loading your fans">
    {FAN_GROUPS.map((group) => (
      <PictureRowLoading key={group} pictureSize={48} widths={['45%', '90%']} style={styles.row} />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { height: 92 } });
