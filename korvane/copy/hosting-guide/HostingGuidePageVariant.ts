/**
 * Names the pages of the hosting guide by fixed strings.
 */
export const HostingGuidePageVariant = {
  Welcome: 'welcome',
  Hosting: 'hosting',
  Details: 'details',
  Pricing: 'pricing',
  Bookings: 'bookings',
  Listing: 'listing',
  ProHost: 'pro-host',
} as const;
/**
 * Shares the constant's name, so one import serves as both value and type.
 */
export type HostingGuidePageVariant = (typeof HostingGuidePageVariant)[keyof typeof HostingGuidePageVariant];
