import type { RefObject } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import {
  UserPressedCompleteProfileVerificationEnteredFrom,
  UserPressedInviteFriendsEnteredFrom,
} from '@/core/analytics/plan/enums';
import { UnderAgeSheet } from '@/domain/booking-entry/UnderAgeSheet';

type Props = { sheetRef: RefObject<SheetHandle | null>; listingId: string };

export const PassUnderAgeSheet = (props: Props) => (
  <UnderAgeSheet
    {...props}
    enteredFrom={UserPressedInviteFriendsEnteredFrom.UnderagePassPurchase}
    profileCompletionEnteredFrom={UserPressedCompleteProfileVerificationEnteredFrom.UnderagePassPurchase}
  />
);
