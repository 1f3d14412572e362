/*
 * Turns the settings of one type and category into the records that the form reads, with a heading
 * above them. Texts are fitted to the kind of space, and the listing adds its stored values and
 * may shape the options. Without a listing, the records have no value and the form can rely on the
 * defaults.
 */
import type { Listing, ListingType } from '../data/Listing';
import { speakOf } from '../data/speakOf';
import { listingTypes } from '../data/tables/listingTypes';
import type { World } from '../data/World';
import { type CataloguedSetting, settingsOf } from './catalogue';
import { headings } from './headings';
import type { Category } from './Setting';

/**
 * Goes one level deep. Text inside a nested list, such as the choices of a dropdown, stays as it
 * is.
 */
const spoken = (type: ListingType, record: object) =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [
      key,
      typeof value === 'string' ? speakOf(type, value) : value,
    ]),
  );

/** A setting as the form asks for it, with what the listing, if there is one, holds. */
export function describeSetting(
  world: World,
  type: ListingType,
  setting: CataloguedSetting,
  listing?: Listing,
) {
  // Having a default is what marks a setting as required, even if that default is an empty string.
  // The id doubles as the display order, so the form follows the order of the catalogue.
  const { id, category, fieldName, dataType, displayType, defaultValue, rules } = setting;
  return {
    id,
    listingTypeId: listingTypes[type].id,
    category,
    fieldName,
    dataType,
    displayType,
    defaultValue,
    label: speakOf(type, setting.label),
    sublabel: setting.sublabel && speakOf(type, setting.sublabel),
    options: setting.options?.(listing).map((option) => spoken(type, option)),
    displayTypeRules: rules && spoken(type, rules),
    isRequired: defaultValue !== undefined,
    displayOrder: id,
    value: listing && setting.read(listing, world),
  };
}

function describeHeading(type: ListingType, category: Category) {
  // A heading without a subtitle gets an empty one, as both records below carry it.
  const { title, subtitle = '' } = headings[category];
  const [label, sublabel] = [speakOf(type, title), speakOf(type, subtitle)];
  return [
    { id: `${type}.${category}.title`, fieldName: 'title', label, sublabel, category },
    { id: `${type}.${category}.subtitle`, fieldName: 'subtitle', sublabel, category },
  ];
}

/** Without a category, the basics of the space. */
export const describeSettings = (
  world: World,
  type: ListingType,
  category: Category = 'SpaceDetails',
  listing?: Listing,
) => ({
  __typename: 'GetListingTypePropertiesResponse',
  listingTypeName: type,
  properties: settingsOf(type)
    .filter((setting) => setting.category === category)
    .map((setting) => describeSetting(world, type, setting, listing)),
  readProperties: describeHeading(type, category),
});
