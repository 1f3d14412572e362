/*
 * Plays the engagement kit through the simulator: calls go into its record, while pushes, cards
 * and in-app messages arrive as its events. A refresh answers by the event that
 * `onContentCardsUpdated` listens to, so a listener has to be added before that goes out.
 */
import { simulator } from '@/platform/simulator';
import type { ContentCard, Engagement, PushEvent } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** What a refresh of the content cards brings. */
    contentCards: ContentCard[];
    /** Opening the cards and setting the location fail with this message. */
    engagementFailure: string;
  }
  interface SimulatorEvents {
    engagementPush: PushEvent;
    contentCardsUpdated: { cards?: ContentCard[] };
    inAppMessage: { message: string };
  }
}

const record = (action: string, details?: unknown) => simulator.record('engagement', action, details);

/**
 * The failure comes first, so a call that throws leaves nothing in the record.
 */
function recordOrFail(action: string, details?: unknown) {
  const failure = simulator.get('engagementFailure');
  if (failure) throw new Error(failure);
  record(action, details);
}

export const engagement: Engagement = {
  onPushEvent: (listener) => ({ remove: simulator.on('engagementPush', listener) }),
  onContentCardsUpdated: (listener) => ({ remove: simulator.on('contentCardsUpdated', listener) }),
  requestContentCardsRefresh(userId) {
    record('requestContentCardsRefresh', userId);
    // Waits until the running code is done, so listeners never run inside the caller's own call.
    // The cards are read at that point, and are the same for every user.
    queueMicrotask(() =>
      simulator.emit('contentCardsUpdated', { cards: simulator.get('contentCards') ?? [] }),
    );
  },
  launchContentCards: () => recordOrFail('launchContentCards'),
  subscribeToInAppMessages: (useDefaultDisplay, listener) => ({
    remove: simulator.on('inAppMessage', (message) => {
      // The flag decides only whether a display is recorded; the listener is told either way.
      if (useDefaultDisplay) record('showInAppMessage', message);
      listener();
    }),
  }),
  forgetUser: () => record('forgetUser'),
  setPushSubscription: (state) => record('setPushSubscription', state),
  setLastKnownLocation: (location) => recordOrFail('setLastKnownLocation', location),
};
