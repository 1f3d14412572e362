/*
 * Builds the questions about amenities, purposes and accessibility for one listing type. The
 * amenity questions divide the categories among themselves, because saving one switches off every
 * amenity it covers that was not chosen; with overlapping categories, one question would undo the
 * other's answer.
 */
import type { ListingType } from '../../data/Listing';
import * as bound from '../bindings';
import { textArea, yesOrNo } from '../controls';
import type { Setting } from '../Setting';
import { amenityTags, purposeTags } from '../tags';

/**
 * Compared with the category of an amenity letter by letter, so both spellings have to change
 * together.
 */
const WATER = 'Water';
const KITCHEN = 'Food and drink';

const inWater = (type: ListingType): Setting => ({
  fieldName: 'pool_features',
  label: 'In and around the water',
  ...amenityTags(type, (category) => category === WATER, [
    'tanningEdge',
    'kiddiePool',
    'poolHoop',
    'grotto',
    'lanes',
  ]),
});

const inKitchen = (type: ListingType): Setting => ({
  fieldName: 'home_features',
  label: 'For cooking and eating',
  ...amenityTags(type, (category) => category === KITCHEN),
});

/**
 * Takes every category but `besides`. Without it no category is left out, and the label no longer
 * speaks of “everywhere else”.
 */
const inSpace = (type: ListingType, besides?: string): Setting => ({
  fieldName: 'space_features',
  label: besides ? 'And everywhere else' : 'What can your guests use?',
  ...amenityTags(type, (category) => category !== besides, ['sunlight']),
});

function amenitiesOf(type: ListingType): Setting[] {
  // Here `inSpace` leaves out exactly the category that the question before it covers.
  if (type === 'pool' || type === 'nivlo') return [inWater(type), inSpace(type, WATER)];
  return type === 'home' ? [inKitchen(type), inSpace(type, KITCHEN)] : [inSpace(type)];
}

export const featuresOf = (type: ListingType): Setting[] => [
  ...amenitiesOf(type),
  { fieldName: 'stickers', label: 'Your {space} is great for...', ...purposeTags(type) },
  {
    fieldName: 'ada_friendly',
    label: 'Is your {space} ADA friendly?',
    sublabel: 'Guests in a wheelchair can reach and use it without help.',
    defaultValue: 'false',
    ...yesOrNo,
    ...bound.stepFree,
  },
  {
    fieldName: 'accessibility_info',
    label: 'Getting around',
    sublabel: 'Steps, slopes, narrow gates: all of it helps.',
    ...textArea(300, 'A ramp leads from the street to the {space}.'),
    ...bound.accessibilityNote,
  },
];
