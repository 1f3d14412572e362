import { HostingGuidePageVariant as Page } from '../copy/hosting-guide/HostingGuidePageVariant';
import { hostingGuideBookings } from '../copy/hosting-guide/hostingGuideBookings';
import { hostingGuideDetails } from '../copy/hosting-guide/hostingGuideDetails';
import { hostingGuideHosting } from '../copy/hosting-guide/hostingGuideHosting';
import { hostingGuideListing } from '../copy/hosting-guide/hostingGuideListing';
import { hostingGuidePricing } from '../copy/hosting-guide/hostingGuidePricing';
import { hostingGuideProHost } from '../copy/hosting-guide/hostingGuideProHost';
import { hostingGuideWelcome } from '../copy/hosting-guide/hostingGuideWelcome';
import type { GuideLayout } from './GuideLayout';

const LABELS: Record<Page, [next: string, back: string]> = {
  [Page.Welcome]: [hostingGuideWelcome.welcomeNext, hostingGuideWelcome.welcomeBack],
  [Page.Hosting]: [hostingGuideHosting.hostingNext, hostingGuideHosting.hostingBack],
  [Page.Details]: [hostingGuideDetails.detailsNext, hostingGuideDetails.detailsBack],
  [Page.Pricing]: [hostingGuidePricing.pricingNext, hostingGuidePricing.pricingBack],
  [Page.Bookings]: [hostingGuideBookings.bookingsNext, hostingGuideBookings.bookingsBack],
  [Page.Listing]: [hostingGuideListing.listingNext, hostingGuideListing.listingBack],
  [Page.ProHost]: [hostingGuideProHost.proDone, hostingGuideProHost.proBack],
};

export type NavFooterCopy = { showBack?: boolean; nextLabel?: string; backLabel?: string };

/** Nothing for a page that the guide doesn't have. */
export function navFooterCopy(page: Page, layout?: GuideLayout): NavFooterCopy {
  if (!Object.hasOwn(LABELS, page)) return {};
  const [nextLabel, backLabel] = LABELS[page];
  return { showBack: layout === 'mobile' && page !== Page.Welcome, nextLabel, backLabel };
}
