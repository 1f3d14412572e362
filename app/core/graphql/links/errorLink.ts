/*
 * Watches answers and failures on their way back and passes them on unchanged. Errors inside an
 * answer and requests that failed outright both end in `logFailure`, which cleans the variables
 * and the details before they reach monitoring. A failure that bears a firewall code also starts a
 * token refresh, which runs beside the request and does not send it again.
 */
import { ApolloLink } from '@apollo/client';
import type { GraphQLFormattedError } from 'graphql';
import { tap } from 'rxjs';
import { hasIgnorableErrorMessage } from '@/core/logging/hasIgnorableErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { firewall } from '@/platform/firewall';
import { monitoring } from '@/platform/monitoring';
import { errorCodeOf, statusOf } from './requestFailures';
import { variablesForLog, withoutSecretsOf } from './variablesForLog';

const FIREWALL_CODES = ['INVALID_AWS_WAF_TOKEN', 'AWS_WAF_TOKEN_REQUIRED'];

/** Logs what went wrong, and asks for a new firewall token when the firewall turned the request away. */
export const errorLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap({
      // GraphQL errors come as part of a result, so they pass here and not through `error`.
      next({ errors }) {
        if (errors?.length) logFailure(operation, { graphQLErrors: errors.map(forLog) });
      },
      error(failure: Error) {
        const statusCode = statusOf(failure);
        const errorCode = errorCodeOf(failure);
        if (!hasIgnorableErrorMessage(failure.message)) {
          logFailure(operation, { errors: failure.message, statusCode, errorCode });
        }
        // Stands outside the check above: a failure too common to log must still bring a new
        // token.
        if (statusCode === 400 && errorCode && FIREWALL_CODES.includes(errorCode)) {
          refreshFirewallToken({ errorCode, operationName: operation.operationName });
        }
      },
    }),
  ),
);

/**
 * Leaves out `locations`, the places in the query text.
 */
const forLog = ({ message, extensions, path }: GraphQLFormattedError) => ({ message, extensions, path });

/**
 * The details are cleaned by the same variables, since an error may quote them. They pass through
 * JSON, so an undefined `statusCode` drops out.
 */
export function logFailure({ operationName, variables }: ApolloLink.Operation, details: object) {
  monitoring.log('error', `Request ${operationName} failed`, {
    errorMeta: {
      operationName,
      variables: variablesForLog(variables),
      ...withoutSecretsOf(variables, details),
    },
  });
}

/**
 * Nobody waits for this; a failed refresh is only reported.
 */
function refreshFirewallToken(cause: object) {
  const received = 'Received AWS WAF token error';
  Logger.ddReport({ name: received, message: received, stacktrace: cause });

  const name = 'AWS WAF TOKEN ERROR';
  firewall.refreshToken().then(
    () =>
      Logger.ddReport({
        name,
        message: 'A new AWS WAF token was read',
        stacktrace: 'Read AWS WAF token successfully after error',
      }),
    (error: Error) => Logger.ddReport({ name, message: `Failed to retreive AWS WAF token ${error.message}` }),
  );
}
