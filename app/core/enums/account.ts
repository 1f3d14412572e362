import { enumOf } from './enumOf';

export const HeardAboutUsChannel = enumOf(
  'ATTENDED_BOOKING',
  'BILLBOARD',
  'FACEBOOK',
  'FROM_A_FRIEND',
  'GOOGLE_SEARCH',
  'INSTAGRAM',
  'MAILED_FLYER',
  'NEWS_ARTICLE',
  'OTHER',
  'TIKTOK',
  'YOUTUBE',
);
export type HeardAboutUsChannel = keyof typeof HeardAboutUsChannel;

export const IdVerificationStatus = enumOf('FAILED', 'PENDING', 'UNDER_AGE', 'UNVERIFIED', 'VERIFIED');
export type IdVerificationStatus = keyof typeof IdVerificationStatus;

export const InterestedInSpaceType = enumOf('BASKETBALL', 'HOME', 'PICKLEBALL', 'POOL', 'TENNIS');
export type InterestedInSpaceType = keyof typeof InterestedInSpaceType;

export const NotificationChannel = enumOf('EMAIL', 'PUSH', 'TEXT_MARKETING', 'TEXT_TRANSACTIONAL');
export type NotificationChannel = keyof typeof NotificationChannel;

export const PostalCodeSource = enumOf('GEOLOCATION', 'USER_INPUT');
export type PostalCodeSource = keyof typeof PostalCodeSource;

/** Single sign-on. */
export const Provider = enumOf('APPLE', 'FACEBOOK', 'GOOGLE');
export type Provider = keyof typeof Provider;

/** Spelled as the server spells it. */
export const ReferalMilestoneApplyToTypes = enumOf('GUEST', 'HOST');
export type ReferalMilestoneApplyToTypes = keyof typeof ReferalMilestoneApplyToTypes;

export const ReferralInviteTypes = enumOf('GUEST', 'HOST');
export type ReferralInviteTypes = keyof typeof ReferralInviteTypes;

export const RoleEnum = enumOf('Admin', 'Host', 'Swimmer');
export type RoleEnum = keyof typeof RoleEnum;
