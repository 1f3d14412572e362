/*
 * Shows the open offer, with the gift, the reward and the buttons for sharing. Until each text it
 * names is known, the promo card stands alone.
 */
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { PromoCard } from '@/domain/referrals/promo-card/PromoCard';
import { ShareActionsRow } from '@/domain/referrals/share/ShareActionsRow';
import { useOfferTexts } from '@/domain/referrals/useOfferTexts';
import { Headline, SubHeadline } from './HeroText';

export function UnlockedHeroContent() {
  const { giftAmount, gift, reward, minimum } = useOfferTexts(useInviteFriendsV2().isHostView);
  // The minimum counts here too, as the smaller line names it. The share buttons also wait for all
  // three.
  if (!gift || !reward || !minimum) return <PromoCard giftAmount={giftAmount} />;

  return (
    <>
      <PromoCard giftAmount={giftAmount} />
      <Headline>{`Gift a friend ${gift}. Earn ${reward} each time.`}</Headline>
      <SubHeadline>
        {`Gift a friend ${gift} off their first booking (over ${minimum}). ` +
          `You'll get ${reward} after their reservation is complete.`}
      </SubHeadline>
      <ShareActionsRow />
    </>
  );
}
