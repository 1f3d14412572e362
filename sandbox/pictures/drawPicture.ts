import { drawAvatar } from './drawAvatar';
import { drawListing } from './drawListing';
import { drawWayIn } from './drawWayIn';
import { staticPictures } from './staticPictures';

const LISTING = /^\/media\/listings\/(\w+)\/(\d{1,15})\/(\d{1,4})\.svg$/;
const WAY_IN = /^\/media\/ways-in\/(\w+)\/(\w+)\/(\d{1,15})\.svg$/;
const AVATAR = /^\/media\/avatars\/(any|feminine|masculine)\/(\d{1,15})\.svg$/;

/** Draws the picture that `urls.ts` addressed or the static host has, the same every time. */
export function drawPicture(pathname: string): { contentType: string; body: string } | undefined {
  const body =
    listingAt(pathname) ?? wayInAt(pathname) ?? avatarAt(pathname) ?? staticPictures.get(pathname)?.();
  return body === undefined ? undefined : { contentType: 'image/svg+xml', body };
}

function listingAt(pathname: string): string | undefined {
  const [, subject, seed, index] = LISTING.exec(pathname) ?? [];
  return subject && drawListing(subject, Number(seed), Number(index));
}

function wayInAt(pathname: string): string | undefined {
  const [, sight, subject, seed] = WAY_IN.exec(pathname) ?? [];
  return sight && subject && drawWayIn(sight, subject, Number(seed));
}

function avatarAt(pathname: string): string | undefined {
  const [, look, seed] = AVATAR.exec(pathname) ?? [];
  return seed && drawAvatar(Number(seed), look === 'feminine' || look === 'masculine' ? look : undefined);
}
