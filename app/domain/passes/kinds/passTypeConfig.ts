import type { IconName } from '@/components';
import type { PassesType, PassType } from '@/core/enums/passes';

type PassTypeWords = {
  name: string;
  icon: IconName;
  /** To the host who chooses what to sell. */
  description: string;
  dayAndTimeDescription: string;
  /** The type's card picture, for guests. */
  marketingIcon: IconName;
};

const ANYTIME = {
  icon: 'anytime',
  description: 'The best option for guests who want flexibility to enjoy your space.',
  dayAndTimeDescription: 'Any day • All hours',
  marketingIcon: 'AnytimeCard',
} as const;

/** The newer kinds of pass have no entry: they go by the pass's own name. */
export const passTypeConfig: Partial<Record<PassType, PassTypeWords>> = {
  EARLY_BIRD: {
    name: 'Early Bird Pass',
    icon: 'earlyBird',
    description: 'Use this pass to increase morning bookings.  Perfect for Lessons, Training, and Meetings.',
    dayAndTimeDescription: 'Any day • Mornings only',
    marketingIcon: 'EarlyBirdCard',
  },
  WEEKDAY: {
    name: 'Weekday Pass',
    icon: 'weekday',
    description: 'For the regulars who’d love to enjoy your space during off-peak days.',
    dayAndTimeDescription: 'Weekdays only • All hours',
    marketingIcon: 'WeekdayCard',
  },
  ALL_ACCESS: { name: 'Anytime Pass', ...ANYTIME },
  FIXED_HOURS: { name: 'Fixed Hours Pass', ...ANYTIME },
};

/** The older kinds, in short. */
export const PassTypeMap: Record<PassesType, string> = {
  EARLY_BIRD: 'Early Bird',
  WEEKDAY: 'Weekday',
  ANYTIME: 'Anytime',
};
