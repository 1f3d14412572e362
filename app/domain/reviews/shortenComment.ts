const LONGEST = 100;
const END = '...';

export function shortenComment(comment: string): string {
  // Whole characters: half an emoji would show as a box.
  const letters = Array.from(comment);
  return letters.length > LONGEST ? letters.slice(0, LONGEST - END.length).join('') + END : comment;
}
