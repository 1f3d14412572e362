import { isDeepEqual } from '@/core/isDeepEqual';
import { LinkHandler } from '@/core/links/LinkHandler';
import { Logger } from '@/core/logging/Logger';
import { engagement } from '@/platform/engagement';
import type { ContentCard, Subscription } from '@/platform/engagement/types';

const APP_LINK_PREFIX = 'lagunex://';
const LOCATION_ACCURACY_METRES = 500;

/** What Braze needs the app's help for. Identity and events reach it through `SegmentService`. */
export class BrazeEngagementService {
  initialized = false;
  contentCards: ContentCard[] = [];
  private androidPushListener?: Subscription;
  private contentCardListener?: Subscription;
  private inAppMessageListener?: Subscription;

  startListeningForContent() {
    if (this.initialized) return;
    this.setupPush();
    this.setupContentCards();
    this.setupInAppMessages();
    this.initialized = true;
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

  setupContentCards() {
    this.contentCardListener = engagement.onContentCardsUpdated(({ cards }) => {
      if (!cards) return;
      const previous = this.contentCards;
      this.contentCards = cards;
      try {
        if (!isDeepEqual(cards, previous)) engagement.launchContentCards();
      } catch (error) {
        Logger.error('Error getting or displaying content cards', error);
      }
    });
    engagement.requestContentCardsRefresh();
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

  reset() {
    this.contentCardListener?.remove();
    this.androidPushListener?.remove();
    this.inAppMessageListener?.remove();
    this.initialized = false;
  }
}

export const BrazeService = new BrazeEngagementService();
