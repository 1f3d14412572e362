import { bookingSteps } from './booking';
import { cancellingSteps } from './cancelling';
import { changingSteps } from './changing';
import { otherSteps } from './others';
import type { Steps } from './Step';
import { troubleSteps } from './trouble';

export const steps: Steps = {
  ...bookingSteps,
  ...cancellingSteps,
  ...changingSteps,
  ...otherSteps,
  ...troubleSteps,
};
