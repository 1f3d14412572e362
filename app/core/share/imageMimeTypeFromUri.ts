/**
 * Looks for ".jpg" or ".jpeg" before a "?" or the end; anything else counts as PNG.
 */
export const imageMimeTypeFromUri = (uri: string) =>
  /\.jpe?g(\?|$)/i.test(uri) ? 'image/jpeg' : 'image/png';
