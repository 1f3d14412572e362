import { StyleSheet } from 'react-native';
import { verticalScale } from '@/components/theme/scaling';
import { TextField, type TextFieldProps } from './TextField';

/** A `TextField` of several lines. An `inputStyle` replaces its height rather than adding to it. */
export function TextArea({ preset = 'outlined', inputStyle = styles.input, ...rest }: TextFieldProps) {
  return <TextField preset={preset} inputStyle={inputStyle} {...rest} multiline textAlignVertical="top" />;
}

const styles = StyleSheet.create({
  input: { height: verticalScale(65) },
});
