import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '@/screens/App/auth/frame/TextButton';

/** The code was typed a step earlier, so the server's refusal alone would seem to be about the address. */
export function RefusedCodeNotice({ onMend }: { onMend(): void }) {
  return (
    <View style={styles.notice}>
      <Text role="alert" preset="subheadline" style={styles.words}>
        The code from our text message wasn't accepted. Correct it to finish signing up.
      </Text>
      <TextButton text="Re-enter code" onPress={onMend} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    padding: presets[3],
    paddingBottom: presets[1],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  words: { textAlign: 'center' },
});
