import { isDraft, isHostService, type Listing, type ListingType } from '../data/Listing';
import { listingTypes } from '../data/tables/listingTypes';
import type { World } from '../data/World';
import { welcomePets } from '../listing-settings/bindings';
import { featuresOf } from '../listing-settings/tables/features';
import { writeTexts } from './branding';
import { reopenSteps } from './progress';

/** Their questions differ from kind to kind, and the texts may speak of the former one. */
const STEPS = [
  'Details',
  'V2_ListingSubType',
  'V2_Basics',
  'V2_SpecialFeatures',
  'Title',
  'V2_ListingTitle',
  'V2_ListingDescription',
  'V2_GuestDemographics',
];

/** A hot tub is something that both of these can have, and no other kind of space. */
const WITH_WATER: ListingType[] = ['pool', 'nivlo'];
const allKinds = Object.keys(listingTypes) as ListingType[];

const featureNames = (type: ListingType) =>
  featuresOf(type)
    .flatMap(({ options }) => options?.() ?? [])
    .flatMap((option) => ('value' in option ? option.value : []));

/** The host of a draft is asked about the new kind, and what only the former one has is taken off. */
export function changeKind(world: World, listing: Listing, type: ListingType): void {
  const former = listing.type;
  const suggested = writeTexts(listing);
  listing.type = type;
  if (type === former || !isDraft(listing)) return;

  // What the host wrote stays.
  if (suggested.titles.includes(listing.title)) listing.title = '';
  if (suggested.descriptions.includes(listing.description)) listing.description = '';
  if (listing.rules.pets !== 'NotAllowed') listing.rules.pets = welcomePets(type);
  reopenSteps(world, listing, STEPS);
  listing.details = {};
  const alike = WITH_WATER.includes(former) ? WITH_WATER : [former];
  const elsewhere = new Set(
    [type, ...allKinds.filter((kind) => !alike.includes(kind))].flatMap(featureNames),
  );
  const offered = featureNames(former);
  listing.amenities = listing.amenities.filter(
    (each) => isHostService(each) || elsewhere.has(each.amenity.name) || !offered.includes(each.amenity.name),
  );
}
