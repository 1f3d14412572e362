/*
 * Holds what sets the pass types apart in looks and copy: banner copy key, icon, hero picture and
 * colours. PASS_KINDS is the one table to edit; the lookups at the end are derived from it once,
 * when the module loads, and serve the hero and the card.
 */
import type { poolPassesSelection } from '../copy/pool-passes/poolPassesSelection';
import type { IconName } from '../icons/iconNames';
import { STATIC_BASE_URL } from '../staticHost';
import type { ColorToken } from '../tokens/colors';
import { PassSelectionCardType as Type } from './PassSelectionCardType';

/**
 * A plain colour and not a token, which is why `surface` has a wider type than `fill`.
 */
export const VIP_LAUNCHED_CARD_SURFACE = '#181E2C';

type PassKind = {
  /**
   * Typed by `bannerCopy`, but the card reads `innerBannerCopy` with the same key, so both need an
   * entry for it.
   */
  copyKey: keyof typeof poolPassesSelection.bannerCopy;
  icon: IconName;
  /** A file of the static host. */
  hero: string;
  /** Behind the hero, whose own ground is transparent. */
  fill: ColorToken;
  /** The card's colour while the pass is on sale. */
  surface: ColorToken | typeof VIP_LAUNCHED_CARD_SURFACE;
};

/**
 * The shared parts of the kinds. Only VIP also fixes the colours; the others leave them to each
 * type.
 */
const EARLY = { copyKey: 'early', icon: 'sun-filled' } as const;
const FAMILY = { copyKey: 'family', icon: 'sun-filled' } as const;
const VIP = {
  copyKey: 'vip',
  icon: 'sparkle-filled',
  fill: 'blackAlpha-full',
  surface: VIP_LAUNCHED_CARD_SURFACE,
} as const;

/**
 * The `Record` makes a new type without an entry here a compile error. Spreads come first so that
 * a type can replace a shared value: FAMILY_AND_FRIENDS turns the sun of FAMILY into goggles,
 * which the reverse order would undo.
 */
export const PASS_KINDS: Record<Type, PassKind> = {
  [Type.EARLY_BIRD]: { ...EARLY, hero: 'pool-pass-hero.png', fill: 'accent-400', surface: 'accent-600' },
  [Type.WEEKDAY]: { ...EARLY, hero: 'pool-pass-hero.png', fill: 'accent-900', surface: 'accent-600' },
  [Type.ALL_ACCESS]: { ...VIP, hero: 'vip-pool-hero.png' },
  [Type.FIXED_HOURS]: { ...VIP, hero: 'vip-pool-hero.png' },
  [Type.EARLY_BIRD_V2]: { ...EARLY, hero: 'pool-pass-hero.png', fill: 'accent-400', surface: 'accent-600' },
  [Type.STANDARD_ACCESS]: { ...EARLY, hero: 'pool-pass-hero.png', fill: 'accent-400', surface: 'accent-600' },
  [Type.FAMILY_AND_FRIENDS]: {
    ...FAMILY,
    icon: 'goggles',
    hero: 'family-pass-hero.png',
    fill: 'accent-900',
    surface: 'accent-800',
  },
  [Type.VIP_ACCESS]: { ...VIP, hero: 'vip-pool-hero.png' },
  [Type.PICKLEBALL_STANDARD]: { ...EARLY, hero: 'dinker-hero.png', fill: 'dark-blue', surface: 'dinker' },
  [Type.PICKLEBALL_PRO]: {
    ...FAMILY,
    hero: 'pro-pickleball-hero.png',
    fill: 'extra-dark-blue',
    surface: 'dark-dinker',
  },
  [Type.PICKLEBALL_VIP]: { ...VIP, hero: 'vip-pickleball-hero.png' },
  [Type.TENNIS_STANDARD]: { ...EARLY, hero: 'player-hero.png', fill: 'green', surface: 'player-pass' },
  [Type.TENNIS_PRO]: {
    ...FAMILY,
    hero: 'pro-tennis-hero.png',
    fill: 'dark-green',
    surface: 'dark-player-pass',
  },
  [Type.TENNIS_VIP]: { ...VIP, hero: 'vip-tennis-hero.png' },
  [Type.BASKETBALL_STANDARD]: {
    ...EARLY,
    hero: 'hooper-hero.png',
    fill: 'light-orange',
    surface: 'hooper-pass',
  },
  [Type.BASKETBALL_PRO]: {
    ...FAMILY,
    hero: 'baller-hero.png',
    fill: 'dark-orange',
    surface: 'dark-hooper-pass',
  },
  [Type.BASKETBALL_VIP]: { ...VIP, hero: 'vip-hoops-hero.png' },
};

/**
 * Turns the table into one with the same keys and a picked value for each. `Object.entries` and
 * `Object.fromEntries` lose the key type, and the cast restores it.
 */
function byType<Value>(pick: (kind: PassKind) => Value) {
  const entries = Object.entries(PASS_KINDS).map(([type, kind]) => [type, pick(kind)]);
  return Object.fromEntries(entries) as Record<Type, Value>;
}

/**
 * The path is appended directly, so the base has to end in a slash. Each type keeps the same
 * source object from render to render.
 */
export const HERO_IMAGE_BY_TYPE = byType(({ hero }) => ({ uri: `${STATIC_BASE_URL}pool-passes/${hero}` }));
/**
 * Split by state because PassHero looks the fill up by those two words.
 */
export const HERO_FILL = byType(({ fill }) => ({ unlaunched: fill, launched: fill }));
export const LAUNCHED_OUTER_BG = byType(({ surface }) => surface);
