import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components';

export function AmenitiesFailure({ onRetry }: { onRetry(): void }) {
  return (
    <View style={styles.notice}>
      <Text role="alert">Unable to load amenities.</Text>
      <Button preset="smallPrimary" text="Tap to retry" onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: presets[3], paddingVertical: presets[6] },
});
