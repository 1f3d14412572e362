import { MIN_TARGET, presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/components';

/** A step's quiet second action. Its words come as `text` or as children. */
export function TextButton({ style, ...rest }: ButtonProps) {
  return <Button preset="linkInline" {...rest} style={[styles.button, style]} />;
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', minHeight: MIN_TARGET, paddingHorizontal: presets[3] },
});
