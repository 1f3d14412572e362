import type { ListingType } from '@/core/enums/listing';

const WITH_FEATURES: ListingType[] = [
  'pool',
  'home',
  'tennisCourt',
  'pickleball',
  'basketballCourt',
  'other',
];

/** Whether a space of this kind has the form "Space features". */
export const hasSpaceFeatures = (type: ListingType | undefined) => !!type && WITH_FEATURES.includes(type);
