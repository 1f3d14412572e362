/**
 * Names each kind of toast once, for callers to use as constants, and derives from the values the
 * union of kinds that a request may have.
 */
export const ToastTypes = {
  FAVORITES_SUCCESS: 'favoritesSuccess',
  API_ERROR: 'apiError',
  API_SUCCESS: 'apiSuccess',
  SUBSCRIPTION_SUCCESS: 'subscriptionSuccess',
  INVITE_SENT: 'invitesSent',
  FAVORITES_SAVED: 'favoritesSaved',
  FAVORITES_REMOVED: 'favoritesRemoved',
  FANS_SUCCESS: 'fansSuccess',
  FANS_ERROR: 'fansError',
  ICON_SUCCESS: 'iconSuccess',
  TOAST_LOADING: 'toastLoading',
  SUCCESS: 'success',
  ERROR: 'error',
  INFO: 'info',
} as const;

export type ToastType = (typeof ToastTypes)[keyof typeof ToastTypes];
