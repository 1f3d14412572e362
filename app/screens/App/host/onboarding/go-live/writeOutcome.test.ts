/*
 * Checks which sentence each listing status leads to, including a listing without a status.
 */
import { ListingStatus as Status } from '@/domain/listings/ListingStatus';
import { writeOutcome } from './writeOutcome';

test.each([
  ['Your listing is live', [Status.Live, Status.CommercialLive]],
  ['Your listing is being reviewed', [Status.AwaitingApproval, Status.CommercialWaitlisted]],
  ['Going live on Jul 4, 2031', [Status.Paused]],
  ['Your listing is complete', [Status.Waitlisted, Status.Deactivated, Status.Rejected, undefined]],
])('“%s” is for the statuses %j', (outcome, statuses) => {
  // Each status gets the same dates, so a start date alone must not read as paused. 14:00Z on Jul
  // 3 is already midnight of Jul 4 in Sydney.
  const dates = { pause_end: '2031-07-03T14:00:00Z', time_zone: 'Australia/Sydney' };
  for (const status of statuses) expect(writeOutcome({ status, ...dates })).toBe(outcome);
});
