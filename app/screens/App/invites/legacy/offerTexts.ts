/*
 * Writes the headline, the details and the terms from the amounts of an offer. Each writer builds
 * its candidate lines and drops those without an amount, so a partly known offer still reads well.
 * An amount of 0 is left out of the headline and the details just like an unknown one.
 */
import { formatReferralPayoutAmount as format } from '@/domain/referrals/formatReferralPayoutAmount';
import type { ReferralOffer } from '@/domain/referrals/useReferralOffer';
import { writeCountedBooking } from '@/domain/referrals/writeCountedBooking';
import { isFreeVisit } from '@/screens/App/invites/isFreeVisit';
import { terms } from './terms';

type FriendOffer = Pick<ReferralOffer, 'friendCredit' | 'friendReward'>;

/** Whoever is promised nothing is not spoken of. */
const nameOffer = (verb: string, amount?: number) =>
  amount ? `${verb} ${isFreeVisit(amount) ? 'a free Lagunex' : format(amount)}` : undefined;

export function writeHeadline({ friendCredit, friendReward }: FriendOffer) {
  // With 20 and 50 this gives "Gift $20," and "Get a free Lagunex!" on two lines.
  const lines = [nameOffer('Gift', friendCredit), nameOffer('Get', friendReward)].filter(Boolean);
  return lines.length ? `${lines.join(',\n')}!` : 'Invite your friends to the pool party!';
}

export function writeDetails({ friendCredit, friendReward }: FriendOffer) {
  const lines = [
    friendCredit && `Gift a ${format(friendCredit)} credit to any friend you invite.`,
    friendReward && `Earn a ${format(friendReward)} credit after their ${writeCountedBooking()}.`,
  ];
  // Empty when both amounts are missing, which `ReferFriendsPanel` uses to hide more than this
  // text.
  return lines.filter(Boolean).join('\n');
}

export function writeTerms(isHostView: boolean, offer: ReferralOffer) {
  const friendCredit = format(offer.friendCredit);
  const friendReward = format(offer.friendReward);
  const hostReward = format(offer.hostReward);
  const threshold = format(offer.hostThreshold);
  // A sentence with two amounts needs both, since `&&` stops at the first missing one.
  const sentences = isHostView
    ? [
        friendCredit && terms.HOST_SWIMMER_INVITE(friendCredit),
        hostReward && threshold && terms.HOST_HOST_INVITE(hostReward, threshold),
      ]
    : [
        friendCredit && friendReward && terms.SWIMMER_SWIMMER_INVITE(friendCredit, friendReward),
        hostReward && threshold && terms.SWIMMER_HOST_INVITE(hostReward, threshold),
      ];
  // Drops undefined alone, so it relies on `format` giving exactly that for an unknown amount.
  return sentences.filter((sentence) => sentence !== undefined);
}
