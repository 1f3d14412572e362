import { ListingStatus } from '@/domain/listings/ListingStatus';
import { writeOutcome } from './writeOutcome';

const {
  Live,
  Waitlisted,
  Deactivated,
  AwaitingApproval,
  CommercialLive,
  CommercialWaitlisted,
  Rejected,
  Paused,
} = ListingStatus;

test.each([
  ['Your listing is live', [Live, CommercialLive]],
  ['Your listing is being reviewed', [AwaitingApproval, CommercialWaitlisted]],
  ['Going live on Jul 4, 2031', [Paused]],
  ['Your listing is complete', [Waitlisted, Deactivated, Rejected, undefined]],
])('“%s” is for the statuses %j', (outcome, statuses) => {
  const dates = { pause_end: '2031-07-03T14:00:00Z', time_zone: 'Australia/Sydney' };
  for (const status of statuses) expect(writeOutcome({ status, ...dates })).toBe(outcome);
});
