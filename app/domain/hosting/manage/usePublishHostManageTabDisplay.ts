import { useLayoutEffect } from 'react';
import type { ListingTypeName } from '@/core/enums/listing';
import { useHostManageTabDisplayStore } from './hostManageTabDisplayStore';

/** Names the Manage tab after what its screen shows. What others find out about the listings holds back meanwhile. */
export function usePublishHostManageTabDisplay(listingTypeName: ListingTypeName) {
  useLayoutEffect(() => {
    const { setListingTypeName, setManageListingUiActive } = useHostManageTabDisplayStore.getState();
    setListingTypeName(listingTypeName);
    setManageListingUiActive(true);
    return () => setManageListingUiActive(false);
  }, [listingTypeName]);
}
