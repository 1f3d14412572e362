import type { OwnListingSettings } from '@/domain/listing-availability/listingSettingsStore';

/**
 * Clears the reason for unlisting after the host has changed their mind, so that it isn't sent with a later change of
 * the status.
 */
export const forgetStatusReason = (store: OwnListingSettings) =>
  store.getState().setCustomSettings('statusReason', null);
