// Not `createLatestRequest`: a single sign-on first drops any old token, which would make its link late.
let latest = 0;

/** Only the latest link opens. What this returns tells whether another one has come since. */
export function beginLink() {
  const own = ++latest;
  return () => own !== latest;
}
