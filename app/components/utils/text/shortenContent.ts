import { beforeMarkup, unescapeContent } from './unescapeContent';

const HALF_EMOJI = /[\uD800-\uDBFF]$/;

/**
 * What a user wrote, without its tags and entities, and ending in "..." where it was longer than `limit`. The
 * limit counts the text as written. A tag or entity that the cut would break is left out whole.
 */
export function shortenContent(text: string | null | undefined, limit: number): string {
  const whole = unescapeContent(text);
  if (!text || text.length <= limit || !whole) return whole;

  const head = text.slice(0, beforeMarkup(text, limit - 3)).replace(HALF_EMOJI, '');
  return `${unescapeContent(head)}...`;
}
