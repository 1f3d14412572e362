/*
 * Stores the start of the chosen day as the value of the opt-in popup. An error or an empty answer
 * leads to a toast and changes nothing on the device; a success updates the user store, starts a
 * refresh of the listing and then calls `onSaved`. After a sign-out neither outcome has any effect
 * here.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { useSubmit } from '@/components/form/useSubmit';
import { useApolloClient } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { PopupNames } from '@/core/popups/PopupNames';
import { useSeePopup } from '@/core/popups/useSeePopup';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import { useOptInFlow } from './useOptInFlow';

/** Saves the day from which the listing is open. The step goes on only once the server has taken it. */
export function useSaveOpening(getDay: () => Date, onSaved: () => void) {
  const client = useApolloClient();
  const { listing } = useOptInFlow();
  const { setPopupValue } = useSeePopup();

  return useSubmit(async (isInFront) => {
    // Taken before the first await, so that a sign-out while the save is under way is noticed.
    const hasSignedOut = watchSession();
    // Local midnight written in UTC: 15:00 on July 4 in a zone seven hours behind becomes 07:00Z
    // on July 4.
    const value = startOfDay(getDay()).toISOString();
    try {
      const answer = await setPopupValue(PopupNames.OPT_IN, { key: 'opt_in_date', value });
      // Thrown inside the `try`, so an empty answer ends in the same `catch` as a failed request.
      if (!answer) throw new Error('The season opt-in is no longer offered');
    } catch (error) {
      const message = isServerRefusal(error)
        ? getErrorMessage(error)
        : 'Your opening date may not be saved. Please try again.';
      if (!hasSignedOut()) showError(message);
      return;
    }
    if (hasSignedOut()) return;
    userStore.getState().updateUser({ opt_in_date: value });
    // Not awaited: the host need not wait for the refresh to go on.
    void refreshHostListing(client, listing.id);
    // When `isInFront` says no, the day is saved and the store updated all the same; only the move
    // onward is left out.
    if (isInFront()) onSaved();
  });
}
