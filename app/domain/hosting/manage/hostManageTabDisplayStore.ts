import type { ListingTypeName } from '@/core/enums/listing';
import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';

type HostManageTabDisplayState = {
  /** The type of the listing that the Manage tab previews; it decides the tab's look. */
  listingTypeName?: ListingTypeName;
  /** While true the manage screen publishes the type name itself, and other publishers hold back. */
  manageListingUiActive: boolean;
  /** An empty name clears it. */
  setListingTypeName(name: ListingTypeName): void;
  setManageListingUiActive(flag: boolean): void;
  reset(): void;
};

const defaults = { listingTypeName: undefined, manageListingUiActive: false };

export const useHostManageTabDisplayStore = createUserStore<HostManageTabDisplayState>((set) => ({
  ...defaults,
  setListingTypeName: (name) => set({ listingTypeName: name || undefined }),
  setManageListingUiActive: (manageListingUiActive) => set({ manageListingUiActive }),
  reset: () => set(defaults),
}));

// So that the tab has its name from the first moment of the next start.
void persistVersioned(useHostManageTabDisplayStore, {
  key: 'host-manage-tab-display',
  fields: ['listingTypeName'],
});
