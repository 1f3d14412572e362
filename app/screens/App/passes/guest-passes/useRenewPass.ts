/*
 * Checks with the server what a renewal would buy, then opens the checkout with it. The pass from
 * the caller only supplies the ids; the terms come from the new answer.
 */
import { useAppNavigation, useSubmit } from '@/components';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient } from '@/core/graphql/hooks';
import { showError } from '@/core/toast/showError';
import { fetchGuestPass } from '@/domain/passes/fetchGuestPass';
import type { GuestPass } from '@/domain/passes/passFragments';
import { listingOfPass } from '@/screens/App/passes/held-pass/managePassDocuments';

/** Opens the checkout of what a renewal of a pass would buy. */
export function useRenewPass({ id, pass }: GuestPass) {
  const client = useApolloClient();
  const navigation = useAppNavigation();

  return useSubmit(async (isInFront) => {
    // Neither request needs the other's answer, so they run side by side.
    const [guestPass, listing] = await Promise.all([
      fetchGuestPass(client, id),
      askServer(client, listingOfPass, { id: pass.listingId }),
    ]);
    // A guest who has moved on meanwhile gets neither a checkout nor an error.
    if (!isInFront()) return;
    // A missing answer is put down to the connection, and must be ruled out before its fields can
    // mean "no longer sold".
    if (!guestPass || !listing) {
      showError('We couldn’t open the renewal. Please check your connection and try again.');
    } else if (!guestPass.renewPass || !listing.poolPublic) {
      showError('This Pass is no longer sold.');
    } else {
      navigation.navigate('PassCheckout', {
        listing: listing.poolPublic,
        pass: guestPass.renewPass,
        fromRenewPass: true,
      });
    }
  });
}
