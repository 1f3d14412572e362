import { type Drawing, drawing } from '@/components/icon/drawing';

/** The pictures of a host's restroom choices, by the server's keys. */
export const RestroomSelectorIcons = {
  residence_restroom_image: drawing(() => require('@/assets/emblems/residence-restroom.svg'), [88, 88]),
  private_restroom_image: drawing(() => require('@/assets/emblems/private-restroom.svg'), [88, 88]),
  portable_restroom_image: drawing(() => require('@/assets/emblems/portable-restroom.svg'), [88, 88]),
  no_restroom_image: drawing(() => require('@/assets/emblems/no-restroom.svg'), [88, 88]),
} satisfies Record<string, Drawing>;
