import { ApolloClient, ApolloLink } from '@apollo/client';
import { BaseBatchHttpLink } from '@apollo/client/link/batch-http';
import { SetContextLink } from '@apollo/client/link/context';
import { BaseHttpLink } from '@apollo/client/link/http';
import { RetryLink } from '@apollo/client/link/retry';
import { catchError, tap, throwError, timeout } from 'rxjs';
import { SegmentService } from '@/core/analytics/SegmentService';
import { connectionStore } from '@/core/graphql/connectionStore';
import { getNonAuthenticationError } from '@/core/graphql/getNonAuthenticationError';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { getUserLocation } from '@/core/localization/getUserLocation';
import type { Region } from '@/core/localization/Region';
import { serverOf } from '@/core/localization/serverOf';
import { NETWORK_FAILURE } from '@/core/logging/getErrorMessage';
import { hasIgnorableErrorMessage } from '@/core/logging/hasIgnorableErrorMessage';
import { RequestFailure } from '@/core/logging/RequestFailure';
import { getAccessToken, setAccessToken } from '@/core/session/accessToken';
import { getGhostUserStatus } from '@/core/session/ghostUser';
import { handleInvalidAuth } from '@/core/session/handleInvalidAuth';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { device } from '@/platform/device';
import { monitoring } from '@/platform/monitoring';
import { clientRef, type GraphQLClient } from './clientRef';
import { createCache } from './createCache';
import { completingLink } from './links/completingLink';
import { errorLink, logFailure } from './links/errorLink';
import { latestAnswerLink } from './links/latestAnswerLink';
import { pauseBeforeRetry } from './links/pauseBeforeRetry';
import { isMutation, isServerFault, statusOf } from './links/requestFailures';
import { variablesForLog } from './links/variablesForLog';

// Every platform words a lost connection differently; the error texts and the list of ignored errors know these words.
const send: typeof fetch = (address, request) =>
  fetch(address, request).catch((cause) => {
    throw request?.signal?.aborted ? cause : new TypeError(NETWORK_FAILURE, { cause });
  });

export const GraphQLService = {
  async createGraphQLClient({ region }: { region: Region }): Promise<GraphQLClient> {
    const uri = serverOf(region);
    // In the order of the request; its result comes back through them in reverse.
    const link = ApolloLink.from([
      latestAnswerLink(),
      plainFailureLink,
      errorLink,
      tokenRenewalLink,
      requestContextLink,
      GraphQLService._createAuthContext(),
      responseCheckLink,
      connectionLink,
      retryLink,
      repetitionLink,
      timingLink,
      completingLink,
    ]).split(
      (operation) => operation.getContext().batching === true,
      GraphQLService._createBatchLink(uri),
      GraphQLService._createHttpLink(uri),
    );
    clientRef.client = new ApolloClient({
      cache: createCache(),
      link,
      // The client would join a new question to an older one, whose answer may be from before a change.
      queryDeduplication: false,
      devtools: { enabled: false },
    });
    return clientRef.client;
  },

  _createAuthContext: () => authLink,
  _createBatchLink: (uri: string) => new BaseBatchHttpLink({ uri, fetch: send, batchMax: 10 }),
  _createHttpLink: (uri: string) => new BaseHttpLink({ uri, fetch: send }),
};

/** Screens show an error's message, so an HTTP status or an unreadable answer is put into plain words for them all. */
const plainFailureLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    catchError((failure: Error) => {
      throw failure.message?.includes(NETWORK_FAILURE) ? failure : new RequestFailure(failure);
    }),
  ),
);

const tokenRenewalLink = new ApolloLink((operation, forward) => {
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

type Headers = Record<string, string | number | null | undefined>;

const withoutEmpty = (headers: Headers) =>
  Object.fromEntries(
    Object.entries(headers).flatMap(([name, value]) => (value == null ? [] : [[name, String(value)]])),
  );

const requestContextLink = new SetContextLink(async ({ headers }) => {
  const position = await getUserLocation();
  const anonymousId = SegmentService.client?.userInfo.get().anonymousId;
  return { headers: { ...withoutEmpty({ 'X-ID': anonymousId, ...position }), ...headers } };
});

const authLink = new SetContextLink(async ({ headers, formerToken }) => {
  const [token, isGhost] = await Promise.all([getAccessToken(), getGhostUserStatus()]);
  const accessToken = formerToken ?? token?.accessToken;
  return {
    headers: withoutEmpty({
      ...headers,
      authorization: accessToken && `Bearer ${accessToken}`,
      'app-version': device.appVersion(),
      'build-number': device.buildNumber(),
      platform: 'android',
      mode: isGhost && !formerToken ? 'ghost' : 'simple',
    }),
  };
});

/** Ends the session when the server refuses its token, and shows every other error as a toast. */
const responseCheckLink = new ApolloLink((operation, forward) => {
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

const QUERY_TIMEOUT_MS = 10_000;

const isUnanswered = (failure: unknown) => statusOf(failure) === undefined;

/** Gives up on a query that stays unanswered, and tells the connection store how requests fare. */
const connectionLink = new ApolloLink((operation, forward) => {
  // A mutation is waited for: it may have happened, and the user must learn whether it did.
  const usualLimit = isMutation(operation) ? undefined : QUERY_TIMEOUT_MS;
  const first = operation.getContext().timeoutMs ?? usualLimit;
  const giveUp = () => throwError(() => new TypeError(`${NETWORK_FAILURE}: no answer in time`)) as never;
  const answer = first
    ? forward(operation).pipe(timeout<ApolloLink.Result, never[]>({ first, with: giveUp }))
    : forward(operation);

  return answer.pipe(
    tap({
      next: () => connectionStore.getState().markConnected(),
      error(failure) {
        if (isUnanswered(failure) || isServerFault(failure)) connectionStore.getState().suspectOutage();
      },
    }),
  );
});

/** A ping is there to find a gap in the connection. The start goes on with the last flags, and asks again later. */
const NOT_REPEATED = ['ping', 'featureFlags'];

const isWorthARetry = (failure: unknown, operation: ApolloLink.Operation) =>
  isMutation(operation)
    ? mayStillHappen(failure) && !!operation.getContext().mayRepeat?.()
    : isServerFault(failure) ||
      // After a gap in the connection nobody else asks again for what is missing.
      (isUnanswered(failure) && !NOT_REPEATED.includes(operation.operationName ?? ''));

const retryLink = new RetryLink({
  attempts: { max: 4, retryIf: isWorthARetry },
  delay: (retry) => pauseBeforeRetry(retry),
});

/** Something newer may have been sent in the pause before a repetition, which would then undo it. */
const repetitionLink = new ApolloLink((operation, forward) => {
  const { failure, mayRepeat } = operation.getContext();
  if (isMutation(operation) && failure && !mayRepeat?.()) return throwError(() => failure);
  return forward(operation).pipe(
    tap({
      error(error: Error) {
        operation.setContext({ failure: error });
        // Not only once no attempt is left.
        if (isUnanswered(error)) connectionStore.getState().suspectOutage();
      },
    }),
  );
});

const timingLink = new ApolloLink((operation, forward) => {
  const leftAt = Date.now();
  return forward(operation).pipe(
    tap(({ errors }) => {
      const firstError = errors?.[0];
      if (firstError && !hasIgnorableErrorMessage(firstError.message)) {
        logFailure(operation, { errors: firstError.message });
        return;
      }
      const { operationName, variables } = operation;
      monitoring.log('info', `Successful request ${operationName}`, {
        infoMeta: { operationName, variables: variablesForLog(variables), msSpent: Date.now() - leftAt },
      });
    }),
  );
});
