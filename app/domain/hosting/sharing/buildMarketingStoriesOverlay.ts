const MAX_LENGTH = 1000;

/** What is written on a story: the host's text, and the link beneath it. */
export function buildMarketingStoriesOverlay(text: string, link: string) {
  const address = link.trim();
  const overlay = address ? `${text}\n${address}` : text;
  if (overlay.length <= MAX_LENGTH) return overlay;
  // An emoji is two units long, and half of one can't be encoded.
  return `${overlay.slice(0, MAX_LENGTH - 1).replace(/[\uD800-\uDBFF]$/, '')}…`;
}
