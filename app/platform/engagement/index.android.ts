import { isBrazeSwitchedOn } from './isBrazeSwitchedOn.android';
import type { Engagement, Subscription } from './types';

const NO_SUBSCRIPTION: Subscription = { remove() {} };

const loadKit = (): typeof import('@braze/react-native-sdk') | undefined =>
  isBrazeSwitchedOn() ? require('@braze/react-native-sdk').default : undefined;

export const engagement: Engagement = {
  onPushEvent: (listener) => loadKit()?.addListener('pushNotificationEvent', listener) ?? NO_SUBSCRIPTION,
  onContentCardsUpdated: (listener) =>
    loadKit()?.addListener('contentCardsUpdated', listener) ?? NO_SUBSCRIPTION,
  requestContentCardsRefresh: () => loadKit()?.requestContentCardsRefresh(),
  launchContentCards: () => loadKit()?.launchContentCards(),
  subscribeToInAppMessages: (useDefaultDisplay, listener) =>
    loadKit()?.subscribeToInAppMessage(useDefaultDisplay, listener) ?? NO_SUBSCRIPTION,
  setPushSubscription: (state) => loadKit()?.setPushNotificationSubscriptionType(state),
  setLastKnownLocation: ({ latitude, longitude, horizontalAccuracy }) =>
    loadKit()?.setLastKnownLocation(latitude, longitude, null, horizontalAccuracy),
};
