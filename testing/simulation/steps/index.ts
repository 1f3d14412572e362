import { bookingSteps } from './booking';
import { cancellingSteps } from './cancelling';
import { changingSteps } from './changing';
import { extendingSteps } from './extending';
import { hostChangeSteps } from './hostChanges';
import { hostingSteps } from './hosting';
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
  ...changingSteps,
  ...extendingSteps,
  ...hostChangeSteps,
  ...membershipSteps,
  ...offerSteps,
  ...otherSteps,
  ...ownChangeSteps,
  ...passSteps,
  ...sessionSteps,
  ...troubleSteps,
};

export const hostSteps: Steps = { ...hostingSteps, ...troubleSteps };
