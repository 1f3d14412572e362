import { AwardTagType } from './AwardTagType';

const LAST_RANK = 10;

/** Beyond the tenth place there is no medal. Only our own award has places. */
export const isAwarded = (type: AwardTagType, rank: number) =>
  type !== AwardTagType.LAGUNEX || (rank >= 1 && rank <= LAST_RANK);
