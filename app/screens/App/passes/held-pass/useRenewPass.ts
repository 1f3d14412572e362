import { useAppNavigation, useSubmit } from '@/components';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient } from '@/core/graphql/hooks';
import { showError } from '@/core/toast/showError';
import { fetchGuestPass } from '@/domain/passes/fetchGuestPass';
import { isPaid } from '@/domain/passes/guest-pass/passStates';
import type { GuestPass } from '@/domain/passes/passFragments';
import { listingOfPass } from './managePassDocuments';

/**
 * Opens the checkout of what a renewal of a pass would buy. With `onUnchanged`, only where its host has changed it:
 * the guest has to read the new terms first.
 */
export function useRenewPass({ id, pass }: GuestPass, onUnchanged?: () => void) {
  const client = useApolloClient();
  const navigation = useAppNavigation();

  return useSubmit(async (isInFront) => {
    const [guestPass, listing] = await Promise.all([
      fetchGuestPass(client, id),
      askServer(client, listingOfPass, { id: pass.listingId }),
    ]);
    if (!isInFront()) return;
    // Paid for elsewhere: by now its card says so.
    if (guestPass?.isActive && isPaid(guestPass)) return;
    // Where nothing renews by itself, a server may leave out what a renewal buys, and still sell the pass.
    const isOnSale = guestPass?.renewAvailable !== false;
    const next = guestPass?.renewPass ?? (isOnSale ? guestPass?.pass : undefined);
    if (onUnchanged && next && next.id === guestPass?.pass.id) {
      onUnchanged();
    } else if (!guestPass || !listing) {
      showError('We couldn’t open the renewal. Please check your connection and try again.');
    } else if (!next || !listing.poolPublic) {
      showError('This Pass is no longer sold.');
    } else {
      navigation.navigate('PassCheckout', {
        listing: listing.poolPublic,
        pass: next,
        fromRenewPass: true,
        paidUntil: guestPass.isActive ? guestPass.end : undefined,
      });
    }
  });
}
