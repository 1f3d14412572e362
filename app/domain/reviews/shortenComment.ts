const LONGEST = 100;
const END = '...';

/** A glimpse, in which lines would only take room. */
export function shortenComment(comment: string): string {
  const words = comment.replace(/\s+/g, ' ');
  // Whole characters: half an emoji would show as a box.
  const letters = Array.from(words);
  return letters.length > LONGEST ? letters.slice(0, LONGEST - END.length).join('') + END : words;
}
