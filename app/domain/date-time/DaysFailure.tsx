import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadFailure } from '@/components';

/** Stands where free time would, had the request not failed. */
export const DaysFailure = ({ onRetry }: { onRetry(): void }) => (
  <View style={styles.margins}>
    <LoadFailure message="We couldn't load the free times." onRetry={onRetry} />
  </View>
);

const styles = StyleSheet.create({ margins: { paddingHorizontal: horizontalSpacing.midLarge } });
