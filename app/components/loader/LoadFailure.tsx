import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { useAnnouncement } from '@/components/useAnnouncement';

type Props = { message: string; buttonText?: string; onRetry(): void };

/** In the place of a part of a screen that did not load. */
export function LoadFailure({ message, buttonText = 'Try again', onRetry }: Props) {
  useAnnouncement(message);

  return (
    <View style={styles.notice}>
      <Text role="alert" color="secondary" style={styles.words}>
        {message}
      </Text>
      <Button preset="smallPrimary" text={buttonText} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: presets[3], paddingVertical: presets[5] },
  words: { textAlign: 'center' },
});
