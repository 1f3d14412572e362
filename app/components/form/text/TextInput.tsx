/*
 * Draws an input in a raised box, with an optional icon before it and, given a limit, a counter
 * under it. `useField` supplies the focus state, the props for the input and the function that
 * lets a press on the box focus it. No text is kept here: the counter is worked out from the
 * `value` prop at each render, so it moves only when the owner passes the new text back.
 */
import { colors, presets, Spacer, Text } from 'korvane';
import pluralize from 'pluralize';
import {
  TextInput as NativeTextInput,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { bareInput } from '@/components/form/parts/bareInput';
import { FieldBox } from '@/components/form/parts/FieldBox';
import type { InputProps } from '@/components/form/parts/InputProps';
import { SheetTextInput } from '@/components/form/parts/SheetTextInput';
import { useField } from '@/components/form/parts/useField';
import { LagunexSvg, type LagunexSvgProps } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';

/**
 * `style` goes to the box, so the input's own styling has a separate prop.
 */
type TextInputProps = Omit<InputProps, 'style'> & {
  /** For the box. */
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  icon?: LagunexSvgProps['icon'];
  iconColor?: string;
  isBottomSheet?: boolean;
};

/** An input on a raised white box. With a `maxLength` it counts what is left beyond `value`. */
export function TextInput({
  style,
  inputStyle,
  icon,
  iconColor = 'black',
  isBottomSheet = false,
  ...rest
}: TextInputProps) {
  // No label is given here, so a name for screen readers has to come among the caller's own props.
  const { isFocused, inputProps, focusInput } = useField(rest);
  const Input = isBottomSheet ? SheetTextInput : NativeTextInput;

  return (
    <>
      <FieldBox hasRing={isFocused} onPress={focusInput} style={[styles.box, style]}>
        {!!icon && <LagunexSvg icon={icon} color={iconColor} />}
        <Input
          placeholderTextColor={colors['text-tertiary']}
          {...rest}
          {...inputProps}
          style={[styles.input, inputStyle]}
        />
        <Spacer width={3} />
      </FieldBox>
      {!!rest.maxLength && (
        <>
          <Spacer height={3} />
          <Text preset="subheadline" color="tertiary">
            {pluralize('character', rest.maxLength - (rest.value?.length ?? 0), true)} remaining
          </Text>
        </>
      )}
    </>
  );
}

/**
 * The transparent border already takes up its width, so a `style` that colours it shifts nothing.
 * In `input`, `bareInput` is spread first and the spacing after it wins.
 */
const styles = StyleSheet.create({
  box: {
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.transparent,
    borderRadius: moderateScale(14),
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: verticalSpacing.small,
    boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)',
  },
  input: { ...bareInput, marginHorizontal: presets[2], paddingVertical: presets[2] },
});
