import { whereabouts } from '@/core/navigation/whereabouts';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { isStepOf } from './passSetupSteps';

/** Leaves a pass's set-up for the listing's passes, also when a link has opened a step without them. */
export const resetToPassSetupScreen = (pass: Pick<PassSetupParams, 'listingID' | 'passType'>) =>
  whereabouts.returnFrom(isStepOf(pass), 'PassSetup', { listingID: pass.listingID });
