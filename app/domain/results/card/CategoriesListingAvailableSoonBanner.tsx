/*
 * Gets its sentence from `availableSoonText` and draws it in a dark pill on a layer over the whole
 * parent. The layer takes no touches, so what lies beneath can still be pressed.
 */
import { colors, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, verticalSpacing } from '@/components';
import { availableSoonText } from './cardTexts';

type Props = { nextAvailableDay?: string | null; searchedDate?: string; dayForm?: 'Jul 4' | 'July 4' };

/** Lies in the middle of its parent, when the listing is free only well after the day in question. */
export function CategoriesListingAvailableSoonBanner({ nextAvailableDay, searchedDate, dayForm }: Props) {
  const text = availableSoonText(nextAvailableDay, searchedDate, dayForm);
  // This is the one place that decides whether the banner shows. The rule about the days lies in
  // the text's function.
  if (!text) return null;

  return (
    <View style={[StyleSheet.absoluteFill, styles.overlay]}>
      <View style={styles.pill}>
        <LagunexSvg icon="ClockWaiting" width={18} fill={colors.white} />
        <Text preset="subheadline" weight="semibold" color="white" style={styles.text}>
          {text}
        </Text>
      </View>
    </View>
  );
}

/**
 * The B3 after the colour is its opacity, 179 of 255 or about 70 %. `flexShrink` lets a long text
 * wrap inside the pill.
 */
const styles = StyleSheet.create({
  overlay: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  pill: {
    maxWidth: '94%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: horizontalSpacing.small,
    paddingHorizontal: horizontalSpacing.medium,
    paddingVertical: verticalSpacing.small,
    borderRadius: radius.full,
    backgroundColor: `${colors['blackAlpha-full']}B3`,
  },
  text: { flexShrink: 1 },
});
