import type { InviteSource } from '@/domain/referrals/generateReferralLink';

/** `baseURL` is the booking's own address, which already carries a query. */
export const generatePostBookingInviteLink = (invite: {
  baseURL: string;
  inviteSource: InviteSource;
  userId: string;
}) => `${invite.baseURL}&utm_medium=referral&utm_source=${invite.inviteSource}&utm_campaign=${invite.userId}`;
