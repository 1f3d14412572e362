/*
 * Reads and saves the settings of a listing, and changes the kind of space it is. The query
 * describes the settings of a listing or, without one, of a bare type. Saving runs through
 * saveSettings, which matches the answers to the settings of the listing's type, checks them,
 * writes them and hands the settings back to be described afresh. Changing the kind matters to the
 * rest, because the listing's type decides which settings exist.
 */
import { type Resolvers, refuse } from '../context';
import { findOwnListing } from '../data/access';
import { noteAnswers } from '../data/answers';
import type { Listing, ListingType } from '../data/Listing';
import { speakOf } from '../data/speakOf';
import type { World } from '../data/World';
import { settingsOf } from '../listing-settings/catalogue';
import { describeSetting, describeSettings } from '../listing-settings/describeSettings';
import type { Category } from '../listing-settings/Setting';
import { changeKind } from '../onboarding/changeKind';

interface SettingsInput {
  listingId?: string | null;
  listingType?: ListingType | null;
  category?: Category | null;
}

interface ListingTypeInput {
  pool_id: number;
  listing_type: ListingType;
  custom_listing_type?: string | null;
}

const NOT_FOUND = { __typename: 'ListingNotFoundError', message: 'Listing not found.' };
const LONGEST_TYPE = 50;

export const resolvers: Resolvers = {
  Query: {
    // A listing id takes precedence over a type, and an id that isn't the viewer's answers not
    // found even if a type was sent too. With a type alone, the settings are described without a
    // listing to read values from.
    listingProperties(_root, { input }: { input: SettingsInput }, context) {
      const category = input.category ?? undefined;
      if (input.listingId) {
        const listing = findOwnListing(context, input.listingId);
        return listing ? describeSettings(context.world, listing.type, category, listing) : NOT_FOUND;
      }
      return input.listingType ? describeSettings(context.world, input.listingType, category) : NOT_FOUND;
    },
  },

  Mutation: {
    updateListingProperties(_root, { input }: { input: { listingId: string; values: Answer[] } }, context) {
      const { world } = context;
      const listing = findOwnListing(context, input.listingId);
      if (!listing) return NOT_FOUND;
      const saved = saveSettings(world, listing, input.values);
      return {
        __typename: 'UpdateListingPropertiesResponse',
        properties: saved.map((setting) => describeSetting(world, listing.type, setting, listing)),
      };
    },

    saveListingType(_root, { data }: { data: ListingTypeInput }, context) {
      // The three refusals come before changeKind, so a name that is too long leaves the kind
      // unchanged.
      const listing = findOwnListing(context, data.pool_id) ?? refuse('Listing not found.');
      const customType = data.custom_listing_type?.trim();
      if (customType && data.listing_type !== 'other') refuse('Only a custom space has a name of its own.');
      if (customType && customType.length > LONGEST_TYPE)
        refuse(`The name of your space can have ${LONGEST_TYPE} characters at most.`);
      changeKind(context.world, listing, data.listing_type);
      // Set after changeKind, from what the details hold by then. A blank or missing name keeps
      // the present one for 'other'; for another type the name is removed.
      listing.details.customType =
        data.listing_type === 'other' ? customType || listing.details.customType : undefined;
      return { status: 'POOL_DATA_SAVED', message: 'Saved.' };
    },
  },
};

interface Answer {
  listingTypePropertyId: string;
  value: string;
}

/**
 * All or nothing. The app may load one category and save it under another's name, so the setting's id alone
 * says what is meant.
 */
function saveSettings(world: World, listing: Listing, answers: readonly Answer[]) {
  // Keyed by id, so of two answers to one setting the later value counts.
  const ids = new Map(answers.map(({ listingTypePropertyId: id, value }) => [id, value]));
  // In their own order: a later one may build on an earlier one.
  const settings = settingsOf(listing.type).filter(({ id }) => ids.has(`${id}`));
  // Fewer matches than distinct ids means that at least one id is foreign: 3 ids with 2 matches
  // are refused, and nothing has been written yet.
  if (settings.length < ids.size)
    refuse('Some of these settings are not of this listing. Please open them again.');

  // Drops answers equal to the present value, with an unset one read as ''. An unchanged value
  // therefore isn't checked again, even if it would no longer pass.
  const changes = settings
    .map((setting) => ({ setting, value: ids.get(`${setting.id}`) ?? '' }))
    .filter(({ setting, value }) => value !== (setting.read(listing, world) ?? ''));
  // A loop of its own, so that a fault in the last answer is found before the first is written.
  for (const { setting, value } of changes) {
    const fault = setting.findFault(value, listing);
    if (fault) refuse(`“${speakOf(listing.type, setting.label)}” ${fault}.`);
  }
  for (const { setting, value } of changes) setting.write(listing, value, world);
  // Notes each setting that was answered, unchanged ones included: confirming a value counts as an
  // answer too.
  noteAnswers(
    world,
    listing,
    settings.map(({ fieldName }) => fieldName),
  );
  return settings;
}
