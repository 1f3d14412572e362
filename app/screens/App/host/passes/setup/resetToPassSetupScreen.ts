import { whereabouts } from '@/core/navigation/whereabouts';
import { SETUP_ROUTES } from './passSetupSteps';

/** Leaves the set-up for the listing's passes, also when a link has opened a step without them. */
export const resetToPassSetupScreen = (listingID: number) =>
  whereabouts.returnFrom(SETUP_ROUTES, 'PassSetup', { listingID });
