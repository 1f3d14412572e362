/*
 * Draws a plate with a wreath and the same two words for every award, so the type shows only in
 * the colours and the emblem. It takes no rank and asks for no check of one; the caller just says
 * whether the plate may be gold.
 */
import Trophy from '@phosphor-icons/core/fill/trophy-fill.svg';
import { StyleSheet } from 'react-native';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { AwardPlate } from './AwardPlate';
import type { AwardTagType } from './AwardTagType';
import { AWARD_LOOKS } from './awardLooks';
import { Wreath } from './Wreath';

/**
 * The plate's style spreads this same object, so the exported size is the one drawn.
 */
export const AWARD_TAG_SIZE = { width: 213, height: 43 } as const;

const EMBLEM_SIZE = 15;

type AwardTagProps = {
  type: AwardTagType;
  /** Gilds our own award; the others have no ranks. */
  isFirstRank?: boolean;
};

/**
 * Gold has to be asked for here, unlike in the medallion, where a rank left out counts as the
 * first.
 */
export function AwardTag({ type, isFirstRank = false }: AwardTagProps) {
  // Our own award has `undefined` as its emblem, which lets the default step in: it gets the
  // trophy, as this tag has no numeral to show.
  const { Emblem = Trophy } = AWARD_LOOKS[type];

  return (
    <AwardPlate type={type} isFirstRank={isFirstRank} shape={styles.plate} style={styles.tag}>
      <Wreath>
        <Emblem width={EMBLEM_SIZE} height={EMBLEM_SIZE} color={colors.white} />
      </Wreath>
      <Typography
        weight="extrabold"
        fontSize="font/size/lg"
        leading="none"
        letterSpacing={0.4}
        color="white"
        numberOfLines={1}
        allowFontScaling={false}
        style={styles.words}
      >
        Award Winning
      </Typography>
    </AwardPlate>
  );
}

/**
 * The paddings leave 29 of the 43 points of height, just enough for the wreath of 28.
 */
const styles = StyleSheet.create({
  plate: { ...AWARD_TAG_SIZE, borderRadius: radius.md },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    paddingTop: 8,
    paddingBottom: 6,
    paddingLeft: 9,
  },
  // Takes the right inset too, so that a phone which draws the face wider does not cut it.
  words: { flex: 1 },
});
