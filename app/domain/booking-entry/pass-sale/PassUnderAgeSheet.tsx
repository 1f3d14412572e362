/*
 * Shows the `UnderAgeSheet` with its events marked as coming from the purchase of a pass.
 */
import type { ComponentProps } from 'react';
import {
  UserPressedCompleteProfileVerificationEnteredFrom,
  UserPressedInviteFriendsEnteredFrom,
} from '@/core/analytics/plan/enums';
import { UnderAgeSheet } from '@/domain/booking-entry/UnderAgeSheet';

/**
 * The two origins are left out, so callers cannot set them.
 */
type Props = Pick<ComponentProps<typeof UnderAgeSheet>, 'sheetRef' | 'listing'>;

export const PassUnderAgeSheet = (props: Props) => (
  <UnderAgeSheet
    {...props}
    enteredFrom={UserPressedInviteFriendsEnteredFrom.UnderagePassPurchase}
    profileCompletionEnteredFrom={UserPressedCompleteProfileVerificationEnteredFrom.UnderagePassPurchase}
  />
);
