import { evenLines, Text, type TextProps } from 'korvane';
import { StyleSheet } from 'react-native';

/** Centred words, in lines of about the same length. */
export const CentredText = ({ style, ...rest }: TextProps) => (
  <Text textBreakStrategy="balanced" {...rest} style={[styles.centred, evenLines, style]} />
);

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
