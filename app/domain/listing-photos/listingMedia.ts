/*
 * Sends a listing's photos and videos to the REST host of the user's region, deletes photos, and
 * turns failures into errors with a message to show. Every request carries the access token if
 * there is one. No answer becomes the `UNANSWERED` error, and a status outside 200 to 299 an
 * `UploadPhotoError`, with the server's words where it sent some. In an upload, a web page with a
 * good status counts as no answer. `getUploadErrorToastMessage` then picks the text from whatever
 * was thrown.
 */
import { config } from '@/core/config';
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import { Logger } from '@/core/logging/Logger';
import { getAccessToken } from '@/core/session/accessToken';
import { UNANSWERED } from '@/core/toast/tellRefusal';
import { upload } from '@/platform/upload';
import type { UploadAnswer } from '@/platform/upload/types';

type Id = string | number;

type Media = { imageFileURI: string; imageFileMIMEType: string; listingId: Id };

type Photo = Media & {
  /** Its place in the gallery. */
  index: number;
  isCover: boolean;
  fromOnboarding?: boolean;
};

type Video = Media & {
  /** Cancels the upload. */
  signal?: AbortSignal;
};

/** The fields that are read: the server sends more. */
export type StoredPhoto = { id: Id; url?: string };

/**
 * In milliseconds, for the whole request: five minutes, even if it is still making progress.
 */
const VIDEO_TIME_LIMIT = 300_000;
/** Without progress. Photos that are sent together are slow together. */
const PHOTO_PATIENCE = 120_000;

/**
 * It must stay in lower case, since `isMaxImagesUploadError` lowers the message before it looks
 * for this.
 */
export const MAX_IMAGES_ERROR_FRAGMENT = 'max number of images';
export const MAX_IMAGES_TOAST_MESSAGE =
  "You've reached the maximum number of photos. Remove a photo to add a new one.";

/** The server's refusal, with a message for the host. */
export class UploadPhotoError extends Error {
  override name = 'UploadPhotoError';

  constructor(
    message: string,
    readonly statusCode: number,
  ) {
    super(message);
  }
}

export async function uploadPhoto({
  imageFileURI,
  imageFileMIMEType,
  listingId,
  index,
  isCover,
  fromOnboarding = false,
}: Photo): Promise<StoredPhoto> {
  // The catch covers the request alone, and `tellUnanswered` never returns. So there is an answer
  // from here on, and a refusal thrown below is not mistaken for silence.
  const answer = await upload({
    address: `${baseAPIURL()}/listings/${listingId}/images`,
    headers: await getAuthorizationHeaders(),
    file: { uri: imageFileURI, name: 'image.jpg', type: imageFileMIMEType },
    fields: { cover: String(isCover), index: String(index), fromOnboarding: String(fromOnboarding) },
    patience: PHOTO_PATIENCE,
  }).catch(tellUnanswered);
  if (!isDone(answer)) throw getResponseError(answer, `Upload failed: ${answer.status}`);
  return readStored(answer.body);
}

export async function uploadVideo({ imageFileURI, imageFileMIMEType, listingId, signal }: Video) {
  // The time limit and the caller's signal both abort this one controller, so the catch block has
  // to tell them apart.
  const request = new AbortController();
  const stop = () => request.abort();
  const timer = setTimeout(stop, VIDEO_TIME_LIMIT);
  signal?.addEventListener('abort', stop);
  try {
    const uri = toFileAddress(imageFileURI);
    const answer = await upload({
      address: `${baseAPIURL()}/listings/${listingId}/videos`,
      headers: await getAuthorizationHeaders(),
      file: { uri, name: getFileName(uri), type: imageFileMIMEType },
      signal: request.signal,
    }).catch(tellUnanswered);
    if (!isDone(answer))
      throw getResponseError(answer, `Video upload failed: ${answer.status} ${answer.statusText}`);
    // Throws into the catch below, so it is logged like a refusal.
    if (isWebPage(answer.body)) tellUnanswered(answer.body);
    return { success: true };
  } catch (failure) {
    // The caller's own cancel goes on unlogged. This has to come first: such a cancel aborts
    // `request` as well, and would be told as a timeout.
    if (signal?.aborted) throw failure;
    const error = request.signal.aborted ? new Error('Video upload timed out') : failure;
    Logger.ddReport(error);
    throw error;
  } finally {
    // Otherwise the timer would stay pending after the upload has ended.
    clearTimeout(timer);
  }
}

export async function deletePhoto({ listingId, imageId }: { listingId: Id; imageId: Id }) {
  const address = `${baseAPIURL()}/listings/${listingId}/images?imageId=${encodeURIComponent(imageId)}`;
  const headers = await getAuthorizationHeaders();
  const answer = await fetch(address, { method: 'DELETE', headers }).catch(tellUnanswered);
  if (!answer.ok) {
    const { status, statusText } = answer;
    // The body is read here because `getResponseError` takes it as text, in the shape of an
    // `UploadAnswer`.
    const body = await answer.text();
    throw getResponseError({ status, statusText, body }, `Your photo could not be deleted: ${status}`);
  }
  return answer;
}

/**
 * The words alone are not enough: with status 413 the same message is shown as the server wrote
 * it.
 */
export const isMaxImagesUploadError = (error: unknown) =>
  error instanceof UploadPhotoError &&
  error.statusCode === 400 &&
  error.message.toLowerCase().includes(MAX_IMAGES_ERROR_FRAGMENT);

export function getUploadErrorToastMessage(error: unknown) {
  if (isMaxImagesUploadError(error)) return MAX_IMAGES_TOAST_MESSAGE;
  return (error instanceof Error && error.message) || 'Upload failed';
}

const baseAPIURL = () =>
  Localization().getRegion() === Region.AU ? config.REST_API_HOST_AU : config.REST_API_HOST_US;

async function getAuthorizationHeaders(): Promise<Record<string, string>> {
  const token = await getAccessToken();
  // Without a token the header is left out altogether.
  return token ? { Authorization: `Bearer ${token.accessToken}` } : {};
}

/** The network's own message would not help a host. */
function tellUnanswered(cause: unknown): never {
  throw new Error(UNANSWERED, { cause });
}

/** The sign-in page of a hotel's network also answers as if all were well. */
const isWebPage = (body: string) => body.trimStart().startsWith('<');

function readStored(body: string): StoredPhoto {
  try {
    return JSON.parse(body);
  } catch (cause) {
    return tellUnanswered(cause);
  }
}

const isDone = ({ status }: UploadAnswer) => status >= 200 && status < 300;

/**
 * A `statusCode` in the body wins over the HTTP status, and an empty message gives way to the
 * fallback. A body that is not JSON, or is just `null`, throws inside the try and gets the
 * fallback with the HTTP status.
 */
function getResponseError({ status, body }: UploadAnswer, fallback: string) {
  try {
    const { message, statusCode } = JSON.parse(body);
    const words = typeof message === 'string' && message ? message : fallback;
    return new UploadPhotoError(words, statusCode ?? status);
  } catch {
    return new UploadPhotoError(fallback, status);
  }
}

/** A picked file has a path on a phone, and an address of another kind in a browser. */
const toFileAddress = (place: string) => (/^[a-z]+:/i.test(place) ? place : `file://${place}`);

const getFileName = (uri: string) => (/^(data|blob):/.test(uri) ? '' : uri.split('/').at(-1)) || 'video.mp4';
