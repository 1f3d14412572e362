import { DeviceEventEmitter } from 'react-native';
import { isBrazeSwitchedOn } from './isBrazeSwitchedOn.android';
import type { Engagement, Subscription } from './types';

const NO_SUBSCRIPTION: Subscription = { remove() {} };

const CARDS_UPDATED = 'contentCardsUpdated';

const loadKit = (): typeof import('@braze/react-native-sdk') | undefined =>
  isBrazeSwitchedOn() ? require('@braze/react-native-sdk').default : undefined;

export const engagement: Engagement = {
  // Braze has Android open a pressed push's link, so `links` already brings it.
  onPushEvent: (listener) =>
    loadKit()?.addListener('pushNotificationEvent', (event) => listener({ ...event, url: null })) ??
    NO_SUBSCRIPTION,
  onContentCardsUpdated: (listener) => loadKit()?.addListener(CARDS_UPDATED, listener) ?? NO_SUBSCRIPTION,
  requestContentCardsRefresh(userId) {
    const kit = loadKit();
    // The analytics name the user too, but later, and these would be a visitor's cards.
    kit?.changeUser(userId);
    // The kit asks to hear of cards only once in a run, and a wipe may end that. This call asks anew.
    kit?.getContentCards().then(
      (cards) => DeviceEventEmitter.emit(CARDS_UPDATED, { cards }),
      () => {},
    );
  },
  launchContentCards: () => loadKit()?.launchContentCards(),
  subscribeToInAppMessages: (useDefaultDisplay, listener) =>
    loadKit()?.subscribeToInAppMessage(useDefaultDisplay, listener) ?? NO_SUBSCRIPTION,
  forgetUser() {
    const kit = loadKit();
    kit?.wipeData();
    // A wipe may leave the kit switched off, and visitors get pushes too.
    kit?.enableSDK();
  },
  setPushSubscription: (state) => loadKit()?.setPushNotificationSubscriptionType(state),
  setLastKnownLocation: ({ latitude, longitude, horizontalAccuracy }) =>
    loadKit()?.setLastKnownLocation(latitude, longitude, null, horizontalAccuracy),
};
