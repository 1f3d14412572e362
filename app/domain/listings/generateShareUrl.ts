import type { Region } from '@/core/localization/Region';
import { VALUES_BY_REGION } from '@/core/localization/regionTables';

type Options = {
  listingId: string | number;
  region?: Region;
  /** Goes before the id of a listing in stealth mode. */
  slug?: string;
  utmSource?: string;
  utmMedium?: string;
  utmCampaign?: string;
  stealthMode?: boolean;
  /** The page opens with its monthly passes in front. */
  preferPasses?: boolean;
};

/** The address of a listing's page on the web. */
export function generateShareUrl({
  listingId,
  region = 'US',
  slug = 's',
  utmSource = 'app',
  utmMedium = 'share',
  utmCampaign,
  stealthMode,
  preferPasses,
}: Options) {
  const query = new URLSearchParams({
    utm_source: utmSource,
    utm_medium: utmMedium,
    ...(utmCampaign && { utm_campaign: utmCampaign }),
    ...(preferPasses && { booking: 'membership' }),
  });
  const { webUrl } = VALUES_BY_REGION[region];
  return `${webUrl}pooldetails/${stealthMode ? slug : ''}${listingId}?${query}`;
}
