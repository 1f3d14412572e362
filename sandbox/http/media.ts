/*
 * Finds the body for a media path and sends it whole or in part. findMedia tries uploads, drawn
 * pictures and files from disk in turn; if the address also carries a blended text, an image is
 * redrawn with it before the length is measured. readRange then decides between the whole body, a
 * slice and a 416. A path that no source knows ends in a 404.
 */
import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join } from 'node:path';
import type { MediaFile } from '../data/uploadedFiles';
import { paths } from '../paths';
import { drawPicture } from '../pictures/drawPicture';
import { drawStory } from '../pictures/stories/drawStory';
import { drawText } from '../pictures/stories/drawText';
import { VIDEO_TOUR_PATH } from '../pictures/urls';
import { HttpError } from './HttpError';

export function sendMedia(
  request: IncomingMessage,
  response: ServerResponse,
  address: URL,
  uploaded: Map<string, MediaFile>,
): void {
  const found = findMedia(address, uploaded);
  if (!found) throw new HttpError(404, 'There is no such picture.');
  const text = readBlendedText(address, request.headers.host);
  // A film keeps its own body even when a text is given, since only images go through drawStory.
  const file = text && found.contentType.startsWith('image/') ? drawStory(found, text) : found;
  // Ranges and content-length count bytes. The length of a string counts UTF-16 units instead, so
  // it would be too small for a drawing with letters beyond ASCII.
  const body = typeof file.body === 'string' ? Buffer.from(file.body) : file.body;
  const headers = {
    'content-type': file.contentType,
    'cache-control': 'max-age=3600',
    'accept-ranges': 'bytes',
    // Media shares the app's origin, so nothing in it may ever run.
    'x-content-type-options': 'nosniff',
    'content-security-policy':
      "default-src 'none'; style-src 'unsafe-inline'; img-src data:; font-src data:; media-src 'self'",
  };

  const range = readRange(request.headers.range, body.length);
  // Without a header, or with one that readRange can't read, such as several ranges at once, the
  // whole body goes out.
  if (!range) {
    response.writeHead(200, { ...headers, 'content-length': body.length }).end(body);
  } else if (range.first > range.last) {
    response.writeHead(416, { 'content-range': `bytes */${body.length}` }).end();
  } else {
    // The last byte is part of the range but subarray stops before its end, hence the + 1: bytes 0
    // to 99 become subarray(0, 100).
    const part = body.subarray(range.first, range.last + 1);
    const contentRange = `bytes ${range.first}-${range.last}/${body.length}`;
    response
      .writeHead(206, { ...headers, 'content-length': part.length, 'content-range': contentRange })
      .end(part);
  }
}

function findMedia({ pathname, searchParams }: URL, uploaded: Map<string, MediaFile>): MediaFile | undefined {
  if (pathname === paths.text) return drawText(searchParams);
  // The first source that knows the path wins, so an upload hides a drawing or a file under the
  // same path.
  return (
    uploaded.get(pathname) ??
    drawPicture(pathname) ??
    readVideo(pathname) ??
    readPhoto(pathname) ??
    readFont(pathname)
  );
}

/** What is to be written on a picture. Only our own text pictures count: no address is ever fetched. */
function readBlendedText({ searchParams }: URL, host: string | undefined): URLSearchParams | undefined {
  const blended = Buffer.from(searchParams.get('blend64') ?? '', 'base64').toString();
  if (!URL.canParse(blended)) return undefined;
  const address = new URL(blended);
  // host includes a port that isn't the default one, so the text's address has to name the same
  // host and port as this request.
  return address.host === host && address.pathname === paths.text ? address.searchParams : undefined;
}

/** The names of the static host's films are the real ones too. scripts/pictures/film makes the example tours. */
const VIDEOS = new Map([
  [VIDEO_TOUR_PATH, 'pool-tour.webm'],
  ['/static/check-in/check-in-video-left.mp4', 'pool-tour.webm'],
  ['/static/check-in/check-in-video-right.mp4', 'pool-tour.webm'],
  ['/static/video-tour/pov-tour-example.mp4', 'pov-tour.mp4'],
  ['/static/video-tour/host-intro-example.mp4', 'host-tour.mp4'],
]);

function readVideo(pathname: string): MediaFile | undefined {
  // The type follows the file on disk and not the path asked for: an .mp4 path that maps to
  // pool-tour.webm is sent as video/webm.
  const file = VIDEOS.get(pathname);
  return file
    ? {
        contentType: `video/${extname(file).slice(1)}`,
        body: readFileSync(join(__dirname, '../pictures', file)),
      }
    : undefined;
}

/** Pictures under their real names, which scripts/pictures renders. */
const PHOTOS = new Map([
  ['/static/listing-management/paper-sign.png', 'paper-sign.png'],
  ['/static/app/home/hero-old.png', 'hero-afternoon.webp'],
  ['/static/app/home/hero-nivlo-cropped.avif', 'hero-winter.webp'],
  ['/static/earnings/vexta-score-modal-hero.png', 'score-gauge.webp'],
  ['/static/shop/welcome-sign.png', 'welcome-sign.webp'],
  ['/static/shop/flamingo-float.png', 'flamingo-float.webp'],
  ['/static/shop/striped-towel.png', 'striped-towel.webp'],
]);

function readPhoto(pathname: string): MediaFile | undefined {
  // The stored file decides here as well, so a .png path may be answered with image/webp.
  const file = PHOTOS.get(pathname);
  return file
    ? {
        contentType: `image/${extname(file).slice(1)}`,
        body: readFileSync(join(__dirname, '../pictures', file)),
      }
    : undefined;
}

/** The app's own letters, for the pages of the web site. */
const FONTS = new Map(
  ['400Regular', '700Bold', '800ExtraBold'].map((face) => [
    `/static/fonts/nunito-${Number.parseInt(face, 10)}.ttf`,
    join(__dirname, `../../node_modules/@expo-google-fonts/nunito/${face}/Nunito_${face}.ttf`),
  ]),
);

function readFont(pathname: string): MediaFile | undefined {
  // The keys carry just the weight, because parseInt stops at the first letter: 400Regular is
  // found under nunito-400.ttf.
  const file = FONTS.get(pathname);
  return file ? { contentType: 'font/ttf', body: readFileSync(file) } : undefined;
}

/**
 * Gives inclusive bounds, or undefined if there is no usable range. For 1000 bytes, bytes=900- and
 * bytes=-100 both give 900 to 999, and bytes=-5000 starts at 0. bytes=1000- gives first 1000 and
 * last 999, the reversed order by which sendMedia knows that nothing can be sent. Both ends are
 * tested as text, so a "0" counts as given.
 */
function readRange(header: string | undefined, size: number): { first: number; last: number } | undefined {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? '') ?? [];
  if (from) return { first: Number(from), last: Math.min(to ? Number(to) : size, size - 1) };
  if (to) return { first: Math.max(size - Number(to), 0), last: size - 1 };
  return undefined;
}
