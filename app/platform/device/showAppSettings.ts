/*
 * Builds a panel that plays a phone's settings page, with a checkbox for each of four permissions.
 * The boxes start from the simulator's settings and write a change back at once, so closing the
 * panel has nothing to save and only sends the app an event.
 */
import { element } from '@/platform/element';
import { showPanel } from '@/platform/showPanel';
import { simulator } from '@/platform/simulator';

const STYLES = {
  row: `display: flex; align-items: center; justify-content: space-between; min-height: 56px; padding: 0 16px;
    border-radius: 16px; background: #f2f6fa; cursor: pointer`,
  box: 'width: 22px; height: 22px; margin: 0; accent-color: #0a72c9',
};

function permissionRow(name: string, checked: boolean, onChange: (isAllowed: boolean) => void) {
  const box = Object.assign(document.createElement('input'), { type: 'checkbox', checked });
  box.style.cssText = STYLES.box;
  box.onchange = () => onChange(box.checked);
  // The box sits inside its label, so a press anywhere on the row toggles it.
  return element('label', STYLES.row, {}, [name, box]);
}

/** The app's page in the settings of the make-believe phone. */
export function showAppSettings() {
  const { body } = showPanel({
    title: 'App permissions',
    subtitle: 'Stands in for the settings of a phone. Close it to go back to Lagunex.',
    // By this event the app learns that it is in front again.
    onClose: () => document.dispatchEvent(new Event('visibilitychange')),
  });

  const mayNotify = ['authorized', 'provisional'].includes(simulator.get('pushPermission') ?? '');
  // An unset permission leaves the camera's box ticked, for only 'denied' clears it, while the
  // other three start unticked. Unticking contacts stores 'blocked' and not 'denied', because the
  // simulated request would answer a 'denied' by asking again.
  body.append(
    permissionRow('Notifications', mayNotify, (isAllowed) =>
      simulator.set({ pushPermission: isAllowed ? 'authorized' : 'denied' }),
    ),
    permissionRow('Camera', simulator.get('cameraPermission') !== 'denied', (isAllowed) =>
      simulator.set({ cameraPermission: isAllowed ? 'granted' : 'denied' }),
    ),
    permissionRow('Location', simulator.get('locationPermission') === 'granted', (isAllowed) =>
      simulator.set({ locationPermission: isAllowed ? 'granted' : 'blocked' }),
    ),
    permissionRow('Contacts', simulator.get('contactsPermission') === 'granted', (isAllowed) =>
      simulator.set({ contactsPermission: isAllowed ? 'granted' : 'blocked' }),
    ),
  );
}
