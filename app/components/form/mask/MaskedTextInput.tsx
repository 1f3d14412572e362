import { TextInput } from 'react-native';
import { type MaskedTextInputProps, useMask } from './useMask';

export type { MaskedTextInputProps };

/** A bare input that formats digits as they are typed. */
export function MaskedTextInput(props: MaskedTextInputProps) {
  return <TextInput {...useMask(props)} />;
}
