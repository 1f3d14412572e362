import { type Drawing, drawing } from '@/components/icon/drawing';

/** The kinds of guest pass. */
export const PassTypeIcons = {
  anytime: drawing(() => require('@/assets/emblems/anytime.svg'), [40, 40]),
  earlyBird: drawing(() => require('@/assets/emblems/early-bird.svg'), [40, 40]),
  weekday: drawing(() => require('@/assets/emblems/weekday.svg'), [40, 40]),
} satisfies Record<string, Drawing>;
