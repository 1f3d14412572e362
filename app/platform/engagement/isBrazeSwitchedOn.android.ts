import { isInBuild } from '@/platform/isInBuild.android';
import { logSwitchedOff } from '@/platform/logSwitchedOff';

/** The kit takes its key from the app's resources, so only the build knows whether there is one. */
export function isBrazeSwitchedOn() {
  if (isInBuild('hasBrazeKeys')) return true;
  logSwitchedOff('Braze', 'Braze API key and endpoint');
  return false;
}
