import { monitoring } from '@/platform/monitoring';
import { isImgix } from './rendition';

export const LOGGED_URI_LENGTH = 50;

// Inline data may hold blanks, so it runs to the end of the text.
const URIS = /(https?|file):\S+|data:.+/gs;

export type ImageLayer = 'background' | 'main';

export function handleImageError(source: string, context: ImageLayer, error?: string) {
  monitoring.log('error', 'ResponsiveImage load failed', {
    imageUri: shorten(source),
    context,
    // The image view's own message repeats the address.
    error: error?.replace(URIS, shorten) || 'unknown',
    isImgix: isImgix(source),
  });
}

/** What follows the start of an address may be a signature, or the user's whole photo. */
const shorten = (uri: string) => uri.slice(0, LOGGED_URI_LENGTH).replace(/[?#].*/s, '');
