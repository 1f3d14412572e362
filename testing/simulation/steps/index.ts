import { bookingSteps } from './booking';
import { cancellingSteps } from './cancelling';
import { hostChangeSteps } from './hostChanges';
import { hostingSteps } from './hosting';
import { liveChangeSteps } from './liveChanges';
import { membershipSteps } from './memberships';
import { offerSteps } from './offers';
import { otherSteps } from './others';
import { ownChangeSteps } from './ownChanges';
import { passSteps } from './passes';
import type { Steps } from './Step';
import { serviceSteps } from './services';
import { sessionSteps } from './session';
import { troubleSteps } from './trouble';

/** What a course is about. Several at once meet, and all at once would seldom do so. */
export const topics: Steps[] = [
  bookingSteps,
  cancellingSteps,
  { ...hostChangeSteps, ...liveChangeSteps, ...ownChangeSteps, ...serviceSteps },
  membershipSteps,
  offerSteps,
  passSteps,
];

/** What can come between in any of them. */
export const incidents: Steps = { ...otherSteps, ...sessionSteps, ...troubleSteps };

export const hostSteps: Steps = { ...hostingSteps, ...troubleSteps };
