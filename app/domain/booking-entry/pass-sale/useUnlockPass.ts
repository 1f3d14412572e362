import { useRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import {
  UserAccountProfileDetailsFormViewedEnteredFrom,
  UserLeadInitiatedAccountCreationMethodEnteredFrom,
} from '@/core/analytics/plan/enums';
import { userStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';

/** The way to a pass leads past the sign-in, and is closed to the under-aged: they get the sheet instead. */
export function useUnlockPass(onUnlock: (pass: ListingPass) => void) {
  const underAgeSheet = useRef<SheetHandle>(null);
  const { onNeedsAuthOrCompletion } = useNeedsAuth({
    enteredFrom: UserLeadInitiatedAccountCreationMethodEnteredFrom.Unspecified,
    profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.PassCheckout,
  });

  // Asked before the gate and after it, where somebody else may have signed in.
  function unlessUnderAge(proceed: () => void) {
    if (userStore.getState().user?.is_under_age) underAgeSheet.current?.present();
    else proceed();
  }

  const unlockPass = (pass: ListingPass) =>
    unlessUnderAge(() => onNeedsAuthOrCompletion(() => unlessUnderAge(() => onUnlock(pass))));

  return { unlockPass, underAgeSheet };
}
