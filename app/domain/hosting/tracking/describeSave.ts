import type { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type { ListingTypeName } from '@/core/enums/listing';
import { mapOnboardingType } from '@/domain/hosting/mapOnboardingType';

/** A save that is tracked: of which listing, and where its host came from. */
export type ListingSave = {
  listingId?: string | number;
  listingType?: ListingTypeName;
  enteredFrom?: EnteredFrom;
  pressedSaveExit?: boolean;
};

/** What every event of a host's save carries. */
export const describeSave = ({
  listingId,
  listingType,
  enteredFrom,
  pressedSaveExit = false,
}: ListingSave) => ({
  enteredFrom,
  globalListingType: mapOnboardingType(listingType).editTrack,
  listingId,
  pressedSaveExit,
});
