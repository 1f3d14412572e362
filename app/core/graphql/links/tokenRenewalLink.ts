import { ApolloLink } from '@apollo/client';
import { tap } from 'rxjs';
import { getSessionNumber, setAccessToken } from '@/core/credentials/accessToken';

export const tokenRenewalLink = new ApolloLink((operation, forward) => {
  const session = getSessionNumber();
  return forward(operation).pipe(
    tap(() => {
      const accessToken = operation.getContext().response?.headers.get('x-upgraded-auth-token');
      // An answer that arrives after sign-out would sign its user in again.
      if (accessToken && session === getSessionNumber()) void setAccessToken({ accessToken });
    }),
  );
});
