/*
 * Fixes which promotions get a card and in what order, and supplies a title, icon and description
 * for each type.
 */
import type { IconName } from 'korvane';
import type { PromotionType } from '@/core/graphql/generated';

/**
 * The array type does not demand every promotion type: one that is left out here still compiles
 * but gets no card. The record of fallbacks below, in contrast, must name them all.
 */
export const PROMOTION_ORDER: readonly PromotionType[] = [
  'WEEKDAY',
  'OFF_PEAK',
  'SAME_DAY',
  'LONG_BOOKING',
  'DROP_OFF',
];

/**
 * The icon is typed as a known name, so a fallback needs no check when it is drawn.
 */
type Words = { title: string; icon: IconName; description: string };

/** Said where the server has no words of its own. */
export const PROMOTION_FALLBACKS: Record<PromotionType, Words> = {
  WEEKDAY: {
    title: 'Weekday discount',
    icon: 'calendar',
    description: 'Offer discounts for weekday bookings to fill your schedule.',
  },
  OFF_PEAK: {
    title: 'Off-peak discount',
    icon: 'clock-countdown',
    description: 'Attract bookings during low-demand hours.',
  },
  SAME_DAY: {
    title: 'Same-day discount',
    icon: 'sun3',
    description: 'Encourage last-minute bookings with discounts.',
  },
  LONG_BOOKING: {
    title: 'Long booking discount',
    icon: 'cheers',
    description: 'Reward guests who book longer durations.',
  },
  DROP_OFF: {
    title: 'Drop off promotion',
    icon: 'currency-circle-dollar',
    description: 'Send a promo to bring guests back after checkout.',
  },
};
