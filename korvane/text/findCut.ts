// Accents, skin tones, variants and flags' tags: each belongs to the character before it.
const CONTINUES = /^(?:[\p{M}\p{Emoji_Modifier}\u{E0020}-\u{E007F}]|\u200D)/u;
const ENDS_INSIDE = /[\uD800-\uDBFF\u200D]$/;
const FLAG_LETTERS = /(?:\uD83C[\uDDE6-\uDDFF])+$/;
const FLAG_LETTER = /^\uD83C[\uDDE6-\uDDFF]/;

function isInsideCharacter(head: string, rest: string) {
  if (ENDS_INSIDE.test(head) || CONTINUES.test(rest)) return true;
  // Flags are pairs of letters.
  return FLAG_LETTER.test(rest) && ((FLAG_LETTERS.exec(head)?.[0].length ?? 0) / 2) % 2 === 1;
}

/** The last place up to `limit` where a text can be cut without halving an emoji or an accented letter. */
export function findCut(text: string, limit: number): number {
  let cut = Math.min(limit, text.length);
  while (cut > 0 && cut < text.length && isInsideCharacter(text.slice(0, cut), text.slice(cut))) cut -= 1;
  return cut;
}
