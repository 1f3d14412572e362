/*
 * Lists the kinds of space a host can choose from, with their icons and colours, and finds the
 * choice that belongs to a saved type. Courts form a second level under one entry of the main
 * list. Since several choices are saved as "other", the way back from a type to a choice needs a
 * rule of its own.
 */
import { colors, whatAreYouListing } from 'korvane';
import type { IconName } from '@/components/icon/findDrawing';
import type { ListingType } from '@/core/enums/listing';

export type OnboardingTypeOption = {
  /** Unique within a list, unlike the type that is saved: two kinds are saved as "other". */
  title: string;
  description?: string;
  /** The colour of the disc behind the icon. */
  color: string;
  listingType: ListingType;
  icon: IconName;
  isNew?: boolean;
  /**
   * Makes the entry a group. The lookup returns a group as a parent, never as the option itself.
   */
  childCategories?: readonly OnboardingTypeOption[];
};

const COURTS: readonly OnboardingTypeOption[] = [
  { title: 'Tennis court', listingType: 'tennisCourt', icon: 'Racquet', color: colors['green-500'] },
  { title: 'Pickleball court', listingType: 'pickleball', icon: 'Paddle', color: colors['accent-500'] },
  { title: 'Basketball court', listingType: 'basketballCourt', icon: 'Hoops', color: colors['red-500'] },
  { title: 'Something else', listingType: 'other', icon: 'Discover', color: colors['accent-500'] },
];

/**
 * Stands by itself as well as last in the main list, and is what the lookup gives for "other".
 */
export const SOMETHING_ELSE: OnboardingTypeOption = {
  ...whatAreYouListing.somethingElse,
  listingType: 'other',
  icon: 'Discover',
  color: colors['blackAlpha-full'],
};

/** The kinds of space that can be listed. */
export const ONBOARDING_TYPES: readonly OnboardingTypeOption[] = [
  { ...whatAreYouListing.pool, listingType: 'pool', icon: 'Pool', color: colors['accent-500'] },
  {
    ...whatAreYouListing.nivlo,
    listingType: 'nivlo',
    icon: 'Nivlo',
    color: colors['accent-700'],
    isNew: true,
  },
  {
    ...whatAreYouListing.yards,
    listingType: 'largeBackyard',
    icon: 'Yards',
    color: colors['green-800'],
  },
  {
    ...whatAreYouListing.sportsCourts,
    listingType: 'other',
    icon: 'Racquet',
    color: colors['green-500'],
    childCategories: COURTS,
  },
  {
    title: 'Home',
    description: 'List your entire home for events and/or media shoots!',
    listingType: 'home',
    icon: 'Homes',
    color: colors['lagunex-brand-pink'],
  },
  SOMETHING_ELSE,
];

/**
 * A parent is set when the option is a court, and both are missing for a type that no entry has.
 */
type Found = { option?: OnboardingTypeOption; parent?: OnboardingTypeOption };

/** "other" can be a court or not, and most often it isn't. */
export function findByListingType(listingType: ListingType): Found {
  const isWanted = (option: OnboardingTypeOption) => option.listingType === listingType;
  // Groups are passed over, because the sports courts are also saved as "other" and stand before
  // the plain entry. Thus "other" ends here without a parent.
  const option = ONBOARDING_TYPES.find((each) => !each.childCategories && isWanted(each));
  if (option) return { option };
  // Reached by "tennisCourt", for instance: no plain entry has it, so the sports courts become the
  // parent and "Tennis court" the option.
  const parent = ONBOARDING_TYPES.find(({ childCategories }) => childCategories?.some(isWanted));
  return { option: parent?.childCategories?.find(isWanted), parent };
}
