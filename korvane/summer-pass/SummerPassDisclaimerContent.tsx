import { StyleSheet, Text } from 'react-native';
import { type DisclaimerRun, parseDisclaimer } from './parseDisclaimer';

function drawRun({ text, underline, strikethrough }: DisclaimerRun, position: number) {
  if (!underline && !strikethrough) return text;
  // The platform's own text, because ours would set a face and a colour in place of inheriting them.
  return (
    <Text key={position} style={underline ? styles.underlined : styles.struck}>
      {text}
    </Text>
  );
}

/** Inline runs only: place it inside a text, which gives it its type and colour. */
export function SummerPassDisclaimerContent({ disclaimerCopy }: { disclaimerCopy: string }) {
  return <>{parseDisclaimer(disclaimerCopy).map(drawRun)}</>;
}

const styles = StyleSheet.create({
  underlined: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
});
