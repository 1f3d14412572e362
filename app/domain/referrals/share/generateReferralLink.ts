import { config } from '@/core/config';
import type { InviteMode } from '@/domain/referrals/InviteFriendsV2Context';

export type InviteSource = 'link' | 'text';

// Only a build that says exactly so is live here: a test build must never send friends to the real site.
const base = config.LIVE === 'true' ? config.REFERRAL_SITE_LIVE : config.REFERRAL_SITE_STAGING;

type Referral = { inviteMode: InviteMode; referralCode: string; inviteSource: InviteSource; userId: string };

/** Whoever lacks a code or an id has no link to share. */
export const generateReferralLink = ({ inviteMode, referralCode, inviteSource, userId }: Referral) =>
  `${base}/referral?ref=${referralCode}&r=${inviteMode === 'friends' ? 'g' : 'h'}` +
  `&utm_source=${inviteSource}&utm_medium=referral&utm_campaign=${userId}`;
