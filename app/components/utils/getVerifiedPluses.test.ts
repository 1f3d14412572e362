/*
 * Checks the grade of a user whose identity document is sent but not yet approved.
 */
import { getVerifiedPluses } from './getVerifiedPluses';

const identityUnderReview = {
  passport_drive_url: 'passport.jpg',
  pool_proof_url: 'deed.jpg',
  img_proof_approved: true,
  successful_booking: true,
};

// A host has three points, or two when strict; a guest has two, or one.
test.each([
  [true, false, '++'],
  [true, true, '+'],
  [false, false, '+'],
  [false, true, ''],
])('an identity under review, as host: %s, strictly: %s, earns %j', (isHost, strict, pluses) => {
  expect(getVerifiedPluses([identityUnderReview], isHost, strict)).toBe(pluses);
});
