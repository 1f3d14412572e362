/**
 * The kinds of score, as constants whose keys equal their values, and the union type of the same
 * name drawn from those keys.
 */
export const ScoreInfoType = {
  RESPONSE_TIME: 'RESPONSE_TIME',
  CANCEL_RATE: 'CANCEL_RATE',
  APPROVAL_RATE: 'APPROVAL_RATE',
  AVAILABILITY: 'AVAILABILITY',
  PHOTOS: 'PHOTOS',
  PRICE: 'PRICE',
} as const;

export type ScoreInfoType = keyof typeof ScoreInfoType;
