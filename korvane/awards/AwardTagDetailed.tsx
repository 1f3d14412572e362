/*
 * Sets out an award on a plate of 176 by 53 points: the mark at the left, the name and city beside
 * it, and the wreath over the year at the right. It shares the medallion's props, its default rank
 * and its check by `isAwarded`, so both show or vanish for the same input.
 */
import { StyleSheet, View } from 'react-native';
import { Typography, type TypographyProps } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import type { AwardMedallionProps } from './AwardMedallion';
import { AwardPlate } from './AwardPlate';
import { AwardWreath } from './AwardWreath';
import { AWARD_LOOKS, isAwarded } from './awardLooks';
import BrandMark from './brand-mark.svg';

/** The medallion's content in a row. */
export function AwardTagDetailed({ type, city, year, rank = 1 }: AwardMedallionProps) {
  // Our own award of rank 11 ends here, while any other type passes whatever its rank.
  if (!isAwarded(type, rank)) return null;

  // The lines of the name are keyed by their own text, so the two lines of one award must differ.
  return (
    <AwardPlate type={type} isFirstRank={rank === 1} shape={styles.tag}>
      <BrandMark aria-hidden width={16} height={16} color={colors.white} style={styles.mark} />
      <View style={styles.words}>
        {AWARD_LOOKS[type].lines.map((line) => (
          <Line key={line} weight="extrabold" fontSize="font/size/xs" lineHeight={14}>
            {line}
          </Line>
        ))}
        <Line weight="medium" fontSize={8} lineHeight={10}>
          {city}
        </Line>
      </View>
      <View style={styles.medal}>
        <AwardWreath type={type} rank={rank} />
        <Line variant="title" weight="bold" fontSize={8} lineHeight={10}>
          {year}
        </Line>
      </View>
    </AwardPlate>
  );
}

/**
 * There is no shared style to keep here, so a plain spread after the defaults is enough, and a
 * caller may override each of them.
 */
const Line = (props: TypographyProps) => (
  <Typography color="white" numberOfLines={1} allowFontScaling={false} {...props} />
);

/**
 * The groups are placed apart by hand. The medal takes 50 points and an inset of 5, so the words,
 * which stop 58 from the right, keep 3 points clear of it and have 90 for themselves; longer ones
 * are cut to one line.
 */
const styles = StyleSheet.create({
  tag: { width: 176, height: 53, borderRadius: radius.md },
  mark: { position: 'absolute', left: 8, top: 8 },
  words: { position: 'absolute', left: 28, top: 7, right: 58 },
  medal: { position: 'absolute', right: 5, top: 8, width: 50, alignItems: 'center' },
});
