/*
 * Checks and sends the draft, then decides what follows. A confirmed save updates the stored user
 * and goes back, a refused session is ended, and any other failure schedules a message. The
 * session is watched from before the request, so an answer that comes after a sign-out changes
 * nothing.
 */
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { useSubmit } from '@/components';
import { TIME_SHOW_ALERT } from '@/core/constants';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { UNAUTHENTICATED } from '@/core/logging/getErrorMessage';
import { useAuthStore } from '@/core/session/authStore';
import { endRefusedSession } from '@/core/session/endRefusedSession';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { createProfile } from '@/domain/account/createProfile';
import { systemAlert } from '@/platform/systemAlert';
import { type ProfileDraft, validation } from './profileDraft';

export function useSaveProfile(draft: ProfileDraft, goBack: () => void) {
  const [send] = useRepeatableMutation(createProfile, { context: { skipSessionExpiry: true } });
  // Kept across renders, so that a new submit can cancel the message of the previous one before it
  // shows.
  const comingAlert = useRef<ReturnType<typeof setTimeout>>(undefined);

  return useSubmit(async (isInFront) => {
    clearTimeout(comingAlert.current);
    const problem = validation(draft);
    if (problem) return systemAlert.show(problem);

    Keyboard.dismiss();
    // Must start before the request. It is asked twice: when the answer comes, and again when the
    // delayed message is due.
    const hasSignedOut = watchSession();
    const { firstName, lastName, bio, image, isModify } = draft;
    const words = { firstname: firstName, lastname: lastName, description: bio };
    const answer = await send({ variables: { data: { ...words, image_url: image, isModify } } });
    if (hasSignedOut()) return;

    const { done, message = 'Something went wrong.' } = readMutationAnswer(answer);
    if (done) {
      useAuthStore.getState().setTypedProfile(undefined);
      // The sign-in gate would take "" for a photo.
      userStore.getState().updateUser({ ...words, img_url: image || null });
      // The store already holds the new words here, so the screen returned to need not wait for
      // the refresh, which nobody awaits.
      goBack();
      void refreshUserCache();
    } else if (answer.error && message === UNAUTHENTICATED) {
      await endRefusedSession();
    } else {
      // After an error that leaves the outcome open, the answer's own message would claim too
      // much, so UNCERTAIN takes its place.
      const told = mayStillHappen(answer.error) ? UNCERTAIN : message;
      comingAlert.current = setTimeout(() => {
        if (hasSignedOut()) return;
        // Whoever has left still learns that nothing was saved, but is not stopped by it.
        if (isInFront()) systemAlert.show(told);
        else showError(told);
      }, TIME_SHOW_ALERT);
    }
  });
}
