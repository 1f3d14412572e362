import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** What the platform's text input takes. */
export type InputProps = TextInputProps & { ref?: Ref<TextInput> };
