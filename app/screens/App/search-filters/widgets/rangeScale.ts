const positionOf = (value: number) => Math.round(Math.sqrt(2 * value));

/**
 * The whole-number positions of a range slider's thumbs. A step is worth about 1 at the bottom, and ever more
 * towards the top. The first and the last position stand for exactly `min` and `max`, which the rounding would
 * miss: an open end would be out of reach.
 */
export function createRangeScale(min: number, max: number) {
  const first = positionOf(min);
  const last = Math.max(positionOf(max), first + 1);

  return {
    first,
    last,
    toPosition(value: number) {
      if (value <= min) return first;
      return value >= max ? last : Math.min(Math.max(positionOf(value), first), last);
    },
    toValue(position: number) {
      if (position <= first) return min;
      return position >= last ? max : Math.round(position ** 2 / 2);
    },
  };
}
