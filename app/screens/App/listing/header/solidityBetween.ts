/** How far the page has moved between two offsets, from 0 to 1. Where they are one, any move beyond is all. */
export function solidityBetween(from: number, to: number, offset: number) {
  'worklet';
  if (offset <= from) return 0;
  return offset >= to ? 1 : (offset - from) / (to - from);
}
