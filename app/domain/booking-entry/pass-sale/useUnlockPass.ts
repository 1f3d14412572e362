import { useRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import {
  UserAccountProfileDetailsFormViewedEnteredFrom,
  UserLeadInitiatedAccountCreationMethodEnteredFrom,
} from '@/core/analytics/plan/enums';
import { userStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';

/** Begins buying a pass, after a sign-in if need be. Users who are under age see a sheet that says why they can't. */
export function useUnlockPass(onUnlock: (pass: ListingPass) => void) {
  const underAgeSheet = useRef<SheetHandle>(null);
  const { onNeedsAuthOrCompletion } = useNeedsAuth({
    enteredFrom: UserLeadInitiatedAccountCreationMethodEnteredFrom.Unspecified,
    profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.PassCheckout,
  });

  // Checked before the sign-in and after it, since another user may have signed in.
  function unlessUnderAge(proceed: () => void) {
    if (userStore.getState().user?.is_under_age) underAgeSheet.current?.present();
    else proceed();
  }

  const unlockPass = (pass: ListingPass) =>
    unlessUnderAge(() => onNeedsAuthOrCompletion(() => unlessUnderAge(() => onUnlock(pass))));

  return { unlockPass, underAgeSheet };
}
