import { bookingSteps } from './booking';
import { cancellingSteps } from './cancelling';
import { changingSteps } from './changing';
import { hostChangeSteps } from './hostChanges';
import { membershipSteps } from './memberships';
import { otherSteps } from './others';
import { ownChangeSteps } from './ownChanges';
import { passSteps } from './passes';
import type { Steps } from './Step';
import { troubleSteps } from './trouble';

export const steps: Steps = {
  ...bookingSteps,
  ...cancellingSteps,
  ...changingSteps,
  ...hostChangeSteps,
  ...membershipSteps,
  ...otherSteps,
  ...ownChangeSteps,
  ...passSteps,
  ...troubleSteps,
};
