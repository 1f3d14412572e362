import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing } from '@/components';

/** Stands where free time would, had the request not failed. */
export const DaysFailure = ({ onRetry }: { onRetry(): void }) => (
  <View style={styles.notice}>
    <Text role="alert" color="secondary" style={styles.words}>
      We couldn't load the free times. Check your connection and try again.
    </Text>
    <Button preset="smallPrimary" text="Try again" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    gap: presets[3],
    paddingVertical: presets[5],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  words: { textAlign: 'center' },
});
