import { systemAlert } from '@/platform/systemAlert';
import { SystemAlert } from './SystemAlert';

/** Draws the system's alerts where the system has none of its own. */
export function AlertHost() {
  const alert = systemAlert.useAlertToDraw();
  return alert ? <SystemAlert {...alert} /> : null;
}
