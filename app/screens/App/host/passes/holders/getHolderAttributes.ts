import type { GuestPass } from '@/domain/passes/passFragments';
import {
  getGuestPassTrackingAttributes,
  getHostPassTrackingAttributesForCurrentHost,
} from '@/domain/passes/tracking/passAttributes';

/** How the events describe a holder: with the pass as it was bought. */
export const getHolderAttributes = (guestPass: GuestPass) => ({
  ...getHostPassTrackingAttributesForCurrentHost(guestPass.pass),
  ...getGuestPassTrackingAttributes(guestPass),
});
