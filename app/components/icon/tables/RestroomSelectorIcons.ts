import { type Drawing, drawing } from '@/components/icon/drawing';

export const RestroomSelectorIcons = {
  residence_restroom_image: drawing(() => require('@/assets/duck.svg')),
  private_restroom_image: drawing(() => require('@/assets/duck.svg')),
  portable_restroom_image: drawing(() => require('@/assets/duck.svg')),
  no_restroom_image: drawing(() => require('@/assets/duck.svg')),
} satisfies Record<string, Drawing>;
