/*
 * Words the waitlist offer, both for the footer of a list with results and for an empty list. A
 * use case, where there is one, usually gives the noun; otherwise it comes from the space type.
 * Each function works from its arguments alone, so the same selection reads the same everywhere.
 */
import pluralize from 'pluralize';
import { ListingType } from '@/core/enums/listing';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import type { SpaceType, UseCase } from '@/domain/search/categories/categories';
import { DefaultSpaceTypeName, DefaultSpaceTypeSlug } from '@/domain/search/categories/categoriesConstants';
import { homesAsMansions, replaceText } from '@/domain/search/categories/replaceText';
import { LIMITED_PARTNER_CATEGORY_SLUGS } from '@/screens/App/explore/partners/partnerPromotion';

/**
 * By slug, not by display name. A slug that is not listed here is called "spaces".
 */
const WAITLIST_SPACE_NOUNS = new Map([
  [DefaultSpaceTypeSlug, 'Spaces'],
  ['pool', 'Pools'],
  ['hoops', 'Basketball courts'],
  ['pickleball', 'Pickleball courts'],
  ['tennis', 'Tennis courts'],
  ['home', 'Homes'],
  ['nivlo', 'Nivlos'],
]);

export const getShortName = ({ name }: SpaceType) => (name === DefaultSpaceTypeName ? 'Spaces' : name);

export const getDisplayName = (spaceType: SpaceType) => homesAsMansions(getShortName(spaceType));

/**
 * The use case goes before the space type. For the slug `tennis` without a use case this gives
 * "Tennis courts", with the capital kept even in the middle of a sentence.
 */
const getNoun = ({ slug }: SpaceType, useCase?: UseCase) =>
  useCase ? pluralize(useCase.name) : (WAITLIST_SPACE_NOUNS.get(slug) ?? 'spaces');

export function getFooterTitle({ name, listing_type }: SpaceType, useCase?: UseCase) {
  // The default space type is called "space" even if there is a use case, which differs from
  // `getNoun`. The word is singular here and made plural below: "Get notified when we add more
  // spaces!"
  const word = name === DefaultSpaceTypeName ? 'space' : (useCase?.name ?? arenaForListingType(listing_type));
  return `Get notified when we add more ${pluralize(word)}!`;
}

export const getFooterText = (spaceType: SpaceType, useCase?: UseCase) =>
  `Join the list so we can prioritize ${getNoun(spaceType, useCase)} in your area, and get notified when hosts sign up near you.`;

export function getEmptyWords(spaceType: SpaceType, useCase?: UseCase) {
  // Comes first, because these categories are bound to a region: the guest is told to change the
  // search, and a use case has no say in the words.
  if (LIMITED_PARTNER_CATEGORY_SLUGS.includes(spaceType.slug)) {
    return {
      title: `${spaceType.name} categories only available in Los Angeles`,
      text: 'To view available experiences, change your search criteria to Los Angeles. Join the waitlist below to be notified when this is your area',
    };
  }
  // Homes have a sentence of their own, whatever the use case. For the slug `pool` the other
  // branch gives "New Pools are added every day!"
  const text =
    spaceType.listing_type === ListingType.home
      ? 'Book entire homes by the hour!'
      : `New ${getNoun(spaceType, useCase)} are added every day!`;
  // The title gets its mansions through `getDisplayName`, and the text through `replaceText`; a
  // use case's name goes into the title as it is, in the plural.
  return {
    title: `${useCase ? pluralize(useCase.name) : getDisplayName(spaceType)} coming soon!`,
    text: replaceText(text, 'homes', 'mansions'),
  };
}
