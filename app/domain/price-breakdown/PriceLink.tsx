import { Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';

const HEIGHT = 20;

/** A quiet way on from an amount. */
export const PriceLink = ({ text, onPress }: { text: string; onPress(): void }) => (
  <Touchable drawnHeight={HEIGHT} onPress={onPress} style={styles.link}>
    <Text preset="caption" color="secondary" style={styles.underlined}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { justifyContent: 'center', minHeight: HEIGHT },
  underlined: { textDecorationLine: 'underline' },
});
