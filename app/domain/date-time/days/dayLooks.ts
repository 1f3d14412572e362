/*
 * Holds the sizes, colors and weekday forms of the day strip for each generation, shared by cards,
 * placeholders and arrows. They are worked out once, when the module loads.
 */
import { colors, type IconButtonProps, MIN_TARGET, presets } from 'korvane';
import { moderateScale } from '@/components';

type DayLook = {
  /**
   * WeekStrip adds DAY_GAP to this for its scroll offsets, so a card has to be drawn at exactly
   * this width.
   */
  width: number;
  /** Shortens the weekday, which comes as "Sat". */
  writeWeekday(short: string): string;
  disabledFill: string;
  arrows: Pick<IconButtonProps, 'variant' | 'iconColor' | 'borderWidth' | 'borderColor'>;
};

export type DayGeneration = 'regular' | 'experimental';

export const DAY_LOOKS: Record<DayGeneration, DayLook> = {
  regular: {
    width: Math.max(MIN_TARGET, moderateScale(40)),
    // "Sat" becomes "SAT".
    writeWeekday: (short) => short.toUpperCase(),
    disabledFill: colors.white,
    arrows: {
      variant: 'tertiary',
      iconColor: 'blue',
      borderWidth: 2,
      borderColor: colors['border-accent'],
    },
  },
  experimental: {
    width: Math.max(MIN_TARGET, moderateScale(45)),
    // "Sat" becomes "Sa".
    writeWeekday: (short) => short.slice(0, 2),
    disabledFill: colors['gray-3'],
    arrows: { variant: 'secondary', iconColor: 'primary' },
  },
};

export const DAY_HEIGHT = moderateScale(65);
export const DAY_GAP = presets[2];
