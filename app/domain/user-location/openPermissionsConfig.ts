import { AppState, type NativeEventSubscription } from 'react-native';
import { checkLocationPermissions } from '@/core/localization/locationPermissions';
import { showError } from '@/core/toast/showError';
import { device } from '@/platform/device';
import { getCurrentPosition } from './getCurrentPosition';

let returning: NativeEventSubscription | undefined;

/** To be called when a person leaves the screen that sent them to the settings. */
export function stopAwaitingPermission() {
  returning?.remove();
  returning = undefined;
}

/** Opens the app's page in the phone's settings. `onBack` comes when the guest returns with the permission given. */
export function openPermissionsConfig(onBack?: () => void) {
  stopAwaitingPermission();
  returning = AppState.addEventListener('change', async (state) => {
    if (state !== 'active') return;
    stopAwaitingPermission();
    const permission = await checkLocationPermissions().catch(() => 'denied');
    if (permission !== 'granted') return showError('Please enable location services to continue');
    getCurrentPosition('GEOLOCATION');
    onBack?.();
  });
  device.openAppSettings().catch(() => {
    stopAwaitingPermission();
    showError("We couldn't open your phone's settings.");
  });
}
