/*
 * Resolves two mutations that change how guests get in and what they may do at a listing, plus
 * three arrival fields of MyPool. Both mutations look the listing up among the viewer's own and
 * write straight into its record, so the fields and later queries read the new values at once. The
 * access mutation goes through saveAccess, which checks the merged result of old and new values,
 * then has takePhotos decode and store pictures, and assigns last. The rules mutation answers null
 * for a listing that isn't the viewer's, and makes its one length check before it changes a rule.
 */
import { type Context, orRefusal, type Resolvers, refuse } from '../context';
import { findOwnListing, requireOwnListing } from '../data/access';
import { noteAnswers } from '../data/answers';
import type { AccessPhoto, Arrival, Listing } from '../data/Listing';
import { houseRules } from '../data/tables/policies';
import { isPhoto, storeFile } from '../data/uploadedFiles';
import { nextId } from '../data/World';
import { describeRules } from '../listing-access/describeRules';

type RulesInput = {
  listing_id: number;
  rules: ({ id: string; is_allowed: boolean } | null)[];
  additional_rules_text?: string | null;
};

interface AccessInput {
  pool_id: number;
  access_photos?: string[] | null;
  entry_method?: Arrival['entryMethod'] | null;
  host_interaction_setting?: Arrival['greeting'] | null;
  is_security_cameras?: boolean | null;
  share_access_timing?: Arrival['toldWhen'] | null;
  skip_instructions_validation?: boolean | null;
  special_access_instruction?: string | null;
}

const MAX_PHOTOS = 20;

/** Saves what the host has filled in, all of it or nothing. */
function saveAccess(listing: Listing, input: AccessInput, context: Context): void {
  const { arrival, rules } = listing;
  const greeting = input.host_interaction_setting ?? arrival.greeting;
  const instructions = input.special_access_instruction ?? arrival.instructions;
  const wanted = input.access_photos;
  const photoCount = wanted?.length ?? arrival.photos.length;

  // An empty photo list and an empty text both count as telling the way, since [] is truthy and ''
  // is a string. A save of the entry method alone does not, so it passes even while the
  // instructions are still blank.
  const tellsTheWay = !!wanted || typeof input.special_access_instruction === 'string';
  const mustTellAll = tellsTheWay && greeting !== 'WillGreet' && !input.skip_instructions_validation;
  // Tests what the listing would hold afterwards: photos sent alone pass if instructions are
  // already stored, while an empty list sent with good instructions is refused, as its count of 0
  // replaces the stored one.
  if (mustTellAll && !(instructions.trim() && photoCount > 0)) {
    refuse('Guests whom nobody greets need instructions and a photo of the way in.');
  }
  // Text that is stored already may come back unchanged even when it is over the limit; otherwise
  // 2000 characters pass and 2001 don't.
  if (instructions.length > LONGEST_TEXT && instructions !== arrival.instructions)
    refuse('Please keep your instructions shorter.');
  if (photoCount > MAX_PHOTOS) refuse(`${MAX_PHOTOS} photos of the way in are enough.`);

  // The argument is built in full before Object.assign touches the arrival, so a photo refused in
  // takePhotos leaves each field as it was. Null or missing input keeps the stored value, but an
  // empty string replaces it.
  Object.assign(arrival, {
    greeting,
    instructions,
    photos: wanted ? takePhotos(wanted, listing, context) : arrival.photos,
    entryMethod: input.entry_method ?? arrival.entryMethod,
    toldWhen: input.share_access_timing ?? arrival.toldWhen,
  });
  rules.securityCameras = input.is_security_cameras ?? rules.securityCameras;
}

/**
 * Returns the photos in the order wanted; stored ones that aren't listed drop out. An address
 * equal to origin plus a stored path keeps that photo and its id, and another one must be a data
 * URL. Decoding is finished for the whole list before the first file is stored, so one bad photo
 * leaves no files or used-up ids behind.
 */
function takePhotos(wanted: string[], { arrival }: Listing, { world, origin }: Context): AccessPhoto[] {
  const taken = wanted.map((address) => {
    const known = arrival.photos.find(({ path }) => origin + path === address);
    return known ?? readPhoto(address);
  });
  return taken.map((photo) =>
    'path' in photo ? photo : { id: nextId(world, 'photo'), path: storeFile(world, photo) },
  );
}

/**
 * An address that doesn't match yields an empty type and an empty body, which leaves the verdict
 * to isPhoto. The s flag lets the encoded part run over line breaks.
 */
function readPhoto(address: string) {
  const [, contentType = '', text = ''] = /^data:([\w/+-]+);base64,(.*)$/s.exec(address) ?? [];
  const photo = { contentType, body: Buffer.from(text, 'base64') };
  return isPhoto(photo) ? photo : refuse('One of the photos could not be read.');
}

const LONGEST_TEXT = 2000;

export const resolvers: Resolvers = {
  Mutation: {
    saveListingAccessInstruction: (_root, { data }: { data: AccessInput }, context) =>
      orRefusal('POOL_DATA_NOT_SAVED', () => {
        saveAccess(requireOwnListing(context, data.pool_id), data, context);
        return { status: 'POOL_DATA_SAVED' };
      }),

    updateListingRules(_root, { listing_id, rules, additional_rules_text: text }: RulesInput, context) {
      const listing = findOwnListing(context, listing_id);
      if (!listing) return null;
      if (text && text.length > LONGEST_TEXT) refuse('Please keep your rules shorter.');
      for (const change of rules) {
        // Ids are compared as text, because the input has strings. A null entry or an unknown id
        // is passed over without a refusal, and the other changes still apply.
        const rule = houseRules.find(({ id }) => `${id}` === change?.id);
        if (rule && change) listing.rules.allows[rule.slug] = change.is_allowed;
      }
      // Null or missing text leaves the stored rules alone; blank text clears them to null.
      if (typeof text === 'string') listing.rules.additional = text.trim() || null;
      noteAnswers(context.world, listing, ['v2_allowed_activities']);
      return { rules: describeRules(listing), additional_rules_text: listing.rules.additional };
    },
  },

  MyPool: {
    entry_method: ({ arrival }: Listing) => arrival.entryMethod,
    host_interaction_setting: ({ arrival }: Listing) => arrival.greeting,
    share_access_timing: ({ arrival }: Listing) => arrival.toldWhen,
  },
};
