import { colors } from 'korvane';
import { StyleSheet, Text, TextInput, type TextStyle, View } from 'react-native';
import { bareInput } from '@/components/form/parts/bareInput';
import type { InputProps } from '@/components/form/parts/InputProps';

type Props = Omit<InputProps, 'style'> & { written: string; isTyping: boolean; textStyle: TextStyle };

/**
 * An input whose text seems to be typed while you watch. The real input lies beneath with the whole text, so that its
 * height doesn't change, a screen reader reads it once, and the keyboard stays up.
 */
export function AutoTypedInput({ written, isTyping, textStyle, ...input }: Props) {
  return (
    <View style={styles.place}>
      <TextInput
        multiline
        textAlignVertical="top"
        placeholderTextColor={colors['text-tertiary']}
        {...input}
        style={[bareInput, styles.input, textStyle, isTyping && styles.unseen]}
      />
      {isTyping && (
        <Text aria-hidden style={[bareInput, textStyle, styles.written]}>
          {written}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, minWidth: 0 },
  input: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto' },
  unseen: { opacity: 0 },
  written: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
