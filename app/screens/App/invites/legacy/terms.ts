/*
 * Holds the sentences of the terms, one for each pairing of who invites and who is invited.
 * `writeTerms` picks them by role and fills in the amounts.
 */
import { writeCountedBooking } from '@/domain/referrals/writeCountedBooking';

/**
 * Already formatted, such as "$20", so the sentences add no currency sign.
 */
type AmountText = string;

/** The small print of the programme. Each sentence is left out where one of its amounts is unknown. */
export const terms = {
  HOST_SWIMMER_INVITE: (friendCredit: AmountText) =>
    `Invite a friend to join Lagunex. We'll give them a ${friendCredit} credit to book your space.`,
  HOST_HOST_INVITE: (hostReward: AmountText, threshold: AmountText) =>
    `Invite a space owner to list their space. You'll get ${hostReward} when they earn their first ${threshold}.`,
  // Both amounts are plain strings, so swapping the arguments would go unnoticed by the compiler.
  SWIMMER_SWIMMER_INVITE: (friendCredit: AmountText, friendReward: AmountText) =>
    `Invite a friend to join Lagunex. They get a ${friendCredit} credit when they sign up, and you get a ${friendReward} credit when they complete their ${writeCountedBooking()}.`,
  SWIMMER_HOST_INVITE: (hostReward: AmountText, threshold: AmountText) =>
    `Invite a pool owner to list their pool.  You’ll get a ${hostReward} credit when they earn their first ${threshold}.`,
};
