/*
 * Draws a labelled text input with an optional prefix before it and an error under it. `useField`
 * ties these together: it gives the focus state for the ring, the handlers and accessibility props
 * for the input, and the id by which the input points to its error. The text itself stays with the
 * caller, whose input props are passed through.
 */
import { colors, Text } from 'korvane';
import { StyleSheet, TextInput } from 'react-native';
import { bareInput } from '@/components/form/parts/bareInput';
import { FieldBox } from '@/components/form/parts/FieldBox';
import { FieldError } from '@/components/form/parts/FieldError';
import type { InputProps } from '@/components/form/parts/InputProps';
import { useField } from '@/components/form/parts/useField';
import { Spacer } from '@/components/primitives/Spacer';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { FormRow, type FormRowProps } from './FormRow';

const ERROR_BORDER = '#f86849';

type FormTextProps = InputProps &
  FormRowProps & {
    /** Stands before the input, and is no part of its value. */
    prefix?: string;
    /**
     * An empty string counts as no error for the border, the ring and the message alike.
     */
    errorMessage?: string;
  };

export function FormText({
  label,
  description,
  prefix,
  errorMessage,
  showDivider,
  style,
  ...rest
}: FormTextProps) {
  // Takes `rest` whole, because `inputProps` replace the caller's ref and its focus and blur
  // handlers on the input, and call them from within. With `editable` false, `focusInput` is
  // undefined and the box claims no presses.
  const { isFocused, inputProps, focusInput, errorId } = useField(rest, { label, error: errorMessage });

  return (
    <FormRow label={label} description={description} showDivider={showDivider}>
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
          placeholderTextColor={colors['text-tertiary']}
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
    </FormRow>
  );
}

/**
 * The paddings of `input` hold against the zero `padding` in `bareInput`, since React Native
 * prefers the more specific key. `afterPrefix` then replaces the left one, as the prefix brings
 * its own margin.
 */
const styles = StyleSheet.create({
  box: { backgroundColor: colors['background-secondary'], borderRadius: moderateScale(10) },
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
});
