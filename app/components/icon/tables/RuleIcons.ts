/*
 * Pairs the keys of house rules with drawings.
 */
import { type Drawing, drawing } from '@/components/icon/drawing';
import { shared } from './shared';

/**
 * The last five keys point to one fallback drawing, so a change to it shows in all of them and
 * wherever else it is used.
 */
export const RuleIcons = {
  ALCOHOL: shared.wine,
  LOUD_MUSIC: drawing(() => require('@phosphor-icons/core/regular/music-notes.svg')),
  NUDITY: drawing(() => require('@/components/icon/drawings/swimwear.svg')),
  PARTIES: shared.cake,
  SMOKING: shared.cigarette,
  THIRD_PARTY_VENDORS: drawing(() => require('@phosphor-icons/core/regular/call-bell.svg')),
  COMMERCIAL_USE: shared.fallback,
  DIVING: shared.fallback,
  FOOD: shared.fallback,
  GLASS: shared.fallback,
  PETS: shared.fallback,
} satisfies Record<string, Drawing>;
