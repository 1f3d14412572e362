/** Options for a request whose screen shows a failure itself: no toast, and it comes back as `error`. */
export const ownErrors = {
  fetchPolicy: 'network-only',
  context: { skipGenericErrorHandler: true },
  onError() {},
} as const;
