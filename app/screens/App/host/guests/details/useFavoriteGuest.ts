import { useSubmit } from '@/components';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import {
  addGuestAsFavorite,
  getManageGuest,
  getManageGuests,
  removeGuestFromFavorites,
} from '@/screens/App/host/guests/manageGuestsDocuments';
import { forgetHiddenGuestLists } from './forgetHiddenGuestLists';
import { tellFailure } from './tellFailure';

/** Adds the guest to the host's favourites, or takes them off. The server's answer alone changes what is shown. */
export function useFavoriteGuest(userId: string, isFavorite: boolean) {
  const client = useApolloClient();
  const [add] = useMutation(addGuestAsFavorite, ownErrors);
  const [remove] = useMutation(removeGuestFromFavorites, ownErrors);

  const [toggleFavorite] = useSubmit(async () => {
    const variables = { input: { guestId: userId } };
    const answer = await (isFavorite ? remove({ variables }) : add({ variables }));
    tellFailure(
      answer,
      isFavorite ? 'Error removing guest from favorites' : 'Error adding guest to favorites',
    );
    if (answer.error) return;
    forgetHiddenGuestLists(client);
    await client.refetchQueries({ include: [getManageGuest, getManageGuests] }).catch(() => {});
  });
  return toggleFavorite;
}
