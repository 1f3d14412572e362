/*
 * Chooses which offers Home shows under its title and lays them out in a row that snaps from card
 * to card. The pass depends on its banner, on membership and on a snooze, the invitation on its
 * snooze alone. Snoozes, membership and referral amounts come from shared stores, so a change
 * there redraws the row. Presses on the pass go to the membership offer that the parent holds.
 */
import { Spacer } from 'korvane';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import { verticalSpacing } from '@/components/theme/spacing';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useSheetsStore } from '@/core/stores/sheetsStore';
import { useUserStore } from '@/core/stores/userStore';
import { getSummerPassYear } from '@/domain/memberships/offer/getSummerPassYear';
import type { useSummerPassEntry } from '@/domain/memberships/offer/useSummerPass';
import { formatReferralPayoutAmount } from '@/domain/referrals/formatReferralPayoutAmount';
import { useReferralMilestonesLoaded, useReferralPayoutAmount } from '@/domain/referrals/referralAmounts';
import { writeCountedBooking } from '@/domain/referrals/writeCountedBooking';
import { CARD_GAP } from '@/screens/App/today-tab/CardRow';
import { TodayTabTitle } from '@/screens/App/today-tab/TodayTabTitle';
import type { MembershipOffer } from './useMembershipOffer';
import { WhatsNewCard, type WhatsNewContent } from './WhatsNewCard';

type Props = {
  /**
   * The section asks for the offer's state and its opener but not for its sheets. The parent has
   * to draw those, or a press would open nothing.
   */
  summerPassData: Pick<ReturnType<typeof useSummerPassEntry>, 'mobileBanner' | 'title' | 'description'>;
  membershipOffer: Pick<MembershipOffer, 'isOpening' | 'open'>;
};

/** Up to two offers, each of which can be closed for a week. */
export function TodayInformationWhatsNew({ summerPassData, membershipOffer }: Props) {
  const { mobileBanner, title, description } = summerPassData;
  const { width } = useWindowDimensions();
  const isMember = useUserStore((state) => state.userIsLagunexPremiumActive());
  const isPassSnoozed = useIsSnoozed('get-premium');
  const isReferralSnoozed = useIsSnoozed('earn-credits');
  // Called even while the invitation is snoozed, since hooks must run in the same order on each
  // render.
  const referralCard = useReferralCard();
  const { isOpening, open } = membershipOffer;

  // An empty title or description falls back to the standing words too, because of the ||
  // operator.
  const passCard: WhatsNewContent = {
    label: 'Limited time!',
    title: title || `Get your ${getSummerPassYear()} Zerazi ziro!`,
    description: description || 'Enjoy $0 in fees, free swims and exclusive pools all summer long',
    graphic: 'KorvaneSummerPassCardSmall',
    action: 'get-premium',
    whiteText: true,
    showNewTag: !isOpening,
  };
  // The pass comes first when both are shown. With a window of 390 and a gap of 16, say, two cards
  // are 390 - 48 = 342 wide and the second starts at 374, so 16 of it shows; a single card is 358
  // wide.
  const cards = [
    ...(mobileBanner && !isMember && !isPassSnoozed ? [passCard] : []),
    ...(isReferralSnoozed ? [] : [referralCard]),
  ];
  // Of two, the second peeks in.
  const cardWidth = width - (cards.length > 1 ? 3 : 2) * CARD_GAP;

  // With no card left the title and the spacing go as well, so no empty section stays behind.
  return (
    <>
      {cards.length > 0 && (
        <>
          <TodayTabTitle title="What’s new?" />
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            {...mouseDragProps}
            snapToInterval={cardWidth + CARD_GAP}
            decelerationRate="fast"
            style={styles.list}
            contentContainerStyle={styles.cards}
          >
            {cards.map((content) => (
              <WhatsNewCard
                key={content.action}
                content={content}
                cardWidth={cardWidth}
                isLoading={isOpening}
                onGetPremiumPress={open}
              />
            ))}
          </ScrollView>
          <Spacer height={4} />
        </>
      )}
    </>
  );
}

/**
 * The store's entries are matched by the card's action, so the two names must stay the same. An
 * entry counts only while its end lies ahead. The time is read when the selector runs, on a render
 * or a change of the store, and no timer wakes it.
 */
const useIsSnoozed = (action: WhatsNewContent['action']) =>
  useSheetsStore(({ firstTimeSheetsTimer }) =>
    firstTimeSheetsTimer.some(({ name, expiresOn }) => name === action && expiresOn > new Date()),
  );

/** The invitation to invite. Until the amounts are known, its words do without them. */
function useReferralCard(): WhatsNewContent {
  const isSecondGeneration = useFeatureFlag(FeatureFlags.GUEST_REFERRAL_V2);
  // Anyone who is not a host, a visitor without an account included, is looked up as a guest.
  const role = useUserStore(({ user }) => (user?.role === 'Host' ? 'Host' : 'Guest'));
  const isLoaded = useReferralMilestonesLoaded();
  // What the friend gets. The number is kept beside its formatted text, because the gift card
  // takes the number.
  const giftAmount = useReferralPayoutAmount(role, 'Guest', 'REFERRED');
  const gift = formatReferralPayoutAmount(giftAmount);
  const reward = formatReferralPayoutAmount(useReferralPayoutAmount(role, 'Guest', 'REFERRER'));
  // Both amounts or neither: with $15 for the friend and nothing for the inviter, the card names
  // no amount, not even the $15.
  const isKnown = isLoaded && !!gift && !!reward;

  if (isSecondGeneration) {
    // With $15 and $20 this reads Get $20 credit, after gifting a friend $15. The null for an
    // unknown gift still draws a gift card, where undefined would draw none.
    return {
      label: 'FREE SWIMS',
      title: isKnown ? `Get ${reward} credit` : 'Get credit',
      description: `After you gift a friend ${isKnown ? gift : 'credit'} (on us!)`,
      action: 'earn-credits',
      giftAmount: isKnown ? giftAmount : null,
    };
  }
  // Leaves giftAmount out, so the card shows the graphic instead. With $15 and $20 the title is
  // Give $15, Get $20.
  return {
    label: 'Earn credits',
    title: isKnown ? `Give ${gift}, Get ${reward}` : 'Give credit, get credit',
    description: `Earn ${isKnown ? `a ${reward} credit` : 'credit'} for a friend's ${writeCountedBooking()}.`,
    graphic: 'InviteFriends',
    action: 'earn-credits',
  };
}

const styles = StyleSheet.create({
  // The cards' own margin below would make this section's gap wider than all others.
  list: { marginBottom: -verticalSpacing.medium, overflow: 'visible' },
  // Room for the ribbon, which stands out above its card, within what scrolls: else it would be cut off.
  cards: { gap: CARD_GAP, paddingTop: verticalSpacing.small, paddingHorizontal: CARD_GAP },
});
