/*
 * Lays out an offer as a row, with the icon tile first and the title and description in the space
 * that remains. The row sets no background, border or padding of its own; a wrapping banner
 * supplies them through containerStyle. The offer's highlight text goes on to the description,
 * which stresses it if the text has no bold marks.
 */
import { presets, Typography, type TypographyProps } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ParsedSmartPricingDisplay } from './parseSmartPricingDisplay';
import { SmartPricingDescriptionText } from './SmartPricingDescriptionText';
import { SmartPricingIconTile } from './SmartPricingIconTile';

type Props = {
  pricing: ParsedSmartPricingDisplay;
  containerStyle?: StyleProp<ViewStyle>;
  iconWrapperStyle?: StyleProp<ViewStyle>;
  /**
   * Left undefined, this and the two colours below fall back to the defaults of the description
   * text.
   */
  descriptionSize?: TypographyProps['size'];
  descriptionBaseColor?: TypographyProps['color'];
  descriptionHighlightColor?: TypographyProps['color'];
  testID?: string;
};

/** An offer's icon, title and sentence. */
export function SmartPricingBannerContent({
  pricing: { icon, title, description, highlightText },
  containerStyle,
  iconWrapperStyle,
  descriptionSize,
  descriptionBaseColor,
  descriptionHighlightColor,
  testID,
}: Props) {
  return (
    <View testID={testID} style={[styles.row, containerStyle]}>
      <View style={iconWrapperStyle}>
        <SmartPricingIconTile icon={icon} size={36} radius={10} />
      </View>
      <View style={styles.words}>
        {!!title && (
          <Typography weight="extrabold" color="green-900">
            {title}
          </Typography>
        )}
        <SmartPricingDescriptionText
          text={description}
          highlightText={highlightText}
          size={descriptionSize}
          baseColor={descriptionBaseColor}
          highlightColor={descriptionHighlightColor}
        />
      </View>
    </View>
  );
}

/**
 * Without flex on the words, a long sentence would keep its full width and run out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] + presets[1] },
  words: { flex: 1 },
});
