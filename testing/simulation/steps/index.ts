import { bookingSteps } from './booking';
import { cancellingSteps } from './cancelling';
import { changingSteps } from './changing';
import { hostChangeSteps } from './hostChanges';
import { hostingSteps } from './hosting';
import { membershipSteps } from './memberships';
import { offerSteps } from './offers';
import { otherSteps } from './others';
import { ownChangeSteps } from './ownChanges';
import { passSteps } from './passes';
import type { Steps } from './Step';
import { troubleSteps } from './trouble';

export const guestSteps: Steps = {
  ...bookingSteps,
  ...cancellingSteps,
  ...changingSteps,
  ...hostChangeSteps,
  ...membershipSteps,
  ...offerSteps,
  ...otherSteps,
  ...ownChangeSteps,
  ...passSteps,
  ...troubleSteps,
};

export const hostSteps: Steps = { ...hostingSteps, ...troubleSteps };
