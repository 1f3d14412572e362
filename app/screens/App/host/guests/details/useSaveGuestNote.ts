/*
 * Sends a host's note on a guest while unsavedNotesStore holds the text. The store lets go of it
 * only when the server has accepted the note and the guest's details have come again.
 */
import { useApolloClient } from '@/core/graphql/hooks';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { saveGuestNote } from '@/screens/App/host/guests/manageGuestsDocuments';
import { refreshGuest } from './refreshGuest';
import { tellFailure } from './tellFailure';
import { unsavedNotesStore } from './unsavedNotesStore';

export function useSaveGuestNote(userId: string) {
  const client = useApolloClient();
  const [send] = useRepeatableMutation(saveGuestNote);

  return async (note: string) => {
    // Comes before the request, so that the words are already held while it is under way.
    const endSave = unsavedNotesStore.getState().beginSave(userId, note);
    // Has to begin before the wait, to notice a sign-out that happens during it.
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { input: { userId, note } } });
    // After a sign-out there is no toast, no refresh and no further change to the store.
    if (hasSignedOut()) return;
    // Until the note has come back, the next edit begins with this one all the same.
    endSave(!tellFailure(answer, 'Error saving note') && (await refreshGuest(client, userId)));
  };
}
