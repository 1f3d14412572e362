import { ApolloLink } from '@apollo/client';
import { catchError } from 'rxjs';
import { NETWORK_FAILURE } from '@/core/logging/getErrorMessage';
import { RequestFailure } from '@/core/logging/RequestFailure';

/** Screens show an error's message, so an HTTP status or an unreadable answer is put into plain words for them all. */
export const plainFailureLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    catchError((failure: Error) => {
      throw failure.message?.includes(NETWORK_FAILURE) ? failure : new RequestFailure(failure);
    }),
  ),
);
