/*
 * Translates a space type's name, in whatever case it is written, into the analytics category;
 * "Tennis" gives `Racquet`, while a missing or unlisted name gives `Pools`.
 */
import { UserPressedAddMeToWaitlistCategory as Category } from '@/core/analytics/plan/enums';

/**
 * Keys must be in lower case, since names are lowered before the lookup.
 */
const CATEGORIES = new Map<string, Category>([
  ['all spaces', Category.All],
  ['home', Category.Home],
  ['homes', Category.Home],
  ['pickleball', Category.Pickleball],
  ['tennis', Category.Racquet],
  ['hoops', Category.Hoops],
]);

export const mapCategoryToTrack = (spaceTypeName?: string | null) =>
  CATEGORIES.get((spaceTypeName ?? '').toLowerCase()) ?? Category.Pools;
