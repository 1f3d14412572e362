// An attribution link carries the app's link percent-encoded inside its own.
const GHOST_PATH = /(\/|%2F)ghost/i;

/** A support sign-in link holds an access token, which must not reach analytics. */
export function redactGhostLink(url: string) {
  return GHOST_PATH.test(url) ? url.replace(/(\?|#|%3F).*/is, '') : url;
}
