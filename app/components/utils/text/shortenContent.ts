import { unescapeContent } from './unescapeContent';

const OPEN_TAG = /<[^>]*$/;
const OPEN_ENTITY = /&[a-z\d#]*$/i;
const HALF_EMOJI = /[\uD800-\uDBFF]$/;

/**
 * What a user wrote, without its tags and entities, and ending in "..." where it was longer than `limit`. The
 * limit counts the text as written. A tag or entity that the cut would break is left out whole.
 */
export function shortenContent(text: string | null | undefined, limit: number): string {
  const whole = unescapeContent(text);
  if (!text || text.length <= limit || !whole.trim()) return whole;

  const cut = limit - 3;
  const rest = text.slice(cut);
  let head = text.slice(0, cut).replace(HALF_EMOJI, '');
  if (rest.includes('>')) head = head.replace(OPEN_TAG, '');
  if (/^[a-z\d#]*;/i.test(rest)) head = head.replace(OPEN_ENTITY, '');
  return `${unescapeContent(head)}...`;
}
