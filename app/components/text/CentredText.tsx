import { Text, type TextProps } from 'korvane';
import { StyleSheet, type TextStyle } from 'react-native';

/** Centred words, in lines of about the same length. */
export const CentredText = ({ style, ...rest }: TextProps) => (
  <Text textBreakStrategy="balanced" {...rest} style={[styles.centred, evenLines, style]} />
);

/** The browser's word for a balanced `textBreakStrategy`. */
const evenLines = { textWrap: 'balance' } as TextStyle;

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
