/*
 * Renders a text input with its error below, and links the two by a generated id so that a screen
 * reader can tie the message to the input.
 */
import { presets } from 'korvane';
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { TextField, type TextFieldProps } from '@/components';
import { ErrorMessage } from './ErrorMessage';
import { fieldBox } from './fieldBox';

type Props = TextFieldProps & { label: string; hasFocus: boolean };

/** An input of the Account screen, with its error under it. */
export function AccountField({ error, hasFocus, ...rest }: Props) {
  const errorId = useId();

  // `rest` comes after the defaults, so a caller can override them, but not the styles that follow
  // it. Later boxes win: a focused field with an error looks faulty.
  return (
    <>
      <TextField
        autoCapitalize="none"
        autoCorrect={false}
        accessibilityHint={error}
        {...(error && { 'aria-invalid': true, 'aria-describedby': errorId })}
        {...rest}
        wrapperStyle={styles.wrapper}
        style={[fieldBox.idle, hasFocus && fieldBox.focused, !!error && fieldBox.faulty]}
      />
      <ErrorMessage id={errorId} message={error} />
    </>
  );
}

const styles = StyleSheet.create({ wrapper: { gap: presets[1] } });
