import { watchSession } from './watchSession';

export type LatestRequest = {
  /** Starts a request, which makes every earlier one late. Returns its `isLate`. */
  begin(): () => boolean;
  /** The same for a request that only adds to the latest one, such as its next page: it makes none late. */
  join(): () => boolean;
  /** Makes all that are on their way late. */
  drop(): void;
};

/**
 * Guards one place that answers are written to. An answer, or a failure, is late after a newer request, after a
 * sign-out, and when `getKey` (the selected listing's id, say) no longer gives what it gave at the start.
 *
 *     const isLate = request.begin();
 *     const answer = await ask();
 *     if (isLate()) return;
 */
export function createLatestRequest(getKey?: () => unknown): LatestRequest {
  let latest = 0;

  function drop() {
    latest += 1;
  }

  function join() {
    const own = latest;
    const key = getKey?.();
    const hasSignedOut = watchSession();
    return () => own !== latest || key !== getKey?.() || hasSignedOut();
  }

  function begin() {
    drop();
    return join();
  }

  return { begin, join, drop };
}
