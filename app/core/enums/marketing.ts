/*
 * Supplies the texts for the marketing side of the Pro tab: its default tab, the targets for
 * sharing, the tools that can be opened, and the kinds of promo code.
 */
import { enumOf } from './enumOf';

/**
 * With a single member the type is the literal 'Percent', so the compiler refuses other kinds of
 * amount.
 */
export const ListingAbandonedCartSettingsPromoCodeAmountOffType = enumOf('Percent');
export type ListingAbandonedCartSettingsPromoCodeAmountOffType =
  keyof typeof ListingAbandonedCartSettingsPromoCodeAmountOffType;

export const ProDefaultTab = enumOf('Marketing', 'Pro');
export type ProDefaultTab = keyof typeof ProDefaultTab;

export const ProMarketingShareTarget = enumOf(
  'Email',
  'Facebook',
  'Instagram',
  'QrCode',
  'ShareTo',
  'Stories',
  'Text',
);
export type ProMarketingShareTarget = keyof typeof ProMarketingShareTarget;

export const ProToolTarget = enumOf(
  'AbandonCartPromo',
  'CreateAnnouncement',
  'CreatePackage',
  'CreatePromoCode',
  'CustomUrl',
  'DownloadIGTemplates',
  'DownloadPostCard',
  'HostExperience',
  'HostSwimLessons',
  'LaunchMembership',
  'ManageGuests',
  'PostDeal',
);
export type ProToolTarget = keyof typeof ProToolTarget;

export const PromocodePlatform = enumOf('APP');
export type PromocodePlatform = keyof typeof PromocodePlatform;
