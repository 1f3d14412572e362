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
import { sessionSteps } from './session';
import { troubleSteps } from './trouble';

export const guestSteps: Steps = {
  ...bookingSteps,
  ...cancellingSteps,
  ...hostChangeSteps,
  ...liveChangeSteps,
  ...membershipSteps,
  ...offerSteps,
  ...otherSteps,
  ...ownChangeSteps,
  ...passSteps,
  ...sessionSteps,
  ...troubleSteps,
};

export const hostSteps: Steps = { ...hostingSteps, ...troubleSteps };
