/*
 * Stands in for the list of first steps when they could not be loaded: the message has the alert
 * role, and the button hands the retry to the parent through onRetry.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components';

/** A `LoadFailure` for deep water. */
export const StepsFailure = ({ onRetry }: { onRetry(): void }) => (
  <View style={styles.notice}>
    <Text role="alert" color="white" style={styles.words}>
      Your next steps did not load.
    </Text>
    <Button preset="flexWidthBare" text="Try again" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: presets[3], padding: presets[4] },
  words: { textAlign: 'center' },
});
