import { handleLinkUrl, LinkType } from '@/core/links/handleLinkUrl';
import { LinkHandler } from '@/core/links/LinkHandler';
import { Logger } from '@/core/logging/Logger';
import { links } from '@/platform/links';
import { hostOf, ownDomains, toAddress } from './messageLinks';

/** A listing of ours opens in the app, everything else wherever the phone opens pages. */
export function openMessageLink(link: string) {
  const url = toAddress(link);
  const isListing = ownDomains.includes(hostOf(url)) && handleLinkUrl(url).type === LinkType.ListingDetails;
  if (isListing) void LinkHandler.handleLink({ data: { url } });
  else links.open(url).catch(Logger.ddReport);
}
