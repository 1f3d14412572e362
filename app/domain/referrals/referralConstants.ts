/** What an invited friend's first booking must exceed for both rewards. The server does not send it. */
export const GUEST_FRIEND_REFERRAL_BOOKING_MINIMUM_AMOUNT = 150;

export const InviteFriendsV2TestIds = { helpCenter: 'helpCenter' } as const;
