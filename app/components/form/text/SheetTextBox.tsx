import { colors, presets, radius, textColor } from 'korvane';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FieldBox } from '@/components/form/parts/FieldBox';
import { SheetTextInput } from '@/components/form/parts/SheetTextInput';
import { useField } from '@/components/form/parts/useField';
import { Fonts } from '@/components/theme/Fonts';

type Props = {
  /** For screen readers only: the sheet's title already shows it. */
  label: string;
  value: string;
  onChangeText(text: string): void;
  placeholder: string;
  maxLength?: number;
  style?: StyleProp<ViewStyle>;
};

/** Several lines of text in a sheet. It takes the room that is left, and gives way to the keyboard. */
export function SheetTextBox({ label, style, ...input }: Props) {
  const { isFocused, inputProps, focusInput } = useField({}, { label });
  return (
    <FieldBox hasRing={isFocused} onPress={focusInput} style={[styles.box, style]}>
      <SheetTextInput
        {...inputProps}
        {...input}
        multiline
        placeholderTextColor={colors['text-tertiary']}
        textAlignVertical="top"
        style={styles.text}
      />
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    alignItems: 'stretch',
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: radius.md,
    backgroundColor: colors['background-tertiary'],
  },
  text: {
    flex: 1,
    minWidth: 0,
    padding: presets[3],
    fontFamily: Fonts.Proxima_Regular,
    fontSize: 16,
    lineHeight: 22,
    color: textColor.primary,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
