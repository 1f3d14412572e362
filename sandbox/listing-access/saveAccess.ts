/*
 * Checks and saves how guests get into a place. Settings left out or null keep their stored value,
 * whereas an empty text or an empty list of photos counts as a new one. `saveAccess` relies on
 * `refuse` not returning: all checks, and the reading of photos, come before the first change to
 * the listing.
 */
import { type Context, refuse } from '../context';
import type { AccessPhoto, Arrival, Listing } from '../data/Listing';
import { isPhoto, storeFile } from '../data/uploadedFiles';
import { nextId } from '../data/World';

export interface AccessInput {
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
const LONGEST_TEXT = 2000;

/** Saves what the host has filled in, all of it or nothing. */
export function saveAccess(listing: Listing, input: AccessInput, context: Context): void {
  const { arrival, rules } = listing;
  const greeting = input.host_interaction_setting ?? arrival.greeting;
  const instructions = input.special_access_instruction ?? arrival.instructions;
  const wanted = input.access_photos;
  const photoCount = wanted?.length ?? arrival.photos.length;

  // A host who changes only the entry method, say, is not held up by missing instructions.
  const tellsTheWay = !!wanted || typeof input.special_access_instruction === 'string';
  const mustTellAll = tellsTheWay && greeting !== 'WillGreet' && !input.skip_instructions_validation;
  if (mustTellAll && !(instructions.trim() && photoCount > 0)) {
    refuse('Guests whom nobody greets need instructions and a photo of the way in.');
  }
  // Stored text that is already too long may be sent back unchanged.
  if (instructions.length > LONGEST_TEXT && instructions !== arrival.instructions)
    refuse('Please keep your instructions shorter.');
  if (photoCount > MAX_PHOTOS) refuse(`${MAX_PHOTOS} photos of the way in are enough.`);

  Object.assign(arrival, {
    greeting,
    instructions,
    photos: wanted ? takePhotos(wanted, listing, context) : arrival.photos,
    entryMethod: input.entry_method ?? arrival.entryMethod,
    toldWhen: input.share_access_timing ?? arrival.toldWhen,
  });
  rules.securityCameras = input.is_security_cameras ?? rules.securityCameras;
}

function takePhotos(wanted: string[], { arrival }: Listing, { world, origin }: Context): AccessPhoto[] {
  // All photos are read before the first is stored, so one that is unreadable leaves no files of
  // the others behind. An address the listing already has keeps its photo and id.
  const taken = wanted.map((address) => {
    const known = arrival.photos.find(({ path }) => origin + path === address);
    return known ?? readPhoto(address);
  });
  return taken.map((photo) =>
    'path' in photo ? photo : { id: nextId(world, 'photo'), path: storeFile(world, photo) },
  );
}

function readPhoto(address: string) {
  // Any other address leaves the type and the bytes empty for `isPhoto` to judge.
  const [, contentType = '', text = ''] = /^data:([\w/+-]+);base64,(.*)$/s.exec(address) ?? [];
  const photo = { contentType, body: Buffer.from(text, 'base64') };
  return isPhoto(photo) ? photo : refuse('One of the photos could not be read.');
}
