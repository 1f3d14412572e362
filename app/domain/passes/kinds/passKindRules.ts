/*
 * Answers questions about a pass type, such as its pictures, marketing words and flags, from the
 * table of kinds. Lookups in that table go through `kindOf`, which falls back to the standard pool
 * pass, so callers may hand over a missing or unknown type.
 */
import { colors, PassSelectionCardType } from 'korvane';
import { config } from '@/core/config';
import type { PassType } from '@/core/enums/passes';
import { OTHER_PASS_KIND, PASS_KINDS, type PassKind } from './passKinds';

/** A type's name. The server may send one that this app does not know yet. */
type TypeName = PassType | (string & {}) | null | undefined;
type TypedPass = { type?: TypeName } | null | undefined;

/**
 * Null, undefined and unknown names find no entry and get OTHER_PASS_KIND, so the result is never
 * undefined.
 */
const kindOf = (type: TypeName): PassKind => PASS_KINDS[type as PassType] ?? OTHER_PASS_KIND;

/**
 * Joined without a separator: the base URL has to end in a slash.
 */
const pictureAddress = (file: string) => `${config.LAGUNEX_STATIC_BASE_URL}pool-passes/${file}`;

/**
 * The flags are left out where they don't apply, hence the `!!`. No pass at all gives false.
 */
export const isEarlyBirdPass = (pass: TypedPass) => !!kindOf(pass?.type).isEarlyBird;
export const isVipPass = (pass: TypedPass) => !!kindOf(pass?.type).isVip;

/**
 * Undefined for a kind without marketing.
 */
export const getMarketingWordForPass = (type: TypeName) => kindOf(type).marketing?.word;
export const getMarketingColorForPass = (type: TypeName) => kindOf(type).marketing?.color;
export const getPassTagline = (type: TypeName) => kindOf(type).tagline;

/** The card of the design system. */
export const toPassSelectionCardType = (type: TypeName): PassSelectionCardType =>
  PassSelectionCardType[type as PassType] ?? PassSelectionCardType.VIP_ACCESS;

export const getPoolPassPurchaseSuccessHeroSrc = (type: TypeName) => pictureAddress(kindOf(type).hero);
export const getPoolPassSmallCardSrc = (type: TypeName) => pictureAddress(kindOf(type).smallCard);
/** The stacked cards of the pass's sport. */
export const getPassCardsSrc = (type: TypeName) => pictureAddress(kindOf(type).cards);

export const passSelectionLaunchedHeroVisuals = (type: TypeName) => ({
  imageSource: { uri: getPoolPassPurchaseSuccessHeroSrc(type) },
  heroFill: colors[kindOf(type).heroFill],
});
