/*
 * Takes photo and video uploads for a host's listing, and deletes photos. `answerUpload` finds the
 * route, lets a planned fault answer first, checks the viewer and the listing, and only then runs
 * the handler. The upload handlers get their file through `readForm` and change the world only
 * after it has been accepted. Refusals are thrown as `HttpError`, while planned faults are
 * returned as replies.
 */
import type { IncomingMessage } from 'node:http';
import { type Region, UNAUTHENTICATED } from '../context';
import { type Listing, type Photo, stillsOf, videoOf } from '../data/Listing';
import { shifted } from '../data/time';
import { isPhoto, removeFile, storeFile } from '../data/uploadedFiles';
import { nextId, type World } from '../data/World';
import { type Reply, reply } from '../engine/Reply';
import type { Marketplace } from '../marketplace';
import { dropNewVideo, posterPath, VIDEO_PREPARATION } from '../video-tours/videoTours';
import { MEGABYTE, readBody } from './exchange';
import { HttpError } from './HttpError';

export const MAX_PHOTOS = 30;

const PHOTO = { isTaken: isPhoto, name: 'a photo', maxBytes: 20 * MEGABYTE };
/**
 * The pattern is anchored at both ends, so a type with parameters after it, such as `video/mp4;
 * codecs=avc1`, does not match.
 */
const VIDEO = {
  isTaken: ({ contentType }: { contentType: string }) =>
    /^video\/(mp4|quicktime|webm|3gpp)$/.test(contentType),
  name: 'a video',
  maxBytes: 256 * MEGABYTE,
};

interface UploadRequest {
  marketplace: Marketplace;
  request: IncomingMessage;
  address: URL;
  /** What follows the REST base. */
  path: string;
  region: Region;
  origin: string;
}

type Upload = UploadRequest & { world: World; listing: Listing };

/** `operation` is the name that the fault switch knows a route by. */
const routes = new Map([
  ['POST images', { operation: 'uploadPhoto', answer: uploadPhoto }],
  ['DELETE images', { operation: 'deletePhoto', answer: deletePhoto }],
  ['POST videos', { operation: 'uploadVideo', answer: uploadVideo }],
]);

export async function answerUpload(call: UploadRequest): Promise<Reply> {
  const { marketplace, request, path, region } = call;
  // "/listings/7/images" gives "7" and "images". A path that does not match leaves both undefined,
  // so no route is found and the answer is 404.
  const [, listingId, collection] = /^\/listings\/(\d+)\/(\w+)$/.exec(path) ?? [];
  const route = routes.get(`${request.method} ${collection}`);
  if (!route) throw new HttpError(404, 'There is no such endpoint.');

  const failure = await marketplace.faults.meet(route.operation);
  if (failure) {
    // A fault's own status wins. Without one, the message decides between 401 and 500.
    const { message, status = message === UNAUTHENTICATED ? 401 : 500, body } = failure;
    return reply(status, body ?? { statusCode: status, message });
  }

  const headers = { authorization: request.headers.authorization };
  const { world, viewer } = marketplace.authenticate({ region, headers }).context;
  if (!viewer) throw new HttpError(401, UNAUTHENTICATED);
  const listing = world.listings.find(({ id }) => id === Number(listingId));
  if (!listing) throw new HttpError(404, 'There is no such listing.');
  if (listing.hostId !== viewer.id) throw new HttpError(403, 'This listing is not yours.');
  const answer = await route.answer({ ...call, world, listing });
  // Asked only after the handler is done: the change stays although the caller gets a 504. A
  // handler that throws never gets this far.
  const isLost = await marketplace.faults.losesAnswer(route.operation);
  return isLost ? reply(504, { statusCode: 504, message: 'The answer was lost.' }) : answer;
}

async function uploadPhoto(upload: Upload): Promise<Reply> {
  const { world, listing, origin } = upload;
  const { file, field } = await readForm(upload.request, PHOTO);
  // A missing field reads as an empty string and is refused here too. What passes lies between 0
  // and 9999.
  if (!/^\d{1,4}$/.test(field('index'))) throw new HttpError(400, '"index" must be a whole number.');
  // Nothing from here to the new `listing.photos` waits, so uploads that run side by side cannot
  // both take the last place. An `await` in between would break that.
  if (stillsOf(listing).length >= MAX_PHOTOS) {
    throw new HttpError(400, `This listing has the max number of images (${MAX_PHOTOS}).`);
  }

  // The id and the file are taken only after the checks, so a refused upload leaves nothing
  // behind. The first still becomes the cover whatever the form says.
  const photo: Photo = {
    id: nextId(world, 'photo'),
    path: storeFile(world, file),
    cover: field('cover') === 'true' || stillsOf(listing).length === 0,
    index: Number(field('index')),
  };
  // Photos picked together arrive in any order, so each keeps the place it asks for; only a clash moves others.
  const isTaken = listing.photos.some(({ index }) => index === photo.index);
  for (const other of listing.photos) {
    // With photos at 0, 1 and 2, a new one for 1 moves the others to 0, 2 and 3. With photos at 0
    // and 5, a new one for 3 moves none, and the gaps stay.
    if (isTaken && other.index >= photo.index) other.index += 1;
    if (photo.cover) other.cover = false;
  }
  listing.photos = [...listing.photos, photo].sort((a, b) => a.index - b.index);
  return reply(201, { id: photo.id, url: origin + photo.path, cover: photo.cover, index: photo.index });
}

async function deletePhoto(upload: Upload): Promise<Reply> {
  const { world, listing, address } = upload;
  // Compared as text, so a missing `imageId`, which is null, matches no photo.
  const photo = stillsOf(listing).find(({ id }) => String(id) === address.searchParams.get('imageId'));
  if (!photo) throw new HttpError(404, 'This listing has no such photo.');
  removeFile(world, listing, photo);
  const [first] = stillsOf(listing);
  if (photo.cover && first) first.cover = true;
  const video = videoOf(listing);
  // The video used the deleted photo as its poster, so it needs another.
  if (video?.path === photo.path) video.path = posterPath(listing);
  return reply(200, { success: true });
}

/** A listing has one video tour, which the next replaces once it is prepared. */
async function uploadVideo(upload: Upload): Promise<Reply> {
  const { marketplace, world, listing } = upload;
  const { file } = await readForm(upload.request, VIDEO);
  // Comes after `readForm`, so a refused upload leaves the video that is still being prepared in
  // place.
  dropNewVideo(world, listing);
  listing.newVideo = {
    id: nextId(world, 'photo'),
    playbackPath: storeFile(world, file),
    readyAt: shifted(marketplace.now(), VIDEO_PREPARATION),
  };
  return reply(201, { success: true });
}

async function readForm(request: IncomingMessage, kind: typeof PHOTO) {
  // The content type carries the boundary, without which the form cannot be taken apart.
  const headers = { 'content-type': request.headers['content-type'] ?? '' };
  const body = await readBody(request, kind.maxBytes);
  // Typed by hand: React Native's own FormData shadows Node's in this project.
  const form = (await new Response(body, { headers }).formData().catch(() => undefined)) as
    | { get(name: string): unknown }
    | undefined;
  // A plain text field named "file" comes back as a string, not a `Blob`, and is refused like an
  // empty file.
  const part = form?.get('file');
  if (!(part instanceof Blob) || part.size === 0)
    throw new HttpError(400, 'Send a multipart form with a "file".');
  const file = { contentType: part.type, body: Buffer.from(await part.arrayBuffer()) };
  if (!kind.isTaken(file)) throw new HttpError(415, `This file is not ${kind.name} that we can show.`);
  return {
    file,
    field: (name: string) => String(form?.get(name) ?? ''),
  };
}
