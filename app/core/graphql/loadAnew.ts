import { ownErrors } from './ownErrors';

/**
 * Options for the query that fills a form: always the server's latest, and a retry counts as loading. The screen
 * shows a failure itself.
 */
export const loadAnew = {
  fetchPolicy: 'network-only',
  notifyOnNetworkStatusChange: true,
  context: ownErrors.context,
} as const;
