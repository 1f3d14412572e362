/** Both ends included; none when the last lies before the first. */
export const wholeHours = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);
