import { Text, type TextProps, Touchable } from 'korvane';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export const PRICE_LINK_HEIGHT = 20;

type Props = {
  text: string;
  /** In place of a text that says too little by itself. */
  accessibilityLabel?: string;
  weight?: TextProps['weight'];
  onPress(): void;
  style?: StyleProp<ViewStyle>;
};

/** A quiet way on from an amount. */
export const PriceLink = ({ text, accessibilityLabel, weight, onPress, style }: Props) => (
  <Touchable
    drawnHeight={PRICE_LINK_HEIGHT}
    aria-label={accessibilityLabel}
    onPress={onPress}
    style={[styles.link, style]}
  >
    <Text preset="caption" weight={weight} color="secondary" style={styles.underlined}>
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  link: { justifyContent: 'center', minHeight: PRICE_LINK_HEIGHT },
  underlined: { textDecorationLine: 'underline' },
});
