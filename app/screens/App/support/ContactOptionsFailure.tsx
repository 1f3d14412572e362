/*
 * Tells that the ways to reach support couldn't be loaded, and offers another try or the chat
 * instead.
 */
import { Button, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = { onRetry(): void; onOpenChat(): void };

export function ContactOptionsFailure({ onRetry, onOpenChat }: Props) {
  // `onRetry` is wrapped so that it's called without arguments: a press event must not reach a
  // function that may take options.
  return (
    <View>
      <Text role="alert" color="secondary" style={styles.message}>
        Something went wrong. Please try again or open support chat.
      </Text>
      <Button variant="ghost" labelColor="blue" fullWidth onPress={() => onRetry()}>
        Try again
      </Button>
      <Button variant="ghost" labelColor="blue" fullWidth onPress={onOpenChat}>
        Open support chat
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  message: { margin: presets[2], marginBottom: presets[3], textAlign: 'center' },
});
