import type { Region } from '@/core/localization/Region';
import { VALUES_BY_REGION } from '@/core/localization/regionTables';

type Page = {
  listingId: string | number;
  region?: Region;
  /** Goes before the id of a listing in stealth mode. */
  slug?: string;
  stealthMode?: boolean;
};

/** The address of a listing's page on the web. */
export const getListingUrl = ({ listingId, region = 'US', slug = 's', stealthMode }: Page) =>
  `${VALUES_BY_REGION[region].webUrl}pooldetails/${stealthMode ? slug : ''}${listingId}`;

type Options = Page & {
  utmSource?: string;
  utmMedium?: string;
  utmCampaign?: string;
  /** The page opens with its monthly passes in front. */
  preferPasses?: boolean;
};

/** The same address, with where it was shared. */
export function generateShareUrl({
  utmSource = 'app',
  utmMedium = 'share',
  utmCampaign,
  preferPasses,
  ...page
}: Options) {
  const query = new URLSearchParams({
    utm_source: utmSource,
    utm_medium: utmMedium,
    ...(utmCampaign && { utm_campaign: utmCampaign }),
    ...(preferPasses && { booking: 'membership' }),
  });
  return `${getListingUrl(page)}?${query}`;
}
