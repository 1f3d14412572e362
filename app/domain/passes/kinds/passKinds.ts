/*
 * Describes how each type of pass looks and is advertised, as plain data. Shared parts, first a
 * sport's stacked cards and then a whole look, are spread into the entries, and what an entry sets
 * after the spread wins. A lookup that finds no entry is meant to use OTHER_PASS_KIND.
 */
import type { ColorToken } from 'korvane';
import type { PassType } from '@/core/enums/passes';

/**
 * The pictures and the fill are required, so a kind can't be added without them; the rest may be
 * left out.
 */
export type PassKind = {
  /** Pictures are files of the static host's "pool-passes" folder. */
  hero: string;
  /** Behind the hero, whose own ground is transparent. */
  heroFill: ColorToken;
  smallCard: string;
  /** All passes of the sport, stacked. */
  cards: string;
  isEarlyBird?: boolean;
  isVip?: boolean;
  tagline?: string;
  /**
   * Word and colour come together or not at all.
   */
  marketing?: { word: string; color: string };
};

const POOL = { cards: 'pool-cards.png' } as const;
const HOOPS = { cards: 'hoops-cards.png' } as const;
const PICKLEBALL = { cards: 'pickleball-cards.png' } as const;
const TENNIS = { cards: 'tennis-cards.png' } as const;

/**
 * Shared by the top tier of every sport. `as const` keeps the literal, which would otherwise widen
 * to string and no longer fit ColorToken.
 */
const BLACK = { heroFill: 'blackAlpha-full' } as const;

/**
 * Also the look of the early-bird kinds and of unknown types, so a change here reaches all of
 * them.
 */
const POOL_STANDARD = {
  ...POOL,
  hero: 'pool-pass-hero.png',
  heroFill: 'accent-400',
  smallCard: 'early-bird-card.png',
} as const;
const POOL_FAMILY = {
  ...POOL,
  hero: 'family-pass-hero.png',
  heroFill: 'accent-900',
  smallCard: 'family-friends-pass.png',
} as const;
/**
 * Carries no isVip, because FIXED_HOURS has this look without being a VIP kind. The entries that
 * are VIP set the flag themselves.
 */
const POOL_TOP = { ...POOL, ...BLACK, hero: 'vip-pool-hero.png', smallCard: 'vip-pool-card.png' } as const;

const EARLY_BIRD = {
  ...POOL_STANDARD,
  isEarlyBird: true,
  tagline: 'Best for morning swim routines',
} as const;

/** A kind that is newer than this app looks like the standard pool pass. */
export const OTHER_PASS_KIND: PassKind = POOL_STANDARD;

/**
 * The Record makes the compiler ask for an entry for each PassType. As an example of the layers,
 * WEEKDAY takes pool-cards.png from POOL, its hero, fill and small card from POOL_FAMILY, and adds
 * only its marketing.
 */
export const PASS_KINDS: Record<PassType, PassKind> = {
  EARLY_BIRD: { ...EARLY_BIRD, marketing: { word: 'Mornings', color: '#00B2FF' } },
  EARLY_BIRD_V2: EARLY_BIRD,
  STANDARD_ACCESS: POOL_STANDARD,
  FAMILY_AND_FRIENDS: { ...POOL_FAMILY, tagline: 'Best for families & social hangouts' },
  WEEKDAY: { ...POOL_FAMILY, marketing: { word: 'Weekdays', color: '#00538E' } },
  VIP_ACCESS: { ...POOL_TOP, isVip: true, tagline: 'The ultimate access pass for this pool' },
  ALL_ACCESS: { ...POOL_TOP, isVip: true, marketing: { word: 'Anytime', color: '#001D48' } },
  FIXED_HOURS: POOL_TOP,

  BASKETBALL_STANDARD: {
    ...HOOPS,
    hero: 'hooper-hero.png',
    heroFill: 'light-orange',
    smallCard: 'hoops-card.png',
  },
  BASKETBALL_PRO: {
    ...HOOPS,
    hero: 'baller-hero.png',
    heroFill: 'dark-orange',
    smallCard: 'baller-card.png',
  },
  BASKETBALL_VIP: {
    ...HOOPS,
    ...BLACK,
    hero: 'vip-hoops-hero.png',
    smallCard: 'all-star-card.png',
    isVip: true,
  },

  PICKLEBALL_STANDARD: {
    ...PICKLEBALL,
    hero: 'dinker-hero.png',
    heroFill: 'dark-blue',
    smallCard: 'dinker-card.png',
  },
  PICKLEBALL_PRO: {
    ...PICKLEBALL,
    hero: 'pro-pickleball-hero.png',
    heroFill: 'extra-dark-blue',
    smallCard: 'dinker-pro-card.png',
  },
  PICKLEBALL_VIP: {
    ...PICKLEBALL,
    ...BLACK,
    hero: 'vip-pickleball-hero.png',
    smallCard: 'dinker-vip-card.png',
    isVip: true,
  },

  TENNIS_STANDARD: { ...TENNIS, hero: 'player-hero.png', heroFill: 'green', smallCard: 'player-card.png' },
  TENNIS_PRO: {
    ...TENNIS,
    hero: 'pro-tennis-hero.png',
    heroFill: 'dark-green',
    smallCard: 'player-pro-card.png',
  },
  TENNIS_VIP: {
    ...TENNIS,
    ...BLACK,
    hero: 'vip-tennis-hero.png',
    smallCard: 'player-vip-card.png',
    isVip: true,
  },
};
