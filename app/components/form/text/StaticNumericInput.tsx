import { colors, presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { bareInput } from '@/components/form/parts/bareInput';
import { FieldBox } from '@/components/form/parts/FieldBox';
import { SheetTextInput } from '@/components/form/parts/SheetTextInput';
import { useField } from '@/components/form/parts/useField';
import { moderateScale } from '@/components/theme/scaling';

type StaticNumericInputProps = {
  /** Hears the text as it was typed. */
  handleOnChange?(text: string): void;
  /** An empty value, or 0, leaves in the box what was typed. */
  value?: string | number | null;
  /** The caller knows all that was typed: the box then shows `value` alone, also an empty one. */
  isControlled?: boolean;
  defaultValue?: string;
  /** Without it, the keyboard has no decimal point. */
  hasDecimals?: boolean;
  prefix?: string;
  suffix?: string;
  editable?: boolean;
  onBlur?(): void;
  accessibilityLabel?: string;
  /** For the box. */
  overrideStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A small box for a number. */
export function StaticNumericInput({
  handleOnChange,
  value,
  isControlled = false,
  defaultValue = '',
  hasDecimals = false,
  prefix,
  suffix,
  editable = true,
  onBlur,
  accessibilityLabel,
  overrideStyle,
  textStyle,
}: StaticNumericInputProps) {
  const [typed, setTyped] = useState(defaultValue);
  const isEmpty = !value || Number(value) === 0;
  const { isFocused, inputProps, focusInput } = useField({ editable, onBlur, accessibilityLabel });

  return (
    <View style={styles.row}>
      <FieldBox hasRing={isFocused} onPress={focusInput} style={[styles.box, overrideStyle]}>
        {!!prefix && <Text>{prefix}</Text>}
        <SheetTextInput
          {...inputProps}
          editable={editable}
          inputMode={hasDecimals ? 'decimal' : 'numeric'}
          placeholder="0"
          placeholderTextColor={colors['text-tertiary']}
          value={isEmpty && !isControlled ? typed : String(value ?? '')}
          onChangeText={(text) => {
            setTyped(text);
            handleOnChange?.(text);
          }}
          style={[bareInput, styles.text, textStyle]}
        />
      </FieldBox>
      {!!suffix && (
        <Text color="secondary" weight="semibold">
          {suffix}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  box: {
    width: moderateScale(60),
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors['gray-1'],
    borderRadius: radius.sm,
    backgroundColor: colors['gray-3'],
  },
  text: { height: moderateScale(40), textAlign: 'center' },
});
