const toNanoseconds = (ms: number) => Math.round(ms * 1_000_000);

/** A request's phases as monitoring wants them: in nanoseconds, counted from its start. */
export function createTimings(start: number, firstByte: number, end: number) {
  const span = (from: number, to: number) => ({
    startTime: toNanoseconds(from - start),
    duration: toNanoseconds(to - from),
  });
  return { firstByte: span(start, firstByte), download: span(firstByte, end), fetch: span(start, end) };
}
