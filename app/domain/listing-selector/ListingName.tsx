import { radius, Text } from 'korvane';
import { StyleSheet } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/** Says under a screen's title which of the host's listings it changes. It keeps its place until that is known. */
export const ListingName = ({ listing }: { listing: { title?: string | null } | null | undefined }) =>
  listing ? (
    <Text color="secondary">{listing.title || 'Untitled listing'}</Text>
  ) : (
    <SkeletonLoader width="60%" height={24} style={styles.skeleton} />
  );

const styles = StyleSheet.create({ skeleton: { borderRadius: radius.sm } });
