import { SegmentService } from '@/core/analytics/SegmentService';
import { askForPermission } from '@/core/localization/locationPermissions';
import { getAuthId, updateAuthId } from '@/domain/account/gate/authId';
import { getCurrentPosition } from './getCurrentPosition';

/** Asks the phone's owner. `onBack` comes with a yes, before the position is found. Resolves to whether it was one. */
export async function requestLocationPermissions(onBack?: () => void) {
  SegmentService.client?.userPressedTurnOnLocationService({ authId: getAuthId() ?? updateAuthId() });
  if (!(await askForPermission().catch(() => false))) return false;
  getCurrentPosition('GEOLOCATION');
  onBack?.();
  return true;
}
