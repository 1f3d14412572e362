import { SegmentService } from '@/core/analytics/SegmentService';
import { askForPermission } from '@/core/localization/locationPermissions';
import { getAuthId, updateAuthId } from '@/domain/account/gate/authId';
import { getCurrentPosition } from './getCurrentPosition';

/**
 * Asks for permission to read the phone's position. With a yes, `onBack` is called before the position is found.
 * Resolves to whether it was a yes.
 */
export async function requestLocationPermissions(onBack?: () => void) {
  SegmentService.client?.userPressedTurnOnLocationService({ authId: getAuthId() ?? updateAuthId() });
  if (!(await askForPermission().catch(() => false))) return false;
  getCurrentPosition('GEOLOCATION');
  onBack?.();
  return true;
}
