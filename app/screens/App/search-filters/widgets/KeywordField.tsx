/*
 * A search field that keeps its text to itself until the guest is done. A blur or a flush of
 * pending edits hands the text to `onCommit` and empties the field, while a cancel empties it
 * without a report. The parent never sees the single keystrokes.
 */
import { colors, presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { bareInput } from '@/components/form/bareInput';
import { FieldBox } from '@/components/form/FieldBox';
import { useField } from '@/components/form/useField';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { usePendingEdit } from '@/domain/search/widgets/usePendingEdit';

type Props = { label: string; onCommit: (text: string) => void };

/** Hands over what was typed when it is left. */
export function KeywordField({ label, onCommit }: Props) {
  const [text, setText] = useState('');
  const clear = () => setText('');
  // Blur and flush share this function. The first one empties the field, so the other finds no
  // text after the next render and does not report twice.
  const commit = () => {
    if (!text) return;
    clear();
    onCommit(text);
  };
  // On the phone a press on the screen's button leaves the focus here.
  usePendingEdit(text !== '', { flush: commit, cancel: clear });
  // `inputProps` carries the label and the blur handler to the input, so a prop set after the
  // spread would replace one of the same name.
  const { isFocused, inputProps, focusInput } = useField({ accessibilityLabel: label, onBlur: commit });

  return (
    <FieldBox hasRing={false} onPress={focusInput} style={[styles.box, isFocused && styles.focused]}>
      <LagunexSvg
        icon="SearchLeft"
        width={moderateScale(18)}
        height={moderateScale(18)}
        color={colors['text-primary']}
      />
      <TextInput
        {...inputProps}
        value={text}
        onChangeText={setText}
        placeholder="Backyard, grill, luxury..."
        placeholderTextColor={colors['text-tertiary']}
        autoComplete="off"
        textContentType="none"
        returnKeyType="done"
        style={styles.input}
      />
    </FieldBox>
  );
}

/**
 * The border keeps its width and only takes another colour on focus, so the content does not jump.
 */
const styles = StyleSheet.create({
  box: {
    height: 56,
    gap: presets[2],
    paddingHorizontal: presets[3],
    borderWidth: 2,
    borderRadius: 25,
    borderColor: colors['background-tertiary'],
    backgroundColor: colors['background-tertiary'],
  },
  focused: { borderColor: colors['border-inverse'] },
  input: bareInput,
});
