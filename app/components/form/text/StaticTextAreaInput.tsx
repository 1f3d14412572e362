/*
 * Draws a box for longer text under an optional heading, in one of two forms: the library's input
 * when `useOnboardingV2` says so and the box is not in a bottom sheet, otherwise a framed input
 * with a character counter. The first form hands `value` and `defaultValue` straight to its input.
 * The second keeps the typed text in state, so that the counter has a length to work with even if
 * the owner passes no `value`. A change there updates that state and is then reported through
 * `handleOnChange`.
 */
import { colors, TextInput as KorvaneTextInput, presets, radius, Text, textColor } from 'korvane';
import { useState } from 'react';
import { type FocusEvent, type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { bareInput } from '@/components/form/parts/bareInput';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import { FieldBox } from '@/components/form/parts/FieldBox';
import type { InputProps } from '@/components/form/parts/InputProps';
import { SheetTextInput } from '@/components/form/parts/SheetTextInput';
import { useField } from '@/components/form/parts/useField';
import { moderateScale } from '@/components/theme/scaling';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';

const LINES = 5;

export type StaticTextAreaInputProps = {
  /**
   * Without it no heading is drawn, and the box gets no label from here.
   */
  control?: { label?: string | null; sublabel?: string | null };
  /** No more than `characterLimit` can be typed. */
  rules?: { placeholder?: string; characterLimit?: number | null };
  handleOnChange?(text: string): void;
  /** An empty one leaves what was typed. */
  value?: string;
  defaultValue?: string;
  placeholderTextColor?: string;
  /** Hears which input has the focus, to scroll to it. */
  onFocus?(input: FocusEvent['currentTarget']): void;
  overrideContainerStyle?: StyleProp<ViewStyle>;

  multiline?: boolean;

  // The rest has no effect in the second generation of the host's screens, except in sheets.
  hideRemainingChars?: boolean;
  /** Shows the limit itself, not how much of it is left. */
  showStaticRemainingChars?: boolean;
  /**
   * Keeps the framed form in both generations, and swaps its input for the one made for sheets.
   */
  isBottomSheet?: boolean;
  /** For the box. */
  overrideStyle?: StyleProp<ViewStyle>;
  /**
   * Spread last over the framed input's props, so an entry here replaces the one built from the
   * other options. The second generation reads just `ref` and `accessibilityLabel` from it.
   */
  extraProps?: InputProps;
};

/** A labelled box for a longer text. */
export function StaticTextAreaInput({ overrideContainerStyle, ...props }: StaticTextAreaInputProps) {
  const isSecondGeneration = useOnboardingV2();
  const { control, rules, handleOnChange, value, defaultValue, onFocus, isBottomSheet } = props;
  // `FramedTextArea` receives `props` without these defaults and sets the same ones itself, so a
  // change to a default belongs in both places.
  const { multiline = true } = props;
  const { placeholderTextColor = colors['text-tertiary'] } = props;

  return (
    <View style={overrideContainerStyle}>
      {control && <ControlHeading control={control} />}
      {isSecondGeneration && !isBottomSheet ? (
        <KorvaneTextInput
          ref={props.extraProps?.ref}
          variant={multiline ? 'textarea' : 'basic'}
          accessibilityLabel={control?.label || props.extraProps?.accessibilityLabel}
          numberOfLines={multiline ? LINES : undefined}
          value={value}
          defaultValue={defaultValue}
          placeholder={rules?.placeholder}
          placeholderTextColor={placeholderTextColor}
          maxLength={rules?.characterLimit || undefined}
          onChangeText={handleOnChange}
          onFocus={(event) => onFocus?.(event.currentTarget)}
          containerStyle={styles.paper}
          // Darker than the placeholder, which is often a whole sentence and would pass for what was typed.
          style={styles.typed}
        />
      ) : (
        <FramedTextArea {...props} />
      )}
    </View>
  );
}

function FramedTextArea({
  control,
  rules,
  handleOnChange,
  value,
  defaultValue = '',
  placeholderTextColor = colors['text-tertiary'],
  onFocus,
  multiline = true,
  hideRemainingChars = false,
  showStaticRemainingChars = false,
  isBottomSheet = false,
  overrideStyle,
  extraProps,
}: StaticTextAreaInputProps) {
  // Read from `defaultValue` on the first render alone; a later change of that prop does not reach
  // the box.
  const [typed, setTyped] = useState(defaultValue);
  // A filled `value` wins over what was typed, so its owner must pass each change back for it to
  // show. With `value` '' and 'No' typed, the box shows 'No'.
  const text = value || typed;
  // Null and 0 both mean no limit. Passed on as it is, 0 would keep anything from being typed.
  const limit = rules?.characterLimit || undefined;
  const given: InputProps = {
    multiline,
    numberOfLines: multiline ? LINES : undefined,
    placeholder: rules?.placeholder,
    placeholderTextColor,
    maxLength: limit,
    value: text,
    // The state is set even when the owner controls `value`, so the latest typing is there to show
    // if `value` becomes empty.
    onChangeText(next) {
      setTyped(next);
      handleOnChange?.(next);
    },
    onFocus: (event) => onFocus?.(event.currentTarget),
    ...extraProps,
  };
  // `inputProps` is spread after `given` on the input, so what `useField` returns takes
  // precedence. An empty or null label becomes undefined here.
  const { isFocused, inputProps, focusInput } = useField(given, { label: control?.label || undefined });
  // Both are components defined outside this function, so the type stays the same from render to
  // render and React keeps the input mounted, with its focus.
  const Input = isBottomSheet ? SheetTextInput : TextInput;

  return (
    <>
      <FieldBox
        hasRing={isFocused}
        onPress={focusInput}
        style={[styles.box, multiline && styles.tallBox, overrideStyle]}
      >
        <Input
          textAlignVertical={multiline ? 'top' : 'center'}
          {...given}
          {...inputProps}
          style={[bareInput, extraProps?.style]}
        />
      </FieldBox>
      <Counter
        limit={limit}
        length={text.length}
        hideRemainingChars={hideRemainingChars}
        showStaticRemainingChars={showStaticRemainingChars}
      />
    </>
  );
}

type CounterProps = Pick<StaticTextAreaInputProps, 'hideRemainingChars' | 'showStaticRemainingChars'> & {
  limit?: number;
  length: number;
};

/**
 * Works on the length of the text on show, be it the owner's or the typed one.
 */
function Counter({ limit, length, hideRemainingChars, showStaticRemainingChars }: CounterProps) {
  // The static line ignores both `hideRemainingChars` and an empty box; the running count yields
  // to either. With a limit of 9 and length 0, the static form says 'Up to 9 characters' and the
  // other draws nothing.
  if (!limit || (!showStaticRemainingChars && (hideRemainingChars || length === 0))) return null;
  return (
    <Text preset="caption" color="secondary" style={styles.counter}>
      {showStaticRemainingChars
        ? `Up to ${limit} characters`
        : `${Math.max(0, limit - length)} characters remaining`}
    </Text>
  );
}

const styles = StyleSheet.create({
  // White, as the fields around it: on grey it would look switched off.
  paper: { backgroundColor: colors['background-primary'] },
  typed: { color: textColor.primary, letterSpacing: 0 },
  box: {
    paddingHorizontal: presets[3],
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: radius.sm,
    backgroundColor: colors['background-secondary'],
  },
  tallBox: { minHeight: moderateScale(110), alignItems: 'flex-start' },
  counter: { marginTop: presets[1] },
});
