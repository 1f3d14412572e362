/*
 * Draws a coloured banner with an icon, two texts and a switch. It keeps no state: the switch
 * shows `value`, and a change goes out through `onValueChange` for the caller to store and pass
 * back. The variant picks one of two looks, whose box and text settings are spread over the shared
 * ones.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ThumbToggle } from '../controls/choices/ThumbToggle';
import { listingComplete } from '../copy/onboarding/listingComplete';
import { Icon } from '../icons/Icon';
import { presets } from '../presets';
import { Typography, type TypographyProps } from '../text/Typography';
import { colors } from '../tokens/colors';

const { grandOpening } = listingComplete;

type Look = { box: ViewStyle; title: TypographyProps; description: TypographyProps };

/**
 * Sets no corner radius, so the banner has square corners unless the caller's `style` rounds them.
 */
const COMPACT: Look = {
  box: { gap: 12, padding: 16 },
  title: { size: 'base', letterSpacing: 0.16 },
  description: { size: 'sm', weight: 'medium', letterSpacing: 0.07 },
};

const LARGE: Look = {
  box: { gap: 20, padding: 24, borderRadius: 24 },
  title: { variant: 'title', size: 'sm', lineHeight: 24, letterSpacing: -0.2 },
  description: { size: 'lg', weight: 'semibold', lineHeight: 24, letterSpacing: 0.09 },
};

type GrandOpeningDiscountProps = {
  value: boolean;
  onValueChange(value: boolean): void;
  variant?: 'mobile' | 'desktop';
  /**
   * An empty string leaves the visible title blank, but the switch then takes its spoken name from
   * the default title.
   */
  title?: string;
  description?: string;
  /**
   * Replaces only the look's size. On desktop the line height of 24 stays, so a larger size has to
   * fit in that.
   */
  descriptionSize?: TypographyProps['size'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Offers a host a launch discount for the listing that they have just completed. */
export function GrandOpeningDiscount({
  value,
  onValueChange,
  variant = 'mobile',
  title = grandOpening.title,
  description = grandOpening.description,
  descriptionSize,
  style,
  testID,
}: GrandOpeningDiscountProps) {
  const look = variant === 'mobile' ? COMPACT : LARGE;

  return (
    <View testID={testID} style={[styles.row, look.box, style]}>
      <Icon name="confetti" width={32} color="white" />
      <View style={styles.texts}>
        <Typography weight="bold" color="white" {...look.title}>
          {title}
        </Typography>
        <Typography color="white" {...look.description} {...(descriptionSize && { size: descriptionSize })}>
          {description}
        </Typography>
      </View>
      <ThumbToggle
        value={value}
        onValueChange={onValueChange}
        accessibilityLabel={title || grandOpening.title}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors['accent-800'] },
  texts: { flex: 1, gap: presets[1] },
});
