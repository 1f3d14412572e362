/*
 * Opens the store's review flow for this app and turns its answer into "ok" or "later"; a
 * rejection passes to the caller.
 */
import { config } from '@/core/config';
import { storeReview } from '@/platform/storeReview';

export class StoreService {
  static async requestReview(): Promise<'ok' | 'later'> {
    const app = { playStoreId: config.PLAY_STORE_ID, appStoreId: config.APP_STORE_ID };
    return (await storeReview.request(app)) ? 'ok' : 'later';
  }
}
