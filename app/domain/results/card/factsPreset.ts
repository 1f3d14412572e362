const NARROW_WINDOW = 360;

/** Town, distance and guests share a line, which a narrow phone would cut short. */
export function factsPreset(windowWidth: number, isCompact: boolean) {
  if (windowWidth < NARROW_WINDOW) return 'caption';
  return isCompact ? 'subheadline-small' : 'subheadline';
}
