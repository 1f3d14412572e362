import Confetti from '@phosphor-icons/core/fill/confetti-fill.svg';
import Paw from '@phosphor-icons/core/fill/paw-print-fill.svg';
import Family from '@phosphor-icons/core/fill/users-three-fill.svg';
import { colors } from '../tokens/colors';
import { AwardTagType } from './AwardTagType';

/** Our own award bears its rank in the wreath, the others an emblem. */
export const AWARD_LOOKS = {
  LAGUNEX: {
    lines: ["Lagunex's", 'Choice Award'],
    Emblem: undefined,
    shades: [colors['pass-promotion-gradient-start'], colors['accent-700']],
  },
  PETS: {
    lines: ['Pet Paradise', 'Award'],
    Emblem: Paw,
    shades: [colors['green-500'], colors['green-900']],
  },
  ULTIMATE: {
    lines: ['Ultimate', 'Host Award'],
    Emblem: Confetti,
    shades: [colors['fans-shop'], colors['pass-promotion-gradient-end']],
  },
  FAMILIES: {
    lines: ["Family's", 'Choice Award'],
    Emblem: Family,
    shades: [colors['accent-500'], colors.dinker],
  },
} as const;

export const GOLD = [colors['yellow-600'], colors['yellow-800']] as const;

const LAST_RANK = 10;

/** Beyond the tenth place there is no medal. Only our own award has places. */
export const isAwarded = (type: AwardTagType, rank: number) =>
  type !== AwardTagType.LAGUNEX || (rank >= 1 && rank <= LAST_RANK);
