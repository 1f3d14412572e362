import { useEffect, useMemo } from 'react';
import { createLatestRequest, type LatestRequest } from './createLatestRequest';

type Key = string | number | null | undefined;

/**
 * `createLatestRequest` for a component: an answer is also late once the component has gone, or draws another
 * `key` (a listing's id, say). The result stays the same object as long as the key does.
 */
export function useLatestRequest(key?: Key): LatestRequest {
  // One for each key, so that a handler left over from the former listing cannot outdate this one's request.
  const { request, show } = useMemo(() => createShownRequest(key), [key]);
  useEffect(show, [show]);
  return request;
}

function createShownRequest(key: Key) {
  let isGone = false;
  return {
    // A new symbol equals no key, so even what begins after the end is late.
    request: createLatestRequest(() => (isGone ? Symbol() : key)),
    show() {
      isGone = false;
      return () => {
        isGone = true;
      };
    },
  };
}
