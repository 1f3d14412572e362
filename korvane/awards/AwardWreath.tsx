/*
 * Fills the wreath with the award's emblem or, for the type that has none, with the numeral of its
 * rank.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import type { AwardTagType } from './AwardTagType';
import { AWARD_LOOKS } from './awardLooks';
import { Wreath } from './Wreath';

const EMBLEM_SIZE = 15;
const WIDTH = 40;
/** Two digits need more room. */
const WIDE = 50;

type Props = { type: AwardTagType; rank: number; style?: StyleProp<ViewStyle> };

export function AwardWreath({ type, rank, style }: Props) {
  const { Emblem } = AWARD_LOOKS[type];

  // Rank 10 of our own award gets 50 points, rank 3 gets 40, and an award with an emblem gets 40
  // at any rank. Comparing with 10 is enough because the medallion and the detailed tag let no
  // higher rank of our own award through.
  return (
    <Wreath width={!Emblem && rank === 10 ? WIDE : WIDTH} style={style}>
      {Emblem ? (
        <Emblem width={EMBLEM_SIZE} height={EMBLEM_SIZE} color={colors.white} />
      ) : (
        <Typography
          variant="title"
          weight="extrabold"
          fontSize={18}
          leading="none"
          color="white"
          allowFontScaling={false}
        >
          {rank}
        </Typography>
      )}
    </Wreath>
  );
}
