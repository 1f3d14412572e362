import { NavigationContext } from '@react-navigation/native';
import { use, useRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import {
  UserAccountProfileDetailsFormViewedEnteredFrom,
  UserLeadInitiatedAccountCreationMethodEnteredFrom,
} from '@/core/analytics/plan/enums';
import { useApolloClient } from '@/core/graphql/hooks';
import { userStore } from '@/core/stores/userStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { admitGuest } from '@/domain/booking-entry/admitGuest';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { findHeldPassProblem } from './heldPass';

/**
 * Begins buying a pass, after a sign-in if need be. Users who are under age see a sheet that says why they can't, and
 * whoever has a pass there stays with it.
 */
export function useUnlockPass(onUnlock: (pass: ListingPass) => void) {
  const client = useApolloClient();
  const screen = use(NavigationContext);
  const underAgeSheet = useRef<SheetHandle>(null);
  const { onNeedsAuthOrCompletion } = useNeedsAuth({
    enteredFrom: UserLeadInitiatedAccountCreationMethodEnteredFrom.Unspecified,
    profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.PassCheckout,
  });

  /** Resolves once the guest has gone on, has been told why not, or has to sign in first. */
  async function unlockPass(pass: ListingPass, listing: BookedListing, isInFront = () => true) {
    const { user: earlier } = userStore.getState();
    // Nobody completes a profile only to be sent away.
    if (earlier && !admitGuest(earlier, listing, underAgeSheet)) return;

    let question: Promise<void> | undefined;
    let isWaitedFor = true;
    onNeedsAuthOrCompletion((user) => {
      if (admitGuest(user, listing, underAgeSheet))
        question = goOn(pass, listing, isWaitedFor ? isInFront : undefined);
    });
    isWaitedFor = false;
    await question;
  }

  async function goOn(pass: ListingPass, listing: BookedListing, isInFront?: () => boolean) {
    // The page may not have heard of it yet.
    const problem = await findHeldPassProblem(client, listing.id);
    if (screen?.isFocused() === false || isInFront?.() === false) return;
    if (problem) showToast({ type: ToastTypes.INFO, text1: problem });
    else onUnlock(pass);
  }

  return { unlockPass, underAgeSheet };
}
