import { LinkHandler } from '@/core/links/LinkHandler';
import { Logger } from '@/core/logging/Logger';
import { getGhostUserStatus } from '@/core/session/ghostUser';
import { userStore } from '@/core/stores/userStore';
import { engagement } from '@/platform/engagement';
import type { ContentCard, Subscription } from '@/platform/engagement/types';
import { storage } from '@/platform/storage';

const APP_LINK_PREFIX = 'lagunex://';
const LOCATION_ACCURACY_METRES = 500;
/** The ids of the cards for which the page has opened. A sign-out forgets them: the next user may get the same. */
const OPENED_CARDS_KEY = 'opened-cards';

/** What Braze needs the app's help for. Attributes and events reach it through `SegmentService`. */
export class BrazeEngagementService {
  initialized = false;
  contentCards: ContentCard[] = [];
  private androidPushListener?: Subscription;
  private contentCardListener?: Subscription;
  private inAppMessageListener?: Subscription;
  private openedCards?: Promise<Set<string>>;

  /** Pushes and messages are for visitors too, cards only for a user: call it again after a sign-in. */
  startListeningForContent() {
    if (!this.initialized) {
      this.setupPush();
      this.setupInAppMessages();
      this.initialized = true;
    }
    void this.askForCards();
  }

  /** Not in a support sign-in: Braze would take this phone for the customer's. */
  private async askForCards() {
    if (await getGhostUserStatus()) return;
    const { user } = userStore.getState();
    if (user && !this.contentCardListener) this.setupContentCards(String(user.id));
  }

  setupPush() {
    this.androidPushListener = engagement.onPushEvent(({ payload_type, title, url }) => {
      if (payload_type === 'push_opened' && url?.startsWith(APP_LINK_PREFIX)) {
        void LinkHandler.handleLink({ data: { url } });
      } else {
        Logger.debug('Braze push event', payload_type, title);
      }
    });
  }

  setupContentCards(userId: string) {
    this.contentCardListener = engagement.onContentCardsUpdated(({ cards }) => {
      if (!cards) return;
      this.contentCards = cards;
      this.openNewCards(cards).catch((error) =>
        Logger.error('Error getting or displaying content cards', error),
      );
    });
    engagement.requestContentCardsRefresh(userId);
  }

  /** Braze's page covers the app, so it opens once for each card, and for none that it would not draw. */
  private async openNewCards(cards: ContentCard[]) {
    const unseen = cards.filter(({ viewed, isControl }) => !viewed && !isControl);
    if (unseen.length === 0) return;

    this.openedCards ??= readOpenedCards();
    const { openedCards } = this;
    const opened = await openedCards;
    const hasSignedOut = openedCards !== this.openedCards;
    if (hasSignedOut || unseen.every(({ id }) => opened.has(id))) return;

    engagement.launchContentCards();
    for (const { id } of unseen) opened.add(id);
    await storage.setItem(OPENED_CARDS_KEY, JSON.stringify([...opened]));
  }

  setupInAppMessages() {
    // Braze shows the messages itself.
    this.inAppMessageListener = engagement.subscribeToInAppMessages(true, () => {});
  }

  setLastKnownLocation(latitude: number, longitude: number) {
    try {
      engagement.setLastKnownLocation({ latitude, longitude, horizontalAccuracy: LOCATION_ACCURACY_METRES });
    } catch (error) {
      Logger.ddReport(error);
    }
  }

  /** Has Braze forget a user who has signed out. */
  reset() {
    this.contentCardListener?.remove();
    this.androidPushListener?.remove();
    this.inAppMessageListener?.remove();
    this.contentCardListener = undefined;
    this.initialized = false;
    this.contentCards = [];
    this.openedCards = undefined;
    storage.removeItem(OPENED_CARDS_KEY).catch(() => {});
    engagement.forgetUser();
  }
}

export const BrazeService = new BrazeEngagementService();

async function readOpenedCards() {
  const stored = await storage.getItem(OPENED_CARDS_KEY).catch(() => null);
  return new Set<string>(JSON.parse(stored ?? '[]'));
}
