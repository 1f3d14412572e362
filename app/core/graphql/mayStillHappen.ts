import { isServerRefusal } from './isServerRefusal';
import { statusOf } from './links/requestFailures';

const GATEWAY_TIMEOUT = 504;

/**
 * Whether the server may still be at work on a request that failed: nobody has answered, or only a gateway that was
 * tired of waiting. Then nobody can say yet that nothing was charged.
 */
export function mayStillHappen(error: unknown) {
  if (!error || isServerRefusal(error)) return false;
  const status = statusOf(error);
  return status === undefined || status === GATEWAY_TIMEOUT;
}
