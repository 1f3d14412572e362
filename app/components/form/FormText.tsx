/*
 * Lays out a labelled text input as a row of a form, with an optional description, prefix, error
 * and divider. `useField` receives the input's props together with the label and the error. It
 * gives back the focus state that shows the ring, the props that go on the input, the handler that
 * lets a press on the box focus it, and the id of the error.
 */
import { Text, textColor } from 'korvane';
import { StyleSheet, TextInput, View } from 'react-native';
import { Spacer } from '@/components/primitives/Spacer';
import { palette } from '@/components/theme/palette';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { bareInput } from './bareInput';
import { FieldBox } from './FieldBox';
import { FieldError } from './FieldError';
import type { InputProps } from './InputProps';
import { useField } from './useField';

/**
 * Shared by the border of an invalid box and its ring, so that the two match while the input has
 * the focus.
 */
const ERROR_BORDER = '#f86849';

export type FormTextProps = InputProps & {
  label: string;
  description?: string;
  /** Stands before the input, and is no part of its value. */
  prefix?: string;
  /**
   * An empty string counts as no error: the box keeps its usual look and nothing is drawn below
   * it.
   */
  errorMessage?: string;
  showDivider?: boolean;
};

/** One row of a form, with the room above and below it. */
export function FormText({
  label,
  description,
  prefix,
  errorMessage,
  showDivider = false,
  style,
  ...rest
}: FormTextProps) {
  const { isFocused, inputProps, focusInput, errorId } = useField(rest, { label, error: errorMessage });

  // The `!!` turns an empty string into false, as React Native allows bare text only inside a
  // Text. `inputProps` is spread after `rest`, so what `useField` returns wins over the caller's
  // props.
  return (
    <View>
      <Spacer height={verticalSpacing.midLarge} />
      <Text weight="bold">{label}</Text>
      {!!description && (
        <Text preset="subheadline" color="tertiary">
          {description}
        </Text>
      )}
      <Spacer height={verticalSpacing.small} />
      <FieldBox
        hasRing={isFocused}
        ringColor={errorMessage ? ERROR_BORDER : undefined}
        onPress={focusInput}
        style={[styles.box, !!errorMessage && styles.invalid]}
      >
        {!!prefix && (
          <>
            <Text style={styles.prefix}>{prefix}</Text>
            <Spacer width={1} />
          </>
        )}
        <TextInput
          placeholderTextColor={textColor.tertiary}
          textAlignVertical={rest.multiline ? 'top' : undefined}
          {...rest}
          {...inputProps}
          style={[styles.input, !!prefix && styles.afterPrefix, style]}
        />
      </FieldBox>
      {!!errorMessage && (
        <>
          <Spacer height={verticalSpacing.small} />
          <FieldError id={errorId} message={errorMessage} />
        </>
      )}
      <Spacer height={verticalSpacing.midLarge} />
      {showDivider && <View style={styles.divider} />}
    </View>
  );
}

/**
 * `afterPrefix` follows `input` in the style list and so replaces its left padding, since the
 * prefix already brings the margin at the box's edge.
 */
const styles = StyleSheet.create({
  box: { backgroundColor: palette.athensGray, borderRadius: moderateScale(10) },
  invalid: { borderWidth: 0.5, borderColor: ERROR_BORDER },
  prefix: { marginLeft: horizontalSpacing.medium },
  input: {
    ...bareInput,
    letterSpacing: 0,
    paddingVertical: verticalSpacing.medium,
    paddingLeft: horizontalSpacing.medium,
    paddingRight: horizontalSpacing.medium,
  },
  afterPrefix: { paddingLeft: horizontalSpacing.tiny },
  divider: { height: 1, backgroundColor: palette.graySelector },
});
