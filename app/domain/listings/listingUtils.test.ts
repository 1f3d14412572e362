/*
 * Checks the label of known statuses, of a number without one, and of null.
 */
import { listingUtils } from './listingUtils';

test.each([
  [0, 'Pending Inspection'],
  [5, 'Active'],
  [7, ''],
  [null, ''],
])('the listing status %s reads "%s"', (status, label) => {
  expect(listingUtils.getUserFriendlyListingStatus(status).status).toBe(label);
});
