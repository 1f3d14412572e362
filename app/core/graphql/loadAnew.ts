import { ownErrors } from './ownErrors';

/** For what a form begins with: always the server's latest, and a retry counts as loading. Its screen tells a failure. */
export const loadAnew = {
  fetchPolicy: 'network-only',
  notifyOnNetworkStatusChange: true,
  context: ownErrors.context,
} as const;
