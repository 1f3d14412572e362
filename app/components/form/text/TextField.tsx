/*
 * Draws a text input in a framed row, with its label above and a line for the error and the hint
 * below. Props that shape the frame are taken out by name; the rest pass through `useField` and on
 * to the input, masked or plain. Focus, error and disabled state are gathered into one list, which
 * picks the styles of both the row and the input from the preset's look. The text belongs to the
 * input or its owner; the state held here is whether a password is revealed.
 */
import { colors, Text, Touchable } from 'korvane';
import { type ReactNode, useState } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Button } from '@/components/button/Button';
import {
  BottomSheetMaskedTextInput,
  MaskedTextInput,
  type MaskedTextInputProps,
} from '@/components/form/mask/MaskedTextInput';
import { bareInput } from '@/components/form/parts/bareInput';
import { FieldBox } from '@/components/form/parts/FieldBox';
import { FieldError } from '@/components/form/parts/FieldError';
import type { InputProps } from '@/components/form/parts/InputProps';
import { SheetTextInput } from '@/components/form/parts/SheetTextInput';
import { useField } from '@/components/form/parts/useField';
import { pickPreset } from '@/components/text/pickPreset';
import { translate } from '@/components/text/translate';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { type FieldState, type TextFieldPreset, viewPresets } from './textFieldPresets';

/**
 * `style`, `ref` and `onChangeText` are left out because they differ here: `style` is for the row,
 * the ref comes as `forwardedRef`, and a change may carry a second value.
 */
export type TextFieldProps = Omit<InputProps, 'style' | 'ref' | 'onChangeText'> & {
  preset?: TextFieldPreset;
  label?: string;
  /** Stands in for an empty `label`, untranslated. */
  labelTx?: string;
  /** A screen reader still hears the label. */
  hideLabel?: boolean;
  placeholderTx?: string;
  /**
   * An empty string is the same as no error.
   */
  error?: string;
  /** A hint under the field, at the right. */
  subtext?: string;
  /**
   * Without it the subtext is plain text and cannot be pressed.
   */
  onSubtext?(): void;
  adornment?: ReactNode;
  adornmentPosition?: 'left' | 'right';
  /**
   * Adds a spinner to the row; the input can still be edited meanwhile.
   */
  loading?: boolean;
  /** The same as `editable={false}`. */
  disabled?: boolean;
  mask?: MaskedTextInputProps['mask'];
  /** Only a masked field gives the second value: the digits alone. */
  onChangeText?(text: string, extracted?: string): void;
  isBottomSheet?: boolean;
  /** An input without a mask takes the row's whole height. */
  flex?: boolean;
  /** For the label, the row and the line under it together. */
  wrapperStyle?: StyleProp<ViewStyle>;
  /** For the row. */
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  forwardedRef?: InputProps['ref'];
};

export function TextField({
  preset = 'default',
  label,
  labelTx,
  hideLabel = false,
  placeholder,
  placeholderTx,
  error,
  subtext,
  onSubtext,
  adornment,
  adornmentPosition = 'left',
  loading,
  disabled,
  mask,
  isBottomSheet = false,
  flex,
  secureTextEntry,
  wrapperStyle,
  style,
  inputStyle,
  forwardedRef,
  ...rest
}: TextFieldProps) {
  // Serves as the visible label and as the name given to `useField`, so `hideLabel` takes away
  // just the first.
  const title = label || labelTx;
  // `disabled` wins over `editable={true}`. Otherwise the caller's value stands, and undefined
  // means editable, which is why the state below is tested against false and not for falsiness.
  const editable = disabled ? false : rest.editable;
  const { isFocused, inputProps, focusInput, errorId } = useField(
    { ...rest, editable, ref: forwardedRef },
    { label: title, error },
  );
  // Starts hidden at each mount. It alters `secureTextEntry` on the same input, so revealing a
  // password does not remount the input or lose its text.
  const [isRevealed, setIsRevealed] = useState(false);

  const look = pickPreset(viewPresets, preset, 'default');
  // The order is the precedence, since later entries of a style array win: an error style
  // overrides a focus style, and a disabled one overrides both. A focused field with an error
  // gives base, selected, error. A state the look has no entry for yields undefined, which styling
  // ignores.
  const states: FieldState[] = ['base'];
  if (isFocused) states.push('selected');
  if (error) states.push('error');
  if (editable === false) states.push('disabled');

  // The order of the spreads matters. The caller may override the two keyboard settings,
  // `inputProps` from `useField` replaces the raw props of the same name, and the entries after it
  // cannot be overridden by either. In `style`, the caller's `inputStyle` likewise comes after the
  // preset's.
  const input = {
    // A revealed password is still no word for the keyboard to correct or learn.
    ...(secureTextEntry && ({ autoCorrect: false, autoCapitalize: 'none' } as const)),
    underlineColorAndroid: colors.transparent,
    ...rest,
    ...inputProps,
    editable,
    placeholder: translate(placeholderTx) ?? placeholder,
    secureTextEntry: secureTextEntry && !isRevealed,
    style: [
      bareInput,
      states.map((state) => look.input?.[state]),
      inputStyle,
      flex && !mask && styles.filling,
    ],
  };
  // The mask and the sheet are independent choices, which makes four possible inputs. A change of
  // either while the field is on screen mounts a new input.
  const PlainInput = isBottomSheet ? SheetTextInput : TextInput;
  const MaskedInput = isBottomSheet ? BottomSheetMaskedTextInput : MaskedTextInput;
  // The double negation keeps an adornment of 0 or '' from being rendered as bare text inside a
  // `View`, which React Native does not allow.
  const framedAdornment = !!adornment && <View style={look.adornment?.base}>{adornment}</View>;

  return (
    <View style={[styles.wrapper, wrapperStyle]}>
      {!!title && !hideLabel && (
        <Text preset="subheadline" weight="semibold">
          {title}
        </Text>
      )}
      <FieldBox
        hasRing={isFocused && !look.container.selected}
        onPress={focusInput}
        style={[states.map((state) => look.container[state]), style]}
      >
        {adornmentPosition === 'left' && framedAdornment}
        {mask ? (
          <MaskedInput {...input} mask={mask} placeholderTextColor={colors['text-tertiary']} />
        ) : (
          <PlainInput
            {...input}
            placeholderTextColor={rest.placeholderTextColor ?? colors['text-tertiary']}
          />
        )}
        {secureTextEntry && (
          <Button
            preset="linkInline4"
            text={isRevealed ? 'Hide' : 'Show'}
            style={styles.reveal}
            textStyle={styles.revealLabel}
            onPress={() => setIsRevealed(!isRevealed)}
          />
        )}
        {loading && (
          <ActivityIndicator
            accessibilityLabel="Loading"
            color={colors['neutralLight-500']}
            style={styles.spinner}
          />
        )}
        {adornmentPosition === 'right' && framedAdornment}
      </FieldBox>
      {!!(error || subtext) && (
        <View style={styles.line}>
          <FieldError id={errorId} message={error} weight="bold" style={styles.error} />
          {!!subtext && <Subtext text={subtext} onPress={onSubtext} />}
        </View>
      )}
    </View>
  );
}

const SUBTEXT_HEIGHT = 22;

/**
 * The same words are drawn with or without a handler; `Touchable` wraps them only when there is
 * something to press.
 */
function Subtext({ text, onPress }: { text: string; onPress?(): void }) {
  const words = (
    <Text preset="subheadline" weight="bold" style={styles.subtext}>
      {text}
    </Text>
  );
  if (!onPress) return words;

  return (
    <Touchable drawnHeight={SUBTEXT_HEIGHT} onPress={onPress} style={styles.subtextButton}>
      {words}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  wrapper: { width: '100%' },
  filling: { flex: 1, alignSelf: 'stretch' },
  // The link is taller than the text, and must not make this row taller than its neighbours.
  reveal: { marginLeft: horizontalSpacing.small, marginVertical: -2 },
  revealLabel: { color: colors['text-secondary'] },
  // At the sides only, or the row would grow while it loads.
  spinner: { paddingHorizontal: horizontalSpacing.medium },
  line: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    columnGap: horizontalSpacing.small,
    marginTop: verticalSpacing.tiny,
  },
  error: { flexShrink: 1 },
  subtext: { flexShrink: 1, textAlign: 'right' },
  subtextButton: { maxWidth: '70%' },
});
