/*
 * Reads a listing's award from its first badge, by exact name or else by the pattern of the ranked
 * award. The rank is passed on without a check of its range, which is left to `isAwarded`.
 */
import { AwardTagType } from './AwardTagType';

export type AwardInfo = {
  medallionType: AwardTagType;
  tagType: AwardTagType;
  /** Only our own award is ranked. */
  rank?: number;
};

/**
 * A map finds only what was put in, so a badge such as 'constructor' yields nothing, as it would
 * not with a plain object.
 */
const UNRANKED = new Map<string, AwardTagType>([
  ['pets', AwardTagType.PETS],
  ['ultimate', AwardTagType.ULTIMATE],
  ['family', AwardTagType.FAMILIES],
]);

/**
 * Takes 7 from 'choice- +7a'. No hyphen may follow the digits, so 'choice-3-2024' does not match.
 */
const RANKED = /^choice-\s*\+?(\d+)[^-]*$/;

export function mapBadgeToAwardType(badge: string): AwardInfo | undefined {
  const type = UNRANKED.get(badge);
  if (type) return { medallionType: type, tagType: type };

  // The match is still a string here, so '0' counts as found and gives rank 0.
  const rank = RANKED.exec(badge)?.[1];
  if (!rank) return undefined;
  return { medallionType: AwardTagType.LAGUNEX, tagType: AwardTagType.LAGUNEX, rank: Number(rank) };
}

/** The server puts a listing's award first among its badges. */
export function getAwardInfoFromBadges(badges?: readonly (string | null)[] | null) {
  // A null or empty first badge gives `undefined`; the later ones are not tried.
  return badges?.[0] ? mapBadgeToAwardType(badges[0]) : undefined;
}
