import type { ListingTypePropertiesCategory } from '@/core/enums/listing';
import type { DraftSettings, EditedSettings, SettingsLookup } from '@/core/onboarding/hostSettingsStore';
import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';

type DisplayType = ListingTypeProperty['displayType'];

/** The controls whose drafts are lists. */
const LIST_TYPES: readonly DisplayType[] = [
  'MultiRadioSelector',
  'TagSelector',
  'MultiHorizontalRadioSelector',
];

export type SettingsForm = {
  /** None before the listing exists. */
  listingId?: string | number | null;
  category?: ListingTypePropertiesCategory;
};

/** The name under which a form owns the drafts. Only their owner may save them. */
export const nameSettingsForm = ({ listingId, category }: SettingsForm) =>
  `${listingId ?? 'new'}/${category ?? ''}`;

export const toLookup = (properties: readonly ListingTypeProperty[]): SettingsLookup =>
  Object.fromEntries(
    properties.map(({ id, fieldName, defaultValue, value }) => [id, { id, fieldName, defaultValue, value }]),
  );

/** What a form begins with. An emptied setting stays empty, though it has a default. */
export function toDrafts(
  properties: readonly ListingTypeProperty[],
  listTypes: readonly DisplayType[] = LIST_TYPES,
): DraftSettings {
  const drafts: DraftSettings = {};
  for (const { id, displayType, value, defaultValue } of properties) {
    if (!value && !defaultValue) continue;
    const text = value ?? defaultValue ?? '';
    drafts[id] = listTypes.includes(displayType) ? toItems(text) : text;
  }
  return drafts;
}

const toItems = (text: string) => (text ? text.split(',') : []);

/**
 * The answers that were saved elsewhere since a form began with others: they are newer than what was set there. Lists
 * need none of this, as each of their changes is made again.
 */
export function findNewer(
  lookup: SettingsLookup,
  stored: DraftSettings,
  { lookup: former, savedDrafts, draftSettings }: EditedSettings,
): DraftSettings {
  const newer: DraftSettings = {};
  for (const [id, { value }] of Object.entries(lookup)) {
    const before = savedDrafts ? savedDrafts[id] : former[id]?.value;
    const isList = Array.isArray(stored[id]) || Array.isArray(draftSettings[id]);
    if (!isList && `${before ?? ''}` !== `${value ?? ''}`) newer[id] = stored[id] ?? '';
  }
  return newer;
}
