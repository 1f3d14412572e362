/*
 * Draws an award as a medal of 68 by 93 points, with the mark, the name, the city, the wreath and
 * the year one below the other. `isAwarded` is asked first and may leave nothing to draw; after
 * that the type picks the words and colours from `AWARD_LOOKS`, and the rank decides on gold and
 * on the numeral. Every part has a fixed `top` and text does not scale with the phone's font
 * setting, so a changed size moves nothing else and the tops must be adjusted by hand.
 */
import { StyleSheet } from 'react-native';
import { Typography, type TypographyProps } from '../text/Typography';
import { colors } from '../tokens/colors';
import { shadows } from '../tokens/shadows';
import { AwardPlate } from './AwardPlate';
import type { AwardTagType } from './AwardTagType';
import { AwardWreath } from './AwardWreath';
import { AWARD_LOOKS, isAwarded } from './awardLooks';
import BrandMark from './brand-mark.svg';

export type AwardMedallionProps = {
  type: AwardTagType;
  /**
   * When it is missing its line stays empty, and the parts below keep their places.
   */
  city?: string;
  year?: number | string;
  /** Of our own award, from 1 to 10. */
  rank?: number;
};

/** An award as a small medal, to lie on a photo. */
export function AwardMedallion({ type, city, year, rank = 1 }: AwardMedallionProps) {
  // A rank left out counts as 1, so our own award is then gilded as a first place.
  if (!isAwarded(type, rank)) return null;
  // Takes exactly two lines; a third in `AWARD_LOOKS` would not appear here.
  const [first, second] = AWARD_LOOKS[type].lines;

  return (
    <AwardPlate type={type} isFirstRank={rank === 1} shape={styles.medal} style={styles.shadow}>
      <BrandMark aria-hidden width={12} height={12} color={colors.white} style={styles.mark} />
      <Line weight="extrabold" fontSize={8} lineHeight={9} style={{ top: 18 }}>
        {first}
      </Line>
      <Line weight="extrabold" fontSize={8} lineHeight={9} style={{ top: 26 }}>
        {second}
      </Line>
      <Line weight="semibold" fontSize={6} lineHeight={8} style={{ top: 36 }}>
        {city}
      </Line>
      <AwardWreath type={type} rank={rank} style={styles.wreath} />
      <Line variant="title" weight="bold" fontSize={8} lineHeight={10} style={{ top: 74 }}>
        {year}
      </Line>
    </AwardPlate>
  );
}

/**
 * `style` is taken out of the props so that the caller's `top` is added to the shared line style;
 * left in the spread, it would be overridden by the `style` set after it.
 */
function Line({ style, ...rest }: TypographyProps) {
  return (
    <Typography
      color="white"
      numberOfLines={1}
      allowFontScaling={false}
      {...rest}
      style={[styles.line, style]}
    />
  );
}

/**
 * The lower corners have a radius of 34, half the width of 68, which makes the foot of the medal a
 * half circle.
 */
const styles = StyleSheet.create({
  medal: {
    width: 68,
    height: 93,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    borderBottomLeftRadius: 34,
    borderBottomRightRadius: 34,
  },
  shadow: { alignItems: 'center', boxShadow: shadows.control },
  mark: { position: 'absolute', top: 5 },
  line: { position: 'absolute', left: 3, right: 3, textAlign: 'center' },
  wreath: { position: 'absolute', top: 45 },
});
