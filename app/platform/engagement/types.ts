export type Subscription = { remove(): void };

export type PushEvent = {
  /** "push_opened" when the user opened the push, "push_received" when it arrived. */
  payload_type: string;
  title?: string;
  /** Only where the phone doesn't open the link itself. */
  url?: string | null;
};

/** The kit draws a card from many more fields. */
export type ContentCard = {
  id: string;
  title?: string;
  viewed: boolean;
  /** Nothing is drawn for it: it counts those who were to get no card. */
  isControl: boolean;
};

export type Engagement = {
  onPushEvent(listener: (event: PushEvent) => void): Subscription;
  /** Each update brings all the current cards. */
  onContentCardsUpdated(listener: (update: { cards?: ContentCard[] }) => void): Subscription;
  /** Brings this user's cards, also right after a sign-in. */
  requestContentCardsRefresh(userId: string): void;
  /** Opens the kit's own view of the cards. */
  launchContentCards(): void;
  subscribeToInAppMessages(useDefaultDisplay: boolean, listener: () => void): Subscription;
  /** Makes the phone a visitor's. Listeners have to be added again. */
  forgetUser(): void;
  setPushSubscription(state: 'optedin' | 'unsubscribed'): void;
  /** The accuracy is in metres. */
  setLastKnownLocation(location: { latitude: number; longitude: number; horizontalAccuracy: number }): void;
};
