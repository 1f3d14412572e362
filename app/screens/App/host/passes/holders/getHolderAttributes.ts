import type { GuestPass, HostPassV2 } from '@/domain/passes/passFragments';
import {
  getGuestPassTrackingAttributes,
  getHostPassTrackingAttributesForCurrentHost,
} from '@/domain/passes/tracking/passAttributes';

/** How the events describe a holder: the pass as it was bought, unless given another. */
export const getHolderAttributes = (guestPass: GuestPass, pass: HostPassV2 = guestPass.pass) => ({
  ...getHostPassTrackingAttributesForCurrentHost(pass),
  ...getGuestPassTrackingAttributes(guestPass),
});
