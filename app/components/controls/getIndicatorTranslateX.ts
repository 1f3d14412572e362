/** Where the segment of `active` begins; the track's left edge for a value that has none. */
export function getIndicatorTranslateX(active: string, values: readonly string[], width: number) {
  const index = values.indexOf(active);
  return index > 0 ? (index * width) / values.length : 0;
}
