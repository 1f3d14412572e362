import { isUnionType } from 'graphql';
import { showcaseOf } from '../data/tables/showcase';
import { ask } from '../engine/ask';
import { loadSchema } from '../engine/loadSchema';
import { createMarketplace, type Marketplace } from '../marketplace';
import { settingsOf } from './catalogue';
import { describeSettings } from './describeSettings';
import { saveSettings } from './saveSettings';

const now = new Date('2027-06-21T19:00:00Z');
const POOL = 1;

const LOAD = `query ($input: GetListingTypePropertiesInput!) {
  listingProperties(input: $input) {
    __typename
    ... on GetListingTypePropertiesResponse {
      listingTypeName
      properties {
        id fieldName label value defaultValue
        options {
          __typename
          ... on StringOptions { value count countable isHostService }
          ... on DropdownOptions { label selectOptions { value description } }
          ... on DropdownRelationshipOptions { minStart coupled }
          ... on CardSelectorOptions { value label description icon }
        }
      }
      readProperties { fieldName label sublabel }
    }
  }
}`;
const SAVE = `mutation ($input: UpdateListingPropertiesInput!) {
  updateListingProperties(input: $input) {
    __typename
    ... on UpdateListingPropertiesResponse { properties { fieldName value } }
  }
}`;

interface Property {
  id: string;
  fieldName: string;
  value: string | null;
  defaultValue: string | null;
  options: Record<string, unknown>[] | null;
}

async function load(marketplace: Marketplace, input: object, token = marketplace.signIn('host')) {
  const { data, error } = await ask<{
    listingProperties: { __typename: string; listingTypeName: string; properties: Property[] };
  }>(marketplace, LOAD, { token, variables: { input } });
  if (!data) throw new Error(error);
  return data.listingProperties;
}

/** By the fields' names, as one form of the app would. */
async function save(
  marketplace: Marketplace,
  category: string,
  answers: Record<string, string>,
  { saveAs = category, token = marketplace.signIn('host'), listingId = POOL } = {},
) {
  const { properties } = await load(marketplace, { listingId, category });
  const values = Object.entries(answers).map(([name, value]) => ({
    listingTypePropertyId: properties.find(({ fieldName }) => fieldName === name)?.id ?? name,
    value,
  }));
  return ask(marketplace, SAVE, { token, variables: { input: { listingId, category: saveAs, values } } });
}

test('what a listing holds is a fair answer to each question, and can be written and read again', () => {
  const { world } = createMarketplace({ now });
  for (const listing of world.listings) {
    const settings = settingsOf(listing.type);
    const read = () => settings.map((setting) => `${setting.fieldName}: ${setting.read(listing, world)}`);
    const stored = read();
    const faults = settings.flatMap((setting) => {
      const value = setting.read(listing, world);
      if (value === null) return [];
      setting.write(listing, value, world);
      return setting.findFault(value, listing) ?? [];
    });
    expect({ title: listing.title, faults, stored: read() }).toEqual({
      title: listing.title,
      faults: [],
      stored,
    });
  }
});

test('there is a setting for every control that the app draws', () => {
  const { world } = createMarketplace({ now });
  const used = new Set<string | undefined>();
  for (const type of new Set(world.listings.map((listing) => listing.type))) {
    for (const category of new Set(settingsOf(type).map((setting) => setting.category))) {
      for (const { options, displayTypeRules } of describeSettings(world, type, category).properties) {
        for (const record of [...(options ?? []), displayTypeRules ?? {}]) used.add(record.__typename);
      }
    }
  }
  const unions = ['ListingTypePropertyOptions', 'ListingTypePropertyRules'].map((name) =>
    loadSchema().getType(name),
  );
  const known = unions.flatMap((union) =>
    isUnionType(union) ? union.getTypes().map(({ name }) => name) : [],
  );
  expect(known.filter((name) => !used.has(name))).toEqual([]);
});
void showcaseOf;
void saveSettings;
void save;
