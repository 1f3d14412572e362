import { useSubmit } from '@/components';
import { useApolloClient } from '@/core/graphql/hooks';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import {
  addGuestAsFavorite,
  removeGuestFromFavorites,
} from '@/screens/App/host/guests/manageGuestsDocuments';
import { refreshGuest } from './refreshGuest';
import { renewGuestLists } from './renewGuestLists';
import { tellFailure } from './tellFailure';

/** Adds the guest to the host's favourites, or takes them off. The server's answer alone changes what is shown. */
export function useFavoriteGuest(userId: string, isFavorite: boolean) {
  const client = useApolloClient();
  const [add] = useRepeatableMutation(addGuestAsFavorite);
  const [remove] = useRepeatableMutation(removeGuestFromFavorites);

  return useSubmit(async () => {
    const variables = { input: { guestId: userId } };
    const answer = await (isFavorite ? remove({ variables }) : add({ variables }));
    const isRefused = tellFailure(
      answer,
      isFavorite ? 'Error removing guest from favorites' : 'Error adding guest to favorites',
    );
    if (answer.error) return;
    await Promise.all([
      refreshGuest(client, userId),
      renewGuestLists(client, userId, isRefused ? isFavorite : !isFavorite),
    ]);
  });
}
