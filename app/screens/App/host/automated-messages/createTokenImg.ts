/**
 * Builds the image element for a variable: an SVG pill in a data URI, with the token kept in an
 * attribute from which it can be read back.
 */
const HEIGHT = 32;

const ESCAPES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&apos;',
};

/**
 * Goes over the text once, so an ampersand that it has just written isn't escaped again.
 */
export const escapeXml = (text: string) => text.replace(/[&<>"']/g, (character) => ESCAPES[character] ?? '');

/** The pill that stands for a message's variable: one image, so that the caret takes it as one character. */
export function createTokenImg(label: string, token: string) {
  const text = escapeXml(label);
  // An estimate, as nothing is measured here: "Guest name" has nine letters and a blank, so 63 +
  // 3.5 + 44 = 110.5, which rounds to 111.
  const letters = [...label].reduce((sum, character) => sum + (character === ' ' ? 3.5 : 7), 0);
  const width = Math.round(letters + 44);
  const svg = [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${HEIGHT}">`,
    `<rect width="${width}" height="${HEIGHT}" rx="16" fill="#E6F6FF"/>`,
    `<text x="${width / 2}" y="22" font-family="sans-serif" font-size="16" font-weight="600" fill="#0AA0FA" text-anchor="middle">${text}</text>`,
    '</svg>',
  ].join('');
  const style = 'vertical-align:middle;margin:0 2px;display:inline-block;cursor:default';
  return `<img src="data:image/svg+xml,${encodeURIComponent(svg)}" data-token="${escapeXml(token)}" alt="${text}" style="${style}"/>`;
}
