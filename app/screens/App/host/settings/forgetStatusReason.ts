import { listingSettingsStore } from '@/domain/listing-availability/listingSettingsStore';

/** For a host who has thought better of it: no later change of the status is to carry the reason. */
export const forgetStatusReason = () =>
  listingSettingsStore.getState().setCustomSettings('statusReason', null);
