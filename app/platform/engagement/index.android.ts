import { isBrazeSwitchedOn } from './isBrazeSwitchedOn.android';
import type { Engagement, Subscription } from './types';

const NO_SUBSCRIPTION: Subscription = { remove() {} };

const loadKit = (): typeof import('@braze/react-native-sdk') | undefined =>
  isBrazeSwitchedOn() ? require('@braze/react-native-sdk').default : undefined;

export const engagement: Engagement = {
  // Braze has Android open a pressed push's link, so `links` already brings it.
  onPushEvent: (listener) =>
    loadKit()?.addListener('pushNotificationEvent', (event) => listener({ ...event, url: null })) ??
    NO_SUBSCRIPTION,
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
