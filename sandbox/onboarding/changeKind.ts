import { isDraft, type Listing, type ListingType } from '../data/Listing';
import type { World } from '../data/World';
import { featuresOf } from '../listing-settings/tables/features';
import { reopenSteps } from './progress';

/** Their questions differ from kind to kind. */
const STEPS = ['Details', 'V2_ListingSubType', 'V2_Basics', 'V2_SpecialFeatures'];

const featureNames = (type: ListingType) =>
  featuresOf(type)
    .flatMap(({ options }) => options?.() ?? [])
    .flatMap((option) => ('value' in option ? option.value : []));

/** The host of a draft is asked about the new kind, and what only the former one has is taken off. */
export function changeKind(world: World, listing: Listing, type: ListingType): void {
  const former = listing.type;
  listing.type = type;
  if (type === former || !isDraft(listing)) return;

  reopenSteps(world, listing, STEPS);
  listing.details = {};
  const [gone, kept] = [featureNames(former), featureNames(type)];
  listing.amenities = listing.amenities.filter(
    ({ amenity: { name } }) => kept.includes(name) || !gone.includes(name),
  );
}
