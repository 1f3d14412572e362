import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { setAccessToken } from '@/core/credentials/accessToken';
import { watchSession } from '@/core/lateAnswers/watchSession';

export const tokenRenewalLink = new ApolloLink((operation, forward) => {
  const hasSignedOut = watchSession();
  return forward(operation).pipe(
    tap(() => {
      const { response, formerToken } = operation.getContext();
      const accessToken = response?.headers.get('x-upgraded-auth-token');
      // An answer that belongs to a session before this one would sign its user in again.
      if (accessToken && !hasSignedOut() && !formerToken) void setAccessToken({ accessToken });
    }),
  );
});
