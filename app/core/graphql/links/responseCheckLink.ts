import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { getNonAuthenticationError } from '@/core/graphql/getNonAuthenticationError';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { handleInvalidAuth } from '@/core/session/handleInvalidAuth';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

/** Ends the session when the server refuses its token, and shows every other error as a toast. */
export const responseCheckLink = new ApolloLink((operation, forward) => {
  const { headers, skipGenericErrorHandler, skipSessionExpiry } = operation.getContext();
  const { operationName } = operation;
  const hasSignedOut = watchSession();

  return forward(operation).pipe(
    tap((result) => {
      // A late refusal of the former user's token must not sign out the next one.
      const carriedCurrentToken = headers?.authorization && !hasSignedOut();
      const mayExpire = carriedCurrentToken && !skipSessionExpiry;
      if (mayExpire && handleInvalidAuth({ errors: result.errors, operationName })) return;

      const text1 = getNonAuthenticationError(result, operationName);
      if (text1 && !skipGenericErrorHandler && !hasSignedOut())
        showToast({ type: ToastTypes.API_ERROR, text1, visibilityTime: 2500 });
    }),
  );
});
