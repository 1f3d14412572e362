import { config } from '@/core/config';
import { LinkHandler } from '@/core/links/LinkHandler';

/** The host's marketing of a listing, which each generation of their tabs keeps in another place. Never rejects. */
export const openMarketingTab = (listingId: string) =>
  LinkHandler.handleLink({
    data: {
      url: `${config.URL_SCHEME}://${new URL(config.WEB_URL_US).host}/host?listingId=${listingId}&tab=marketing`,
    },
  });
