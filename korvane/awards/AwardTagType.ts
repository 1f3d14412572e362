/**
 * Lists the awards once, as values for code and as a type of the same name.
 */
export const AwardTagType = {
  LAGUNEX: 'LAGUNEX',
  PETS: 'PETS',
  ULTIMATE: 'ULTIMATE',
  FAMILIES: 'FAMILIES',
} as const;

export type AwardTagType = keyof typeof AwardTagType;
