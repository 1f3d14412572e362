let sessionNumber = 0;

/**
 * Call it before a wait; what it returns tells afterwards whether the user has signed out meanwhile. A sign-in
 * ends nothing: what a visitor began goes on through the gate.
 */
export function watchSession() {
  const watched = sessionNumber;
  return () => watched !== sessionNumber;
}

/** For whoever removes the access token, and nobody else. */
export function markSessionEnded() {
  sessionNumber += 1;
}
