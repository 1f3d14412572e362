import { type Drawing, drawing } from '@/components/icon/drawing';

export const PassTypeIcons = {
  anytime: drawing(() => require('@/assets/duck.svg')),
  earlyBird: drawing(() => require('@/assets/duck.svg')),
  weekday: drawing(() => require('@/assets/duck.svg')),
} satisfies Record<string, Drawing>;
