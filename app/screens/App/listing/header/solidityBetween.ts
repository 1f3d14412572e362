/** How far the page has moved between two offsets, from 0 to 1. If they are equal, any move past them counts as 1. */
export function solidityBetween(from: number, to: number, offset: number) {
  'worklet';
  if (offset <= from) return 0;
  return offset >= to ? 1 : (offset - from) / (to - from);
}
