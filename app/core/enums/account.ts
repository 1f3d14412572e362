/*
 * Lists the names for notification channels, sign-in providers, referrals and roles. Each list is
 * exported as a value and, under the same name, as the type of its keys, so one import serves both
 * uses.
 */
import { enumOf } from './enumOf';

export const NotificationChannel = enumOf('EMAIL', 'PUSH', 'TEXT_MARKETING', 'TEXT_TRANSACTIONAL');
export type NotificationChannel = keyof typeof NotificationChannel;

/** Single sign-on. */
export const Provider = enumOf('APPLE', 'FACEBOOK', 'GOOGLE');
export type Provider = keyof typeof Provider;

/** Spelled as the server spells it. */
export const ReferalMilestoneApplyToTypes = enumOf('GUEST', 'HOST');
export type ReferalMilestoneApplyToTypes = keyof typeof ReferalMilestoneApplyToTypes;

export const ReferralInviteTypes = enumOf('GUEST', 'HOST');
export type ReferralInviteTypes = keyof typeof ReferralInviteTypes;

/**
 * The identify traits report "Guest" for a role other than Host, so Admin and Swimmer both become
 * "Guest" there.
 */
export const RoleEnum = enumOf('Admin', 'Host', 'Swimmer');
export type RoleEnum = keyof typeof RoleEnum;
